/*
 * Names the states of the wireless dashboard that can be rendered as scenes, from its plain
 * opening to pages several presses away. Scenes go through `dashboard`, which renders the page for
 * a line under an optional situation, or through `press`, which opens Jane's dashboard and clicks
 * onward from there.
 */
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const jane = { phoneNumber: "5550100142", firstName: "Jane" };

const dashboard = (params = jane, situation?: Situation) =>
  renderScreen("WirelessDashboardMainPage", { customer: "jane", params, ...situation });

/**
 * Awaits each click before the next, so a later name may belong to a screen that an earlier click
 * opens. A name can match a tab or a button.
 */
async function press(...names: RegExp[]) {
  const app = await dashboard();
  for (const name of names)
    await app.getByRole("tab", { name }).or(app.getByRole("button", { name })).click();
  return app;
}

export default {
  jane: () => dashboard(),
  theo: () => dashboard({ phoneNumber: "5550100143", firstName: "Theo" }),
  device: () => press(/^Device$/),
  // The ten-second delay leaves the placeholder on view.
  loading: () => dashboard(jane, { faults: [{ route: "GET /msapi/*/pages/page", delayMs: 10_000 }] }),
  refresh: () => press(/Refresh connection/),
  refreshing: () => press(/Refresh connection/, /Refresh now/),
  refreshedAgain: () => press(/Refresh connection/, /Refresh now/, /Got it/, /Refresh connection/),
  strangers: () => dashboard({ ...jane, phoneNumber: "5550100155" }),
  async tabFailed() {
    const device = { deviceName: "Lumo 12", phoneNumber: jane.phoneNumber };
    const tabs = ["Plan", "Device"].map((label) => ({ label, pageName: `no-${label}` }));
    const cards = [{ id: 1, name: "WIRELESS_DASHBOARD_DEVICE_DETAILS_CARD", data: { device, tabs } }];
    const section = { id: 1, layoutType: "SINGLE_CARD_WITH_NO_SPACING", subSections: [{ id: 1, cards }] };
    const route = "GET /msapi/*/pages/page";
    // The first fault serves the dashboard itself, once; the tabs' own page requests then meet the
    // 404.
    const faults = [
      { route, body: { sections: [section] }, times: 1 },
      { route, status: 404 },
    ];
    await dashboard(jane, { faults });
  },
  details: () => press(/^Device$/, /^Details$/),
  specifications: () => press(/^Device$/, /^Details$/, /View all specs/),
  plan: () => press(/Your plan/),
  planDetails: () => press(/Your plan/, /View plan details/),
} satisfies Scenes;
