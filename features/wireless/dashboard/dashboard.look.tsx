import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const jane = { phoneNumber: "5550100142", firstName: "Jane" };

const dashboard = (params = jane, situation?: Situation) =>
  renderScreen("WirelessDashboardMainPage", { customer: "jane", params, ...situation });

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
  loading: () => dashboard(jane, { faults: [{ route: "GET /msapi/*/pages/page", delayMs: 10_000 }] }),
  refresh: () => press(/Refresh connection/),
  details: () => press(/^Device$/, /^Details$/),
  specifications: () => press(/^Device$/, /^Details$/, /View all specs/),
  plan: () => press(/Your plan/),
  planDetails: () => press(/Your plan/, /View plan details/),
} satisfies Scenes;
