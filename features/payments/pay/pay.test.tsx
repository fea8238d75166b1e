/*
 * Drives the payment page inside a rendered app, mostly by what a customer can press and read, and
 * checks the page, the route and the journal of requests. The knob's accessible name is the usual
 * measure, because it tells the amount and whether the payment is for now or for a later day.
 * Where an answer must come after some other act, holdRequests keeps the request back until the
 * function it returned is called. Payments from elsewhere go straight through the service, so the
 * page learns of them only by asking again.
 */
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { storage } from "@quarvel/core/storage";
import { getAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { firstChoice } from "@quarvel/features/payments/methods";
import {
  openOneClickPayment,
  openPaymentArrangement,
  openPaymentLandingPage,
} from "@quarvel/features/payments/openers";
import { deletePaymentMethodData, getOneClickPaymentData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch,
  billAndPaymentOneClickPaymentDataSelector,
  setOneClickPaymentData,
} from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { webService } from "@quarvel/frame/web/service";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  hurry,
  loseConnection,
  renderInApp,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import {
  ACCOUNTS,
  applyPoints,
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
import { makePayment } from "./submit/makePayment";

const { oneClickPayment } = API_ROUTES.PAYMENTS;

/** On a page of the site, over one that lies over the payment page. */
async function payOnSite(app: Bench, amountDue: string, fault?: Parameters<Bench["haveFaults"]>[0]) {
  rootNavigation.navigate("PaymentArrangementFlowStack", {
    accountNumber: ACCOUNTS.jane,
    billDueDate: inDays(1),
    maxDate: inDays(2),
  });
  // The payment is sent only once the other screen lies on top, so the page is covered while its
  // figures grow old.
  await expect.poll(() => app.route().name).toBe("PaymentArrangementDateModal");
  await payElsewhere(amountDue);
  // Set after the payment, because payElsewhere loads the account's data itself and would
  // otherwise meet the fault, or use it up where it holds for one request.
  if (fault) await app.haveFaults(fault);
  webService.onWebViewClosed({ url: `${appConfig.brenlowBaseUrl}/acctmgmt/billandpay?ban=1` });
  rootNavigation.goBack();
}

// The bill starts at 184.37, so 100.00 paid elsewhere leaves 84.37. "All that is due" follows to
// 84.37, 50.00 still fits and stays, and 90.00 is more than what is left, so it becomes 84.37. In
// the last row nothing is left, and the name says "pay" although tomorrow was chosen.
it.each([
  { paid: "100.00", chosen: "all that is due", offered: "Swipe to schedule $84.37" },
  { paid: "100.00", chosen: "50.00", offered: "Swipe to schedule $50.00" },
  { paid: "100.00", chosen: "90.00", offered: "Swipe to schedule $84.37" },
  { paid: "184.37", chosen: "all that is due", offered: "Swipe to pay $0.00" },
])("offers $offered once $paid of a bill were paid elsewhere, $chosen chosen", async (payment) => {
  const app = await openPayment();
  await chooseTomorrow(app);
  if (payment.chosen !== "all that is due") await typeAmount(app, payment.chosen);
  await payOnSite(app, payment.paid);
  await expect.element(knobOf(app)).toHaveAccessibleName(payment.offered);
});

it("asks what is due when the app comes back from the background", async () => {
  const app = await openPayment();
  await payElsewhere("100.00");
  // Holding the session's refresh catches the page between its return and its new figures, a
  // moment that could otherwise pass unseen.
  const letThrough = holdRequests(API_ROUTES.GENERAL.refresh);
  comeBackAfter(20);
  // The old amount can't be swiped while the session is being checked, either.
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  letThrough();
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("has the customer choose again where the chosen method was deleted on another phone", async () => {
  const app = await openPayment();
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await see(app, "Household checking");
  // Deleted through the service, so the page isn't told. The first member of the result is the
  // refusal, and checking it tells a deletion that failed from a page that didn't notice one.
  const [refusal] = await deletePaymentMethodData({
    selectedAcct: ACCOUNTS.jane,
    paymentMethodId: `${ACCOUNTS.jane}-2`,
  });
  expect(refusal).toBeUndefined();
  comeBackAfter(20);
  await see(app, "Choose a method");
  await expect.element(knobOf(app)).toBeDisabled();
});

it("keeps the chosen method through an answer that says nothing of methods", async () => {
  const app = await openPayment();
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  // Only one answer lacks the methods. The new amount on the knob proves that this answer was
  // taken in before the method is looked at.
  await payOnSite(app, "100.00", { route: LOAD, without: ["paymentMethods"], times: 1 });
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
  await see(app, "Household checking");
  // The next answer has its methods again, so the choice must also survive being matched with a
  // list after a round without one.
  comeBackAfter(20);
  await untilQuiet();
  await see(app, "Household checking");
});

it("lets nobody swipe before it knows what is due after a payment elsewhere", async () => {
  const app = await openPayment();
  await payOnSite(app, "100.00", { route: LOAD, status: 404, times: 1 });
  await see(app, "We couldn't check what is due now");
  // query() looks once without waiting, which is enough here because the message is already on the
  // page.
  expect(knobOf(app).query()).toBeNull();
  await press(app, "Try again");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("keeps the swipe when the site tells of something else again, and takes in a payment", async () => {
  const app = await openPayment();
  await payElsewhere("100.00");
  // The name of the update is given as JSON, with its quotes. The knob still says 184.37 although
  // 100.00 has been paid, which shows that this update led to no new figures.
  await realTimeUpdateService.announceAgain('"CART_UPDATED"');
  // Without this wait the old amount would also pass while an answer was still on its way.
  await untilQuiet();
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $184.37");
  await realTimeUpdateService.announceAgain('"BILL_PAY_STATUS_CHANGED"');
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("sends one payment for two swipes in a tick, and lets nobody leave or change it meanwhile", async () => {
  const app = await openPayment();
  await typeAmount(app, "100.00");
  const letThrough = holdRequests(oneClickPayment);
  // Both clicks fall in one synchronous loop. With the request held back, the steps that follow
  // all happen while the payment is under way.
  await swipe(app, 2);
  rootNavigation.goBack();
  await expect.element(app.getByRole("button", { name: /^Pay with/ })).toBeDisabled();
  await expect.element(app.getByRole("button", { name: "Edit amount" })).toBeDisabled();
  // Neither this nor goBack above may close the page: the receipt still has to appear once the
  // request is let through.
  await press(app, "Cancel");
  letThrough();

  await see(app, "Thanks for your payment");
  await see(app, "$84.37");
  // toMatchObject also compares the length of arrays, so this holds for exactly one payment. The
  // empty paymentDate means that no later day was chosen.
  expect(await payments(app)).toMatchObject([
    {
      accountList: [{ amount: { amountDue: "100.00" } }],
      paymentDate: "",
      pauseAutopayIndicator: false,
      termsAndConditions: { tncId: "OF-4" },
    },
  ]);
});

it("sends one of two payments that are asked for at once, whoever asks", async () => {
  const app = await openPayment();
  const [, data] = await getOneClickPaymentData(ACCOUNTS.jane);
  const order = { account: data!.service!, amountDue: "10.00", method: firstChoice(data?.paymentMethods)! };
  // Both calls start before either has an answer, and neither goes through the page, so its lock
  // plays no part. That only one is sent is a rule that makePayment keeps.
  await Promise.all([makePayment(order), makePayment(order)]);
  expect(await payments(app)).toHaveLength(1);
});

// None of these answers tells whether the payment was taken in, so the page must treat it as
// possibly made.
it.each([
  { what: "a 503", fault: { status: 503 } },
  { what: "an empty answer", fault: { body: "" } },
  { what: "an answer that says nothing", fault: { body: {} } },
  { what: "broken JSON", fault: { body: '{"paymentStatus": "POS' } },
])("after $what it offers no second payment, only the history", async ({ fault }) => {
  // Spying on a method that is already spied on gives back the same spy, with the calls of earlier
  // tests; mockClear forgets them.
  const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockClear();
  const app = await openPayment("jane", { faults: [{ route: PAY, ...fault }] });
  await typeAmount(app, "100.00");
  await swipe(app);

  await see(app, "Your payment may have gone through");
  await expect.element(app.getByRole("img", { name: "$100.00" })).toBeVisible();
  // Each of these buttons would be a way to pay a second time while the first payment may have
  // gone through.
  expect(app.getByRole("button", { name: /Swipe|Try again|web/ }).elements()).toEqual([]);
  expect(refresh).toHaveBeenCalledWith(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  await press(app, "See payment history");
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "PaymentHistoryPageZidarudu", params: { headerTitle: "Wireless" } });
});

it("sends nothing without a connection, says so, and pays once at the next swipe", async () => {
  const app = await openPayment();
  await typeAmount(app, "100.00");
  // Being offline differs from an unknown outcome: nothing was sent, so the knob may come back at
  // once. The single payment in the journal at the end confirms it.
  const reconnect = loseConnection();
  await swipe(app);
  await see(app, "You're offline");
  reconnect();
  await swipe(app);
  await see(app, "Thanks for your payment");
  expect(app.getByText("You're offline").query()).toBeNull();
  expect(await payments(app)).toMatchObject([{ accountList: [{ amount: { amountDue: "100.00" } }] }]);
});

it.each([
  { way: "a link", open: () => openPaymentLandingPage(ACCOUNTS.jane) },
  { way: "a card's opener", open: () => openOneClickPayment(ACCOUNTS.jane) },
])("finishes a payment that $way interrupts, and offers no second one", async ({ open }) => {
  const app = await openPayment();
  await applyPoints(app, "5.00");
  await swipe(app);
  // swipe resolves once the knob is clicked, not when the payment is answered, so this opens the
  // page in the middle of a payment. That the applied points still show means the same page was
  // kept, with its state.
  await open();
  expect(app.route().name).toBe("makePayment");
  await expect.element(app.getByRole("button", { name: /\$5.00 applied/ })).toBeVisible();

  await see(app, "You're all paid up.");
  // One press leads back to Start, so no second payment page was stacked beneath the receipt.
  await press(app, "Done");
  await expect.poll(() => app.route().name).toBe("Start");
});

it("opens by itself after a return, where it couldn't be loaded", async () => {
  const app = await openPayment("jane", { faults: [{ route: LOAD, status: 401 }] });
  await see(app, "We couldn't load your payment");
  // Called without a fault, this lets the next load succeed. Nobody presses "Try again"; the
  // return alone has to bring the payment.
  await app.haveFaults();
  comeBackAfter(2);
  await expect.element(knobOf(app)).toBeEnabled();
});

it("leaves a payment as it is while a connection comes back, though another account's beneath it couldn't be loaded", async () => {
  const app = await openPayment("jane", { faults: [{ route: LOAD, status: 503 }] });
  await see(app, "We couldn't load your payment");
  await app.haveFaults();
  await openOneClickPayment("318820417");
  // By default chooseTomorrow waits for the line about AutoPay; here it waits for the day's own
  // label instead.
  await chooseTomorrow(app, "Tomorrow");
  const reconnect = loseConnection();
  dispatchEvent(new Event("offline"));
  await untilQuiet();
  reconnect();
  dispatchEvent(new Event("online"));
  await untilQuiet();
  // "Schedule" in the name shows that the chosen day outlived the lost connection, which a page
  // set up anew would have forgotten.
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to schedule $80.00");

  await press(app, "Cancel");
  // The page beneath loads once it is on top again, without a press on "Try again".
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $184.37");
});

it("opens a payment whose first answer came beneath another one, once that is closed", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  // Only the first request is held, so the other account's load isn't kept back with it.
  const letThrough = holdRequests(oneClickPayment, 1);
  openPaymentLandingPage(ACCOUNTS.jane);
  await expect.element(app.getByRole("progressbar", { name: "Loading your payment" })).toBeVisible();
  await openOneClickPayment("318820417");
  letThrough();
  await untilQuiet();
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $80.00");

  await press(app, "Cancel");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $184.37");
});

it.each(["newest", "legacy"] as const)(
  "closes with a payment that was made also the one beneath it that couldn't be loaded, in %s",
  async (flagSet) => {
    const app = await openPayment("jane", { flagSet, faults: [{ route: LOAD, status: 503 }] });
    await see(app, "We couldn't load your payment");
    await app.haveFaults();
    // The same account is opened over its own failed page, so a payment made on top settles the
    // one beneath as well, and both must go.
    await openOneClickPayment(ACCOUNTS.jane);
    await swipe(app);
    await see(app, /^Thanks for your payment|^Success! You paid/);
    // The newest page ends on a receipt that has to be closed by hand, while the older one leaves
    // by itself.
    if (flagSet === "newest") await press(app, "Done");
    await expect.poll(() => app.route().name).toBe("Start");
  },
);

it("does not open again with figures that were asked for before the payment", async () => {
  const app = await openPayment();
  await see(app, /available/);
  await app.haveFaults({ route: LOAD, delayMs: 2_500, times: 1 });
  // Not awaited yet: these figures are asked for before the swipe, and the delay of 2.5 seconds
  // brings them after it. Taking them in would put a payable page over the receipt.
  const opening = openOneClickPayment(ACCOUNTS.jane);
  await swipe(app);
  await opening;
  await expect.poll(() => app.route().name).toBe("makePaymentConfirmation");
});

it("closes the older page, and no other, when a screen has come over it", async () => {
  const app = await openPayment("jane", legacy);
  await swipe(app);
  rootNavigation.navigate("PaymentArrangementFlowStack", {
    accountNumber: ACCOUNTS.jane,
    billDueDate: inDays(1),
    maxDate: inDays(2),
  });
  await see(app, /^Success! You paid/);
  await expect.poll(() => app.route().name).toBe("PaymentArrangementDateModal");
  // Going back once from the upper screen must reach Start, which shows that the older page was
  // taken out from beneath it.
  rootNavigation.goBack();
  await expect.poll(() => app.route().name).toBe("Start");
});

it.each([
  { fault: { status: 504, arrives: true }, says: "Your payment may have gone through" },
  { fault: { status: 400, body: { error: { errorId: "MSPMT_E300101" } } }, says: "Payment declined" },
])("tells whoever has followed a link meanwhile: $says", async ({ fault, says }) => {
  const app = await openPayment("jane", { ...legacy, faults: [{ route: PAY, ...fault }] });
  await expect.element(knobOf(app)).toBeVisible();
  const letThrough = holdRequests(oneClickPayment);
  await swipe(app);
  await app.openLink("native://notificationSettings");
  // The answer comes only after the link was followed, so the message has to reach the customer on
  // another page, and the route must stay there.
  letThrough();
  await see(app, says);
  expect(app.route().name).toBe("NotificationPreferencesScreen");
});

it.each([
  { page: "another page", link: "native://notificationSettings", isAsked: false },
  { page: "the receipt", isAsked: true },
])("asks over $page how the app is liked: $isAsked", async ({ link, isAsked }) => {
  const app = await openPayment();
  await storage.set("SUCCESSFUL_LOGINS_NUMBER", 3);
  // Registered as soon as the value is stored, so it is removed also when the test fails, and
  // later tests don't start with it.
  onTestFinished(() => storage.remove("SUCCESSFUL_LOGINS_NUMBER"));
  await expect.element(knobOf(app)).toBeVisible();
  const letThrough = holdRequests(oneClickPayment);
  await swipe(app);
  if (link) await app.openLink(link);
  // Timers are taken over only once the page has settled, and before the answer that may start the
  // wait for the question.
  takeOverTimers();
  letThrough();
  // The stored figures disappear when the payment is finished. Running a second from that point
  // makes a count of zero mean that the question isn't coming, not that it is still to come.
  await expect.poll(() => getAppSelector(billAndPaymentOneClickPaymentDataSelector)).toBeUndefined();
  await hurry(TimeInMs.SECOND);
  expect(app.getByText("Thanks for using myQuarvel").elements()).toHaveLength(isAsked ? 1 : 0);
});

it("remembers an unconfirmed payment when its page is opened again, until the customer means another", async () => {
  const app = await openPayment("jane", { faults: [{ route: PAY, status: 504, times: 1 }] });
  await swipe(app);
  await see(app, "Your payment may have gone through");
  await press(app, "Cancel");
  await expect.element(app.getByText("Your payment may have gone through")).not.toBeInTheDocument();

  await openOneClickPayment(ACCOUNTS.jane);
  await see(app, /confirmation for \$184.37/);
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  // The knob returns only through this press, by which the customer says that a further payment is
  // meant. The 504 is used up by then, so this one is confirmed.
  await press(app, "Make another payment");
  await swipe(app);
  await see(app, "Thanks for your payment");
});

it("lets a session end during a payment, and shows the next customer nothing of it", async () => {
  // The delay lets the session end before the answer arrives, so the unknown outcome comes back
  // when its customer is gone.
  const app = await openPayment("jane", { faults: [{ route: PAY, status: 504, delayMs: 500, times: 1 }] });
  await swipe(app);
  await app.signOut();
  await app.signIn("dana");
  await openOneClickPayment(ACCOUNTS.dana);
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $91.12");
  await swipe(app);
  await see(app, "Thanks for your payment");
});

// A refusal may lie in "error" or at the top level, come with an error status or without one, or
// be told by paymentStatus alone. Unlike an empty or broken answer, each says that nothing was
// paid, so a further swipe does no harm.
it.each([
  { title: "Payment declined", fault: { body: { error: { errorId: "MSPMT_E300101" } } } },
  {
    title: "Too many payments for now",
    fault: { status: 400, body: { error: { errorId: "MSPMT_E400204" } } },
  },
  { title: "Payment declined", fault: { status: 400, body: { errorId: "MSPMT_E300101" } } },
  {
    title: "Your payment didn't go through",
    fault: { body: { paymentStatus: "FAILED", responseCode: "1" } },
  },
  {
    title: "Ask them to do it.",
    fault: {
      status: 403,
      body: { errorTitle: "Only the owner can pay", errorMessage: "Ask them to do it." },
    },
  },
  {
    title: "Your payment didn't go through",
    fault: { body: { paymentStatus: "UNSUCCESSFUL", billingInfoAmountPaid: { amountDue: "184.37" } } },
  },
])("a refusal says $title, offers another swipe, and then the web", async ({ title, fault }) => {
  const app = await openPayment("jane", { faults: [{ route: PAY, ...fault }] });
  await swipe(app);
  await see(app, title);
  await press(app, "Try again");
  // "Try again" only brings the knob back. The journal still holds one payment, and a second needs
  // a second swipe.
  expect(await payments(app)).toHaveLength(1);

  // The fault has no limit, so this swipe is refused too, and the second refusal is what offers
  // the web.
  await swipe(app);
  await press(app, "Pay on the web");
  await expect.poll(() => app.links().at(-1)?.url).toContain("billandpay");
  await expect.poll(() => document.body.textContent).not.toContain("Swipe to");
  await expect.poll(() => app.route().name).not.toBe("Start");
});

it("leaves no old figures behind, also when a card was put on file meanwhile", async () => {
  const app = await openPayment();
  const stored = () => getAppSelector(billAndPaymentOneClickPaymentDataSelector);
  // The stored figures are replaced by a copy with one more key, so clearing them can't rest on
  // their still being the object that the page loaded.
  billAndPaymentDispatch(setOneClickPaymentData({ ...stored(), securityCardOnFileData: {} }));
  await press(app, "Cancel");
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  await expect.poll(stored).toBeUndefined();
});

it("offers to keep the typed card that has paid on file, though other payments lay beneath and over its receipt", async () => {
  const app = await openPayment();
  await typeAmount(app, "100.00");
  await swipe(app);
  await see(app, "Thanks for your payment");
  // Puts a different kind of payment over the receipt and takes it away again, before the card is
  // typed.
  await openPaymentArrangement(ACCOUNTS.jane, undefined, true);
  await expect.poll(() => app.route().name).toBe("PaymentArrangementDateModal");
  rootNavigation.goBack();

  await press(app, /^Pay with/);
  await press(app, "Add a payment method");
  await press(app, "Credit or debit card");
  const card = { "Card number": "4242424242424242", "Expiry (MM/YY)": "1239", "Security code": "123" };
  for (const [label, value] of Object.entries({ ...card, "Billing ZIP code": "78704" }))
    await app.getByLabelText(label, { exact: true }).fill(value);
  await press(app, "Save");
  // 184.37 less the 100.00 paid above leaves 84.37, which the typed card now pays.
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
  await swipe(app);
  await see(app, "You're all paid up.");
  // Another account's payment is loaded over the second receipt, so the typed card must outlast
  // that for the offer below to work.
  await openOneClickPayment("318820417");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $80.00");
  rootNavigation.goBack();
  await press(app, "Keep this card on file");
  await see(app, "Your card is on file.");
  expect(await app.journal(API_ROUTES.PAYMENTS.addUpdateSecurityCardOnFile)).toMatchObject([
    { body: { paymentMethod: { cardNumber: card["Card number"] } } },
  ]);
});

it("takes the older page's toast away before it covers the foot of the next screen", async () => {
  const app = await openPayment("jane", legacy);
  await swipe(app);
  await see(app, /^Success! You paid/);
  await openOneClickPayment(ACCOUNTS.jane);
  // The toast goes away by itself, so the wait is given up to four seconds.
  await expect.element(app.getByText(/^Success! You paid/), { timeout: 4000 }).not.toBeInTheDocument();
});

it.each(["newest", "legacy"] as const)(
  "opens in %s with a credit and lists that are null",
  async (flagSet) => {
    // null is not the same as missing: a default value in destructuring stands in only for
    // undefined, so these keys take another path than absent ones. The credit of 12.50 must be
    // offered as $0.00, not as a negative amount.
    const service = { accountNumber: ACCOUNTS.jane, serviceName: "Wireless", autoPayDetails: null };
    const nulls = { paymentMethods: null, analytics: null, termsAndConditions: null };
    const body = { service, amountToPay: { amountDue: "-12.50" }, ...nulls };
    const app = await openPayment("jane", { flagSet, faults: [{ route: LOAD, body }] });
    await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $0.00");
  },
);

it("has nothing to swipe where nothing is owed", async () => {
  const app = await openPayment("nell");
  await see(app, "You have nothing to pay right now");
  // The knob is there but disabled, unlike on a page that doesn't yet know what is due, where it
  // is absent.
  await expect.element(knobOf(app)).toBeDisabled();
});

it("says so when a link's payment does not load, and tries again", async () => {
  const app = await openPayment("omar", {
    faults: [{ route: LOAD, status: 404, times: 1 }],
  });
  await press(app, "Try again");
  await see(app, "Your service is suspended");
  await swipe(app);
  await see(app, "You're all paid up.");
});

it("pays the account that was asked for last, though the answer for another one comes later", async () => {
  const app = await renderInApp(null, {
    customer: "jane",
    faults: [{ route: LOAD, delayMs: 1500, times: 1 }],
  });
  // Not awaited yet, so its slow answer comes after that of the second account. Awaiting it before
  // the check matters: otherwise the knob could pass before the late answer had a chance to
  // replace the figures.
  const late = openOneClickPayment(ACCOUNTS.jane);
  await openOneClickPayment("318820417");
  await late;
  await expect.element(app.getByRole("button", { name: "Swipe to pay $80.00" })).toBeVisible();
});

it("says so when a card's payment does not load and its button leads to no page of the site", async () => {
  const app = await renderInApp(null, { customer: "jane", faults: [{ route: LOAD, status: 404 }] });
  // The only action sets an account in focus and names no page, so a failed load has nowhere to
  // lead and must end in an alert.
  const ctaActions = [{ action: "SET_ACCOUNT_IN_FOCUS", params: [{ key: "BAN", value: ACCOUNTS.jane }] }];
  await openOneClickPayment(ACCOUNTS.jane, undefined, undefined, undefined, { ctaActions });
  await expect.element(app.getByRole("alert")).toBeVisible();
});
