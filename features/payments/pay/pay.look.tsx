/*
 * Brings the payment page into the states worth looking at, each by a function that opens it, acts
 * on it and mostly ends on a text that belongs to that state. The closing hover does the waiting,
 * since it needs its element to be there. Faults go to openPayment when they may apply from the
 * start, and to haveFaults when an earlier step has to succeed first.
 */
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { beginPayment } from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import type { Scenes } from "@quarvel/testing/screens";
import { ACCOUNTS, LOAD, legacy, openPayment, PAY, swipe } from "./payBench";

/**
 * The clicks are awaited one by one, as a later button may appear only through an earlier click.
 */
async function pressing(names: (string | RegExp)[], ...situation: Parameters<typeof openPayment>) {
  const app = await openPayment(...situation);
  for (const name of names) await app.getByRole("button", { name }).click();
  return app;
}

export default {
  jane: () => openPayment(),
  pastDue: () => openPayment("dana"),
  nothingToPay: () => openPayment("nell"),
  editing: () => pressing(["Edit amount"]),
  calendar: () => pressing([/^Payment date/]),
  points: () => pressing([/^Reward points/]),
  loading: () => openPayment("jane", { faults: [{ route: LOAD, delayMs: 10_000 }] }),
  notLoaded: () => openPayment("jane", { faults: [{ route: LOAD, status: 404 }] }),
  // The first load has to succeed, so the fault is set only afterwards and hits the second
  // question. The refresh isn't awaited; the text tells when its failure has reached the page.
  async notChecked() {
    const app = await openPayment();
    await app.haveFaults({ route: LOAD, status: 404 });
    void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
    await app.getByText("We couldn't check what is due now").hover();
  },
  async refused() {
    const body = { error: { errorId: "MSPMT_E300101" } };
    const app = await openPayment("jane", { faults: [{ route: PAY, body }] });
    await swipe(app);
    await app.getByText("Payment declined").hover();
  },
  async notAllowed() {
    const app = await openPayment("kim");
    await swipe(app);
    await app.getByText("Only the account owner can do this").hover();
  },
  // The 504 is used up by the first swipe. Opening the page again and pressing the button brings
  // the knob back, and the second swipe then meets a plain 400, so a refusal follows an unknown
  // outcome.
  async refusedAfterUnknown() {
    const app = await openPayment("jane", { faults: [{ route: PAY, status: 504, times: 1 }] });
    await swipe(app);
    await app.getByText("Your payment may have gone through").hover();
    await openOneClickPayment(ACCOUNTS.jane);
    await app.getByRole("button", { name: "Make another payment" }).click();
    await app.haveFaults({ route: PAY, status: 400, body: { error: {} } });
    await swipe(app);
    await app.getByText(/^This time nothing/).hover();
  },
  async unknown() {
    const app = await openPayment("jane", { faults: [{ route: PAY, status: 503 }] });
    await swipe(app);
    await app.getByText("Your payment may have gone through").hover();
  },
  // Nothing is sent here. The payment is put straight into the shared state under the same account
  // number, and the open page reacts to that.
  async underWayElsewhere() {
    const app = await openPayment();
    beginPayment({ id: "elsewhere", accountNumber: ACCOUNTS.jane, amount: "100.00" });
    await app.getByText(/is on its way/).hover();
  },
  async reopened() {
    const app = await openPayment("jane", { faults: [{ route: PAY, status: 503 }] });
    await swipe(app);
    await app.getByText("Your payment may have gone through").hover();
    await openOneClickPayment(ACCOUNTS.jane);
    await app.getByText("Make another payment").hover();
  },
  async paid() {
    const app = await openPayment();
    await swipe(app);
    await app.getByText("Add a line").hover();
  },
  // The lag is set before the swipe, so that it already holds when the page asks for its figures
  // after the payment.
  async notCountedYet() {
    const app = await openPayment("dana");
    await app.control("lag", { seconds: 60 });
    await swipe(app);
    await app.getByText("Your new balance can take a day to show").hover();
  },
  async paidAndAskedAgain() {
    const app = await openPayment("dana");
    await app.control("lag", { seconds: 60 });
    await swipe(app);
    await app.getByText("Your new balance can take a day to show").hover();
    await openOneClickPayment(ACCOUNTS.dana);
    await app.getByText(/It may not be counted here yet/).hover();
  },
  older: () => openPayment("dana", legacy),
  olderAmounts: () => pressing(["Edit amount"], "dana", legacy),
  // Ends with the amount typed but not confirmed. It is far above the 91.12 that this customer
  // owes at first.
  async olderOtherAmount() {
    const app = await pressing(["Edit amount"], "dana", legacy);
    await app.getByRole("radio", { name: /Other amount/ }).click();
    await app.getByRole("textbox").fill("2000");
  },
  olderPoints: () => pressing([/^Reward points/], "jane", legacy),
} satisfies Scenes;
