/*
 * Checks that the navigator chosen at the first render stays in place when the global header's
 * flag is switched off during the run.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { comeBackAfter, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("a header that the carrier has changed meanwhile closes no open page", async () => {
  const app = await renderScreen("NotificationSettings", { customer: "jane" });
  const hasGlobalHeader = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  expect(hasGlobalHeader()).toBe(true);
  const open = app.route().name;
  await app.control("flags", { flags: { SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER: false } });
  comeBackAfter(61);
  // The flag must really have changed before the route is compared; otherwise an unchanged route
  // would prove nothing.
  await expect.poll(hasGlobalHeader).toBe(false);
  await untilQuiet();
  expect(app.route().name).toBe(open);
});
