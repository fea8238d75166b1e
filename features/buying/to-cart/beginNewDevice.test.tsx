/*
 * Drives the rendered app from a phone's page to the plan step, to check where Continue leads and
 * which cart line a press changes once the customer has stepped back past another phone's pages.
 * The requests in the journal show whether a line was added or modified.
 */
import { type Bench, renderInApp, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * Pages beneath the current one stay mounted, so the last match is the one on top.
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const choose = (app: Bench, name: RegExp) => app.getByRole("radio", { name }).last().click();
const added = async (app: Bench) =>
  (await app.journal("add-to-cart-direct")).map(({ body }) => (body as { itemsList: object[] }).itemsList[0]);
const goBack = (app: Bench) => app.getByRole("button", { name: /back/i }).last().click();

it("goes on to the plans whose cards the app has started with, though the flag has turned since", async () => {
  // The app starts here with its flags as they are; the flag is turned off only for the second
  // render.
  await renderInApp(null);
  const app = await renderScreen("AgnosticPdp", {
    customer: "jane",
    params: { agnosticIntent: "AAL" },
    flags: { SVC_ENABLE_WIRELESS_PLAN_PAGE_FS: false },
  });
  await choose(app, /No thanks/);
  await press(app, "Continue");
  await expect.element(app.getByText("Unlimited Extra")).toBeVisible();
});

it("changes the line of its own phone after a step back behind another purchase", async () => {
  const app = await renderScreen("AgnosticPdp", { customer: "jane", params: { agnosticIntent: "AAL" } });
  await choose(app, /No thanks/);
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  await app.openLink("/buy/phones/trail-4");
  await choose(app, /Add a line/);
  await choose(app, /No thanks/);
  await press(app, "Continue");
  await expect.poll(() => added(app)).toHaveLength(2);
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  await goBack(app);
  await expect.poll(() => app.route().name).toBe("AgnosticPdp");
  await goBack(app);
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  await goBack(app);
  await expect.poll(() => app.route().name).toBe("AgnosticPdp");
  // Returning to this page has resumed its own purchase. Otherwise the press would change
  // trail-4's line, the last one added.
  await choose(app, /512 GB/);
  await press(app, "Continue");
  await expect.poll(() => added(app)).toHaveLength(3);
  // The middle request is trail-4's.
  const [first, , again] = await added(app);
  expect([first, again]).toMatchObject([
    { action: "ADD", productSKU: "6712A" },
    { action: "MODIFY", productSKU: "6712A2", itemId: "1-li-6712A" },
  ]);
});
