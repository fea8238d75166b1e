import { renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";

async function after(customer: string, ...presses: (string | RegExp)[]) {
  const app = await renderScreen("TessalyStack", { customer, flagSet: "new" });
  for (const name of presses) await app.getByRole("button", { name }).first().click();
  return app;
}

export default {
  widget: () => renderCard("TESSALY_WIDGET", { customer: "ravi", flagSet: "new" }),
  welcome: () => after("ravi"),
  progress: () => after("ravi", "Get started", "Start setup"),
  removal: () => after("jane", "Remove"),
  steps: () => after("ravi", "Get started"),
  selection: () => after("jane", "Choose devices", "Network details of Kitchen speaker"),
  dashboard: () => after("jane"),
  history: () => after("jane", "Motion history"),
  test: () => after("jane", /^Test zone/),
  edit: () => after("jane", "Edit Kitchen"),
  lock: () => after("jane", "Smart devices", /^Front door lock/),
  rules: () => after("jane", "Smart rules", "When None", "Garage door"),
  tray: () => after("jane", "Smart rules", "When None"),
} satisfies Scenes;
