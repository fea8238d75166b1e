/*
 * Renders the states of the AutoPay pages for the sample accounts, one enrolled and one not. Most
 * scenes open the page through openManageAutopay, as the app does, and then press their way to the
 * state they show. The "legacy" flag set brings up the look with the switch.
 */
import { openManageAutopay } from "@quarvel/features/payments/openers";
import { renderInApp, type Scenes, type Situation } from "@quarvel/testing/screens";
import { arrangePayment, ENROLLED, NOT_ENROLLED } from "./autopayBench";

async function autopay(accountNumber: string, situation?: Situation) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManageAutopay({ accountNumber });
  return app;
}

export default {
  setUp: () => autopay(NOT_ENROLLED),
  offer: async () => (await autopay(NOT_ENROLLED)).getByText("See offer").click(),
  async arranged() {
    const app = await renderInApp(null, { customer: "jane" });
    // The payment is arranged before the page opens, so that the first answer can already know of
    // it.
    await arrangePayment(9);
    await openManageAutopay({ accountNumber: NOT_ENROLLED });
    return app;
  },
  async allSet() {
    const app = await autopay(NOT_ENROLLED);
    const swipe = await app.getByRole("button", { name: /^Swipe/ }).findElement();
    // A click event sent to the knob itself does the work of the swipe gesture.
    swipe.dispatchEvent(new MouseEvent("click", { bubbles: true }));
    // Waiting for the title keeps the scene from ending while the enrolment is still being sent.
    await app.getByText("You're all set").findElement();
  },
  withoutTerms: () => autopay(NOT_ENROLLED, { faults: [{ route: "*", without: ["termsAndConditions"] }] }),
  enrolled: () => autopay(ENROLLED),
  async changed() {
    const app = await autopay(ENROLLED);
    await app.getByRole("button", { name: /^Pay with/ }).click();
    await app.getByRole("radio", { name: /Household checking/ }).click();
    await app.getByText("Your payment method has been updated.").findElement();
  },
  turnOff: async () => (await autopay(ENROLLED)).getByText("Turn off AutoPay").click(),
  classic: () => autopay(ENROLLED, { flagSet: "legacy" }),
  classicOff: async () => (await autopay(ENROLLED, { flagSet: "legacy" })).getByRole("switch").click(),
} satisfies Scenes;
