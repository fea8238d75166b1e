import { openManageAutopay } from "@quarvel/features/payments/openers";
import { renderInApp, type Scenes, type Situation } from "@quarvel/testing/screens";

const [WIRELESS, INTERNET] = ["004417285", "318820417"];

async function autopay(accountNumber: string, situation?: Situation) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManageAutopay({ accountNumber });
  return app;
}

export default {
  setUp: () => autopay(INTERNET),
  offer: async () => (await autopay(INTERNET)).getByText("See offer").click(),
  async allSet() {
    const app = await autopay(INTERNET);
    const swipe = await app.getByRole("button", { name: /^Swipe/ }).findElement();
    swipe.dispatchEvent(new MouseEvent("click", { bubbles: true }));
    await app.getByText("You're all set").findElement();
  },
  enrolled: () => autopay(WIRELESS),
  async changed() {
    const app = await autopay(WIRELESS);
    await app.getByRole("button", { name: /^Pay with/ }).click();
    await app.getByRole("radio", { name: /Household checking/ }).click();
    await app.getByText("Your payment method has been updated.").findElement();
  },
  turnOff: async () => (await autopay(WIRELESS)).getByText("Turn off AutoPay").click(),
  classic: () => autopay(WIRELESS, { flagSet: "legacy" }),
  classicOff: async () => (await autopay(WIRELESS, { flagSet: "legacy" })).getByRole("switch").click(),
} satisfies Scenes;
