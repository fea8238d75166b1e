/*
 * Checks on several bill cards when the notice of a payment just made appears. It must show while
 * the bill still asks for the amount it asked for when it was paid, and stay away once that amount
 * has changed, when the card tells of the scheduled payment itself, or when the figure is a
 * credit.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import { getOneClickPaymentData, sendPayment } from "@quarvel/features/payments/service";
import { beginPayment } from "@quarvel/features/payments/state";
import { renderBuilderCard, renderCard, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const ACCOUNTS = { dana: "004419930", pia: "004431117" };
const WORDS = "You have paid $50.00. It may not be counted here yet.";

/**
 * `beginPayment` returns the function that ends the payment, called here at once with "made".
 * `amountAsked` is what the bill asked for at that time, not what was paid.
 */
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
    // The bill asked for 141.12 and now shows 91.12, so the 50.00 is already counted and there is
    // nothing to tell.
    pay("dana", "141.12");
    await expect.element(app.getByText(WORDS)).not.toBeInTheDocument();
    pay("dana", "91.12");
    await expect.element(app.getByText(WORDS)).toBeVisible();
  },
);

async function schedule() {
  const accountNumber = "004417285";
  const day = Tempo.addDays(Tempo.today(), 3);
  const [, data] = await getOneClickPaymentData(accountNumber);
  // The amount asked equals the one on the card, so the notice would be due if the card did not
  // tell of the scheduled payment.
  const end = beginPayment({ id: "a", accountNumber, amount: "50.00", amountAsked: "184.37", day });
  const [refused] = await sendPayment({
    accountList: [{ accountNumber, amount: { amountDue: "50.00" } }],
    paymentMethod: { profile: data?.paymentMethods?.[0] },
    termsAndConditions: { tncId: "OF-4", customerAgreement: "Y" },
    paymentDate: day,
  });
  // The first item of the answer is the error. The payment may end as made only when there is
  // none.
  expect(refused).toBeUndefined();
  end("made");
}

it.each([
  {
    where: "home",
    open: () =>
      renderBuilderCard("HOME_BILL_AND_PAYMENT_SUMMARY_CARD", {
        customer: "jane",
        page: "zidarudu-home-skeleton",
      }),
  },
  {
    where: "the older home",
    open: () =>
      renderCard("BILL_AND_PAYMENT_CARD", { customer: "jane", flagSet: "legacy", page: "home-skeleton" }),
  },
])("$where tells once of a payment that is scheduled", async ({ open }) => {
  const app = await open();
  await expect.element(app.getByText(/184\.37/).first()).toBeVisible();
  await schedule();
  await expect.element(app.getByText(/^A payment of \$50\.00 is scheduled/)).toBeVisible();
  // An absence proves something only after the late requests and redraws are over.
  await untilQuiet();
  expect(app.getByText(/It may not be counted here yet/).query()).toBeNull();
});

it("takes a credit for no bill", async () => {
  const app = await renderCard("BILL_AND_PAYMENT_CARD", { customer: "pia", flagSet: "legacy" });
  await expect.element(app.getByText("$12.50")).toBeVisible();
  // The same figure as the credit on the card, which would match if the credit were taken for a
  // debt.
  pay("pia", "12.50");
  await expect.element(app.getByText(WORDS)).not.toBeInTheDocument();
});
