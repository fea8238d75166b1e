/*
 * Renders the breakdown screen as a single scene, with its flag switched on because the screen is
 * empty without it.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  sample: () =>
    renderScreen("billBreakdown", {
      customer: "jane",
      flags: { SVC_ENABLE_BILL_BREAKDOWN_PAGE_SKELETON: true },
    }),
} satisfies Scenes;
