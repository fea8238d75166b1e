/*
 * Takes the payment page through everything that depends on the day: paying now or later, pausing
 * AutoPay, paying in parts, a day that changes while the page is open, and arrangements for late
 * bills. The tests act on the screen as a customer would, then check its texts and often the
 * recorded payments as well. Expected dates come from `inDays`, so they move with the current day.
 * Where a test replaces the clock, it registers the return to real time first, so that a failure
 * can't pass the fake clock on.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { openManageAutopay, openOneClickPayment } from "@quarvel/features/payments/openers";
import { setAutoPayValue } from "@quarvel/features/payments/service";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, comeBackAfter, hurry, renderInApp } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import {
  ACCOUNTS,
  chooseTomorrow,
  inDays,
  knobOf,
  LOAD,
  legacy,
  openPayment,
  PAY,
  payElsewhere,
  payments,
  press,
  see,
  swipe,
  typeAmount,
} from "./payBench";

// Jane's next automatic payment is 13 days away. The request has to carry both the wish to pause
// it and its date, or the same bill would be paid twice.
it("schedules a payment in the place of the automatic one", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await swipe(app);
  await see(app, "Your payment is scheduled");
  expect(await payments(app)).toMatchObject([
    { paymentDate: inDays(1), pauseAutopayIndicator: true, autopayDate: inDays(13) },
  ]);
});

/**
 * Waits for the closing words, so a caller goes on only after the change has been made.
 */
async function turnAutopayOn(app: Bench) {
  await openManageAutopay({ accountNumber: ACCOUNTS.jane });
  await swipe(app);
  await see(app, "You're all set");
}

it.each([
  { where: "in the app", turnOn: turnAutopayOn },
  {
    where: "in the app, where the answer only says that it can be paused",
    async turnOn(app: Bench) {
      await turnAutopayOn(app);
      // Added after AutoPay is on, so the steps before it still get complete answers. From here on
      // the load answer lacks `enrolled`, and the pause can't depend on that field.
      await app.haveFaults({ route: LOAD, without: ["enrolled"] });
    },
  },
  {
    where: "on the site",
    async turnOn() {
      const terms = { tncId: "AP-4", customerAgreement: "Y" };
      const profile = { paymentMethodId: `${ACCOUNTS.jane}-1` } as PaymentProfile;
      // Calls the service directly, so the app's own screens take no part in turning AutoPay on.
      // Checking the result here makes a failed setup show at this point and not as a missing
      // pause later.
      expect(await setAutoPayValue(ACCOUNTS.jane, true, terms, { profile })).toMatchObject([undefined, {}]);
      onTestFinished(() => void vi.useRealTimers());
      // Puts `Date` three minutes ahead and leaves the timers real. `shouldAdvanceTime` lets the
      // faked date run on from there.
      vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3 * TimeInMs.MINUTE, shouldAdvanceTime: true });
    },
  },
])("pauses an AutoPay that was turned off in the app and on again $where", async ({ turnOn }) => {
  // AutoPay is first turned off in this same app, so the payment page has to go by the later state
  // and not by the change it saw earlier.
  const app = await renderInApp(null, { customer: "jane" });
  await openManageAutopay({ accountNumber: ACCOUNTS.jane });
  await press(app, "Turn off AutoPay");
  await press(app, /^Turn off$/);
  await see(app, "AutoPay is off");
  await turnOn(app);

  await openOneClickPayment(ACCOUNTS.jane);
  await chooseTomorrow(app);
  await swipe(app);
  // The test waits for no text after the swipe, so it polls the list until the payment is there.
  await expect
    .poll(() => payments(app))
    .toMatchObject([{ paymentDate: inDays(1), pauseAutopayIndicator: true, autopayDate: inDays(13) }]);
});

it("says that both payments are charged where AutoPay can't be paused", async () => {
  // Drops the field from the answers of all routes. Without it AutoPay can't be paused, so the
  // page has to warn before the swipe and the request must not ask for a pause.
  const app = await openPayment("jane", {
    faults: [{ route: "*", without: ["cancelNextAutopayPaymentAllowed"] }],
  });
  await chooseTomorrow(app, "AutoPay still runs");
  await see(app, /Both payments are charged/);
  await swipe(app);
  await expect.poll(() => payments(app)).toMatchObject([{ pauseAutopayIndicator: false }]);
});

// Three payments share one bill of $184.37. The scheduled $50.00 leaves $134.37, the $100.00 paid
// now leaves $34.37, and paying that leaves nothing.
it("offers only what a scheduled payment leaves, and the receipt says who pays the rest", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await typeAmount(app, "50.00");
  await swipe(app);
  await see(app, "Your payment is scheduled");

  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $134.37");
  const scheduled = `Your payment of $50.00 on ${Tempo(inDays(1)).format("MMM D")}`;
  await typeAmount(app, "100.00");
  await swipe(app);
  // $34.37 is still open at this point, so the receipt names the scheduled payment and the due
  // date of the rest. After the last payment it names the scheduled one alone.
  await see(app, `${scheduled} covers a part of it. The rest is due ${Tempo(inDays(12)).format("MMM D")}.`);

  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $34.37");
  await swipe(app);
  await see(app, `${scheduled} covers the rest.`);
  await openOneClickPayment(ACCOUNTS.jane);
  await see(app, "You have nothing to pay right now");
});

it("asks for nothing that was just paid once the rest is scheduled, too", async () => {
  const app = await openPayment();
  // Makes the new balance 600 seconds late, longer than the test runs. The $50.00 paid next is
  // therefore missing from the balance when the page opens again.
  await app.control("lag", { seconds: 600 });
  await typeAmount(app, "50.00");
  await swipe(app);
  await see(app, "Your new balance can take a day to show");

  await openOneClickPayment(ACCOUNTS.jane);
  await chooseTomorrow(app);
  // 50.00 and 134.37 make up the whole $184.37. A receipt that went by the late balance alone
  // would still ask for the first $50.00.
  await typeAmount(app, "134.37");
  await swipe(app);
  await see(app, "Your payment is scheduled");
  await see(app, "Your new balance can take a day to show");
  // `query` looks once and doesn't wait, so this stands after the two texts that show the receipt
  // is complete.
  expect(app.getByText(/^Remaining balance|The rest is due/).query()).toBeNull();
});

// Both pay $50.00 of a larger bill. AutoPay takes care of Jane's rest, while Omar, who owed
// $110.12, is asked for the remaining $60.12 himself.
it.each([
  { customer: "jane", rest: /^AutoPay pays the rest on/ },
  { customer: "omar", rest: "Pay the remaining $60.12 to keep or restore your service." },
] as const)("tells $customer what becomes of the rest", async ({ customer, rest }) => {
  const app = await openPayment(customer);
  await typeAmount(app, "50.00");
  await swipe(app);
  await see(app, rest);
});

it("says before the swipe what neither the scheduled payment nor AutoPay will pay", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await typeAmount(app, "50.00");
  // 184.37 - 50.00 = 134.37. The scheduled payment pauses the automatic one, so neither of them
  // would pay this part, and the customer has to know before the swipe.
  const rest = `It won't pay the remaining $134.37, due ${Tempo(inDays(12)).format("MMM D")}.`;
  await expect.element(app.getByText(rest, { exact: false })).toBeVisible();
});

it("refuses a method that cannot pay on the chosen day, and keeps the day", async () => {
  const app = await openPayment();
  await press(app, /^Payment date/);
  await press(app, "Need more time to pay?");
  // The sheet keeps the keyboard until it has gone.
  await expect.element(app.getByText("Need more time to pay?")).not.toBeInTheDocument();
  // Day 22 lies after the automatic payment on day 13, which is why the page then says that both
  // payments are charged.
  await app.getByRole("textbox").fill(Tempo(inDays(22)).format("MMDDYYYY"));
  await press(app, "Continue");
  await press(app, "Confirm date");
  await see(app, /Both payments are charged/);
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await see(app, "This method can’t pay on that day");
  // Cancel gives up the refused method but not the day: the payment that follows is still for day
  // 22.
  await press(app, "Cancel");
  await swipe(app);
  await expect.poll(() => payments(app)).toMatchObject([{ paymentDate: inDays(22) }]);
});

it("says on the older page why the chosen day is today again", async () => {
  const app = await openPayment("jane", legacy);
  await chooseTomorrow(app);
  await press(app, "Edit amount");
  await app.getByRole("radio", { name: /Other amount/ }).click();
  // A later day allows no more than the $184.37 that is owed. 200.00 goes beyond that, so the page
  // falls back to today and has to say both that it did and how to get the later day back.
  await app.getByRole("textbox").fill("200.00");
  await press(app, "Save");
  await see(app, `You'll pay today, not ${Tempo(inDays(1)).format("MMM D")}`);
  await see(app, "To pay on a later day, enter $184.37 or less.");
});

it("says that it pays today once the bill can't be paid on the chosen day any more", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  // Books $50.00 outside the open page, which learns of it when the app comes back to the front.
  // That takes the later day away and leaves 184.37 - 50.00 = 134.37 to pay today.
  await payElsewhere("50.00", inDays(1));
  comeBackAfter(20);
  await see(app, "This bill can no longer be paid on a later day.");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $134.37");
});

it("pays now, and says so, when the chosen day has begun before the swipe", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  onTestFinished(() => void vi.useRealTimers());
  // Only `Date` jumps to the chosen day. The timers stay real, so the page gets no early signal
  // that the day has changed, and the swipe itself has to notice it.
  vi.useFakeTimers({ toFake: ["Date"], now: Tempo(inDays(1)).toDate(), shouldAdvanceTime: true });
  await swipe(app);
  await see(app, "Thanks for your payment");
  await see(app, "You're all paid up.");
});

it("says that it pays today once the chosen day has begun", async () => {
  const fiveToMidnight = Tempo(inDays(1)).subtract(5, "minute").toDate();
  onTestFinished(() => void vi.useRealTimers());
  // Here `setTimeout` is faked too, unlike in the test before. `hurry` can then run through the
  // five minutes to midnight, and the page has to change by itself, without a touch or a reload.
  vi.useFakeTimers({
    toFake: ["Date", "setTimeout", "clearTimeout"],
    now: fiveToMidnight,
    shouldAdvanceTime: true,
  });
  const app = await openPayment();
  await chooseTomorrow(app);
  // Confirms the state before midnight. Without this check the test would also pass if the later
  // day had never been taken.
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to schedule $184.37");
  await hurry(5 * TimeInMs.MINUTE);
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $184.37");
  await expect.element(app.getByRole("button", { name: "Payment date Today" })).toBeVisible();
});

it("counts a payment once that was booked at once, because the phone's clock is a day behind", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  // Moves the back end a day ahead while the phone keeps its own date. What the phone sends as a
  // payment for tomorrow is booked at once, and must count as paid without also counting as
  // scheduled.
  await app.moveClock(TimeInMs.DAY);
  await swipe(app);
  await see(app, "Thanks for your payment");
  await see(app, "You're all paid up.");
});

it("sends no day that it does not show, and keeps none for the next payment", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  rootNavigation.goBack();
  // Waits until the first page has gone, or the next check could find the date button of the old
  // page.
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(app.getByRole("button", { name: "Payment date Today" })).toBeVisible();

  await chooseTomorrow(app);
  // A later day takes $10.00 or more, so 9.00 brings the page back to today. The request must then
  // carry neither tomorrow's date nor the pause that belonged to it.
  await typeAmount(app, "9.00");
  await see(app, /^You'll pay today, not/);
  await see(app, "To pay on a later day, enter $10.00 or more.");
  await swipe(app);
  await see(app, "Thanks for your payment");
  expect(await payments(app)).toMatchObject([{ paymentDate: "", pauseAutopayIndicator: false }]);
});

/** What an answer may leave out, since it is not settled with the billing systems. */
const UNSETTLED = [
  {
    route: LOAD,
    without: ["service", "latestPaymentDates", "minAmount", "maxAmount", "makeAPaymentHeaderInfo"],
  },
  { route: PAY, without: ["paymentStatus", "responseCode", "confirmationNumber"] },
];

it.each([
  { flagSet: "newest", paid: "You're all paid up.", scheduled: "Your payment is scheduled" },
  {
    flagSet: "legacy",
    paid: /^Success! You paid \$184.37/,
    scheduled: /^Your payment of \$80.00 is scheduled/,
  },
] as const)("pays now and later in $flagSet by answers that bring the least", async (page) => {
  // The faults hold for both payments, so the limits, the dates and the confirmation are missing
  // in the immediate payment and in the scheduled one.
  const app = await renderInApp(null, { customer: "jane", flagSet: page.flagSet, faults: UNSETTLED });
  await openOneClickPayment(ACCOUNTS.jane);
  await swipe(app);
  await see(app, page.paid);

  // Uses a second account, since the first payment left nothing to pay on Jane's.
  await openOneClickPayment("318820417");
  await chooseTomorrow(app, "Tomorrow");
  await swipe(app);
  await see(app, page.scheduled);
  if (page.flagSet === "newest") await see(app, "$0.00");
  // The list is in the order of the swipes: the payment made now, then the one for tomorrow.
  expect(await payments(app)).toMatchObject([{ paymentDate: "" }, { paymentDate: inDays(1) }]);
});

it("reports an arrangement's first page each time that the customer opens it", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  onTestFinished(() => pages.mockRestore());
  for (const visits of [1, 2]) {
    rootNavigation.navigate("PaymentArrangementFlowStack", {
      accountNumber: ACCOUNTS.jane,
      billDueDate: inDays(1),
      maxDate: inDays(2),
    });
    await expect.poll(() => app.route().name).toBe("PaymentArrangementDateModal");
    // The spy isn't cleared between visits, so the count is a running total: 1 after the first, 2
    // after the second. A page that reported only its first opening would stay at 1.
    await vi.waitFor(() => expect(pages).toHaveBeenCalledTimes(visits));
    // Returning to the start page closes the arrangement, so the next `navigate` opens it anew and
    // doesn't just bring it forward.
    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toBe("Start");
  }
});

it.each([
  { flagSet: "newest", asks: true },
  { flagSet: "legacy", asks: false },
] as const)(
  "arranges a late payment in $flagSet, after a day that is too late",
  async ({ flagSet, asks }) => {
    const app = await openPayment("dana", { flagSet });
    await press(app, /^Payment date/);
    // Day 15 is one day past the last one allowed. The page offers day 14 in its place, and "Use
    // this date" takes that, which is why the message and the payment below name day 14.
    await app.getByRole("textbox").fill(Tempo(inDays(15)).format("MMDDYYYY"));
    await press(app, "Continue");
    await see(app, "That date is too late");
    await press(app, "Use this date");
    await see(app, "That date works");
    // The newer page asks before it lets a begun arrangement go. "Stay" has to keep the date,
    // because the steps after it confirm without entering one again.
    if (asks) {
      rootNavigation.goBack();
      await press(app, "Stay");
    }
    await press(app, "Confirm date");
    await see(app, /A late fee may apply/);
    await swipe(app);

    await see(app, new RegExp(`is scheduled for ${Tempo(inDays(14)).format("MMM DD")}`));
    // The flow closes after the swipe, and the success message appears on the start page instead
    // of a receipt page.
    expect(app.route().name).toBe("Start");
    expect(await payments(app)).toMatchObject([{ paymentDate: inDays(14) }]);
  },
);
