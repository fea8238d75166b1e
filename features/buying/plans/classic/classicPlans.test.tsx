/*
 * Checks the way from a native link to a plan screen: under the legacy flag set it must land on
 * WirelessPlanConfiguration with a Starter text visible.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("a link to the plans opens the page of the generation that is on, with its cards", async () => {
  const app = await renderInApp(null, { customer: "dana", flagSet: "legacy" });
  await app.openLink("native://wirelessPlan");
  await expect.element(app.getByText("Starter", { exact: true }).first()).toBeVisible();
  expect(app.route().name).toBe("WirelessPlanConfiguration");
});
