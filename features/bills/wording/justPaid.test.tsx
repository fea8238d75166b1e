import { beginPayment } from "@quarvel/features/payments/state";
import { renderBuilderCard, renderCard } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const ACCOUNTS = { dana: "004419930", pia: "004431117" };
const WORDS = "You have paid $50.00. It may not be counted here yet.";

const pay = (customer: keyof typeof ACCOUNTS, amountAsked: string) =>
  beginPayment({ id: "a", accountNumber: ACCOUNTS[customer], amount: "50.00", amountAsked })("made");

it.each([
  {
    where: "home",
    open: () => renderBuilderCard("HOME_BILL_AND_PAYMENT_SUMMARY_CARD", { customer: "dana" }),
  },
  {
    where: "the older home",
    open: () => renderCard("BILL_AND_PAYMENT_CARD", { customer: "dana", flagSet: "legacy" }),
  },
  {
    where: "the account tab",
    open: () => renderCard("VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD", { customer: "dana", flagSet: "new" }),
  },
])(
  "says in $where of a bill that it was just paid, while it asks for the same as before",
  async ({ open }) => {
    const app = await open();
    await expect.element(app.getByText(/91\.12/).first()).toBeVisible();
    pay("dana", "141.12");
    await expect.element(app.getByText(WORDS)).not.toBeInTheDocument();
    pay("dana", "91.12");
    await expect.element(app.getByText(WORDS)).toBeVisible();
  },
);

it("takes a credit for no bill", async () => {
  const app = await renderCard("BILL_AND_PAYMENT_CARD", { customer: "pia", flagSet: "legacy" });
  await expect.element(app.getByText("$12.50")).toBeVisible();
  pay("pia", "12.50");
  await expect.element(app.getByText(WORDS)).not.toBeInTheDocument();
});
