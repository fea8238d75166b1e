/*
 * Checks that suspending a line stops new calls and changes the status on the lander page.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import type { Call } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import { lineOf, suspendByChoice } from "../wireless/lines";
import { landerPage } from "./landerPage";
import { beginCall } from "./lines";

it("answers no calls on a suspended line, and says so", () => {
  const world = worldOf(browserOf(undefined), "jane")!;
  const call = { ...world, language: "en", headers: {}, site: "" } as unknown as Call;
  // This must succeed first: it shows that neither Jane's state nor her rejected topics cause the
  // later undefined.
  expect(beginCall(call, "offer")).toBeDefined();
  suspendByChoice(call, lineOf(call, call.customer.ctn));
  expect(beginCall(call, "offer")).toBeUndefined();
  expect(landerPage(call).statusLabel).toBe("Your line takes no calls right now");
});
