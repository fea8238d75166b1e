/*
 * Sets up the states of case creation that are to be looked at, each as a function that opens the
 * screen for a customer, walks to one point and resolves to the app as it stands there.
 */
import { type Bench, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { tap, toPaymentDetails, toPayments, toSummary } from "./walks";

const after = (walk: (app: Bench) => Promise<void>) => async () => {
  const app = await renderScreen("CaseCreation", { customer: "jane" });
  await walk(app);
  return app;
};

export default {
  topic: after(async () => {}),
  payments: after(toPayments),
  disclaimer: after(async (app) => {
    await tap(app, /^A payment/, /^Wireless/);
    await app.getByRole("link", { name: "See how long payments take" }).click();
  }),
  form: after(async (app) => {
    await toPaymentDetails(app);
    // A required field is still empty here, so the form stays and shows its messages.
    await tap(app, "Continue");
  }),
  summary: after(toSummary),
  confirmation: after(async (app) => {
    await toSummary(app);
    await tap(app, "Submit case");
  }),
} satisfies Scenes;
