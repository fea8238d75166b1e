/*
 * Checks that modalDataOf still offers the account lock when the account's only phone is
 * suspended.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import type { Call } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import { lineOf, suspendByChoice } from "../wireless/lines";
import { modalDataOf } from "./modalData";

it("lets an account be locked whose only phone was stolen and suspended", () => {
  const call = { ...worldOf(browserOf(undefined), "cole")!, language: "en", headers: {}, site: "" } as Call;
  // The suspension must come before modalDataOf, which reads the state of the lines from this same
  // call.
  suspendByChoice(call, lineOf(call, "5550100193"));
  const { devices, securityDashboardLabels } = modalDataOf(call);
  // A list of active phones alone would lose this line, and the lock with it.
  expect(devices).toContainEqual(expect.objectContaining({ ban: "004436729" }));
  expect(securityDashboardLabels?.safeGuardCtns).toContain("5550100193");
});
