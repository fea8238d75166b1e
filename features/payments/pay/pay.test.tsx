import { AnalyticsManager, AnalyticsMORVASK } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { storage } from "@quarvel/core/storage";
import { getAppSelector } from "@quarvel/core/store";
import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import { firstChoice } from "@quarvel/features/payments/methods";
import { pressInFrame } from "@quarvel/features/payments/methods/testing";
import { openOneClickPayment, openPaymentLandingPage } from "@quarvel/features/payments/openers";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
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
  pressBeside,
  renderInApp,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { Platform } from "react-native";
import { expect, it, onTestFinished, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { ACCOUNTS, knobOf, LOAD, openPayment, PAY, payElsewhere, swipe } from "./payBench";
import { makePayment } from "./submit/makePayment";

const { oneClickPayment } = API_ROUTES.PAYMENTS;
const legacy = { flagSet: "legacy" } as const;

const inDays = (count: number) => Tempo.addDays(Tempo.today(), count);
const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).last().click();
const see = (app: Bench, words: string | RegExp) => expect.element(app.getByText(words).last()).toBeVisible();
const payments = async (app: Bench) =>
  (await app.journal(oneClickPayment)).filter(({ method }) => method === "POST").map(({ body }) => body);

async function typeAmount(app: Bench, amount: string) {
  await press(app, "Edit amount");
  await app.getByRole("textbox", { name: "Payment amount" }).fill(amount);
}

async function applyPoints(app: Bench, amount: string) {
  await press(app, /^Reward points/);
  await app.getByRole("textbox", { name: "Amount in points" }).fill(amount);
  // Beside the sheet: nothing that was typed is lost.
  await pressBeside();
  await press(app, "Apply");
  await see(app, `$${amount} applied`);
}

async function chooseTomorrow(app: Bench, outcome = "AutoPay will pause for this bill") {
  await press(app, /^Payment date/);
  if (inDays(1).endsWith("-01")) await press(app, "Next month");
  await press(app, new RegExp(`${Tempo(inDays(1)).format("MMMM D")}\\b`));
  await press(app, "Save");
  await see(app, outcome);
}

/** On a page of the site, over one that lies over the payment page. */
async function payOnSite(app: Bench, amountDue: string, fault?: Parameters<Bench["haveFaults"]>[0]) {
  rootNavigation.navigate("PaymentArrangementFlowStack", {
    accountNumber: ACCOUNTS.jane,
    billDueDate: inDays(1),
    maxDate: inDays(2),
  });
  await expect.poll(() => app.route().name).toBe("PaymentArrangementDateModal");
  await payElsewhere(amountDue);
  if (fault) await app.haveFaults(fault);
  webService.onWebViewClosed({ url: `${appConfig.brenlowBaseUrl}/acctmgmt/billandpay?ban=1` });
  rootNavigation.goBack();
}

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

it("says that it pays today once the bill can't be paid on the chosen day any more", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await payElsewhere("50.00", inDays(1));
  comeBackAfter(20);
  await see(app, "This bill can no longer be paid on a later day.");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $134.37");
});

it("asks what is due when the app comes back from the background", async () => {
  const app = await openPayment();
  await payElsewhere("100.00");
  const letThrough = holdRequests(API_ROUTES.GENERAL.refresh);
  comeBackAfter(20);
  // The old amount can't be swiped while the session is being checked, either.
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  letThrough();
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("lets nobody swipe before it knows what is due after a payment elsewhere", async () => {
  const app = await openPayment();
  await payOnSite(app, "100.00", { route: LOAD, status: 404, times: 1 });
  await see(app, "We couldn't check what is due now");
  expect(knobOf(app).query()).toBeNull();
  await press(app, "Try again");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("sends one payment for two swipes in a tick, and lets nobody leave or change it meanwhile", async () => {
  const app = await openPayment();
  await typeAmount(app, "100.00");
  const letThrough = holdRequests(oneClickPayment);
  await swipe(app, 2);
  rootNavigation.goBack();
  await expect.element(app.getByRole("button", { name: /^Pay with/ })).toBeDisabled();
  await expect.element(app.getByRole("button", { name: "Edit amount" })).toBeDisabled();
  await press(app, "Cancel");
  letThrough();

  await see(app, "Thanks for your payment");
  await see(app, "$84.37");
  expect(await payments(app)).toMatchObject([
    {
      accountList: [{ amount: { amountDue: "100.00" } }],
      paymentDate: "",
      pauseAutopayIndicator: false,
      termsAndConditions: { tncId: "OF-4" },
    },
  ]);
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
  const app = await renderInApp(null, { customer: "jane", flagSet: page.flagSet, faults: UNSETTLED });
  await openOneClickPayment(ACCOUNTS.jane);
  await swipe(app);
  await see(app, page.paid);

  await openOneClickPayment("318820417");
  await chooseTomorrow(app, "Tomorrow");
  await swipe(app);
  await see(app, page.scheduled);
  expect(await payments(app)).toMatchObject([{ paymentDate: "" }, { paymentDate: inDays(1) }]);
});

it("sends one of two payments that are asked for at once, whoever asks", async () => {
  const app = await openPayment();
  const [, data] = await getOneClickPaymentData(ACCOUNTS.jane);
  const order = { account: data!.service!, amountDue: "10.00", method: firstChoice(data?.paymentMethods)! };
  await Promise.all([makePayment(order), makePayment(order)]);
  expect(await payments(app)).toHaveLength(1);
});

it.each([
  { what: "a 503", fault: { status: 503 } },
  { what: "an empty answer", fault: { body: "" } },
  { what: "an answer that says nothing", fault: { body: {} } },
  { what: "broken JSON", fault: { body: '{"paymentStatus": "POS' } },
])("after $what it offers no second payment, only the history", async ({ fault }) => {
  const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockClear();
  const app = await openPayment("jane", { faults: [{ route: PAY, ...fault }] });
  await typeAmount(app, "100.00");
  await swipe(app);

  await see(app, "Your payment may have gone through");
  await expect.element(app.getByRole("img", { name: "$100.00" })).toBeVisible();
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
  await open();
  expect(app.route().name).toBe("makePayment");
  await expect.element(app.getByRole("button", { name: /\$5.00 applied/ })).toBeVisible();

  await see(app, "You're all paid up.");
  await press(app, "Done");
  await expect.poll(() => app.route().name).toBe("Start");
});

it("does not open again with figures that were asked for before the payment", async () => {
  const app = await openPayment();
  await see(app, /available/);
  await app.haveFaults({ route: LOAD, delayMs: 2_500, times: 1 });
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
  onTestFinished(() => storage.remove("SUCCESSFUL_LOGINS_NUMBER"));
  await expect.element(knobOf(app)).toBeVisible();
  const letThrough = holdRequests(oneClickPayment);
  await swipe(app);
  if (link) await app.openLink(link);
  takeOverTimers();
  letThrough();
  await expect.poll(() => getAppSelector(billAndPaymentOneClickPaymentDataSelector)).toBeUndefined();
  await hurry(TimeInMs.SECOND);
  expect(app.getByText("Thanks for using myQuarvel").elements()).toHaveLength(isAsked ? 1 : 0);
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
    await vi.waitFor(() => expect(pages).toHaveBeenCalledTimes(visits));
    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toBe("Start");
  }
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
  await press(app, "Make another payment");
  await swipe(app);
  await see(app, "Thanks for your payment");
});

it("lets a session end during a payment, and shows the next customer nothing of it", async () => {
  const app = await openPayment("jane", { faults: [{ route: PAY, status: 504, delayMs: 500, times: 1 }] });
  await swipe(app);
  await app.signOut();
  await app.signIn("dana");
  await openOneClickPayment(ACCOUNTS.dana);
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $91.12");
  await swipe(app);
  await see(app, "Thanks for your payment");
});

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
    title: "Your payment didn't go through",
    fault: { body: { paymentStatus: "UNSUCCESSFUL", billingInfoAmountPaid: { amountDue: "184.37" } } },
  },
])("a refusal says $title, offers another swipe, and then the web", async ({ title, fault }) => {
  const app = await openPayment("jane", { faults: [{ route: PAY, ...fault }] });
  await swipe(app);
  await see(app, title);
  await press(app, "Try again");
  expect(await payments(app)).toHaveLength(1);

  await swipe(app);
  await press(app, "Pay on the web");
  await expect.poll(() => app.links().at(-1)?.url).toContain("billandpay");
  await expect.poll(() => document.body.textContent).not.toContain("Swipe to");
  await expect.poll(() => app.route().name).not.toBe("Start");
});

it("tells analytics of a refusal with its code, and of the payment that follows with its points", async () => {
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse").mockClear();
  const body = { error: { errorId: "MSPMT_E300101" } };
  const app = await openPayment("jane", { faults: [{ route: PAY, body, times: 1 }] });
  await swipe(app);
  await press(app, "Try again");
  await applyPoints(app, "5.00");
  await swipe(app);
  await see(app, "Thanks for your payment");

  const card = { paymentAmount: "184.37", paymentScheduledFlag: "0", usedStoredProfileFlag: "1" };
  const points = { paymentAmount: "5", paymentMethod: "Rewards_Points" };
  expect(responses.mock.calls.map(([event]) => event?.optionalData)).toMatchObject([
    { statusCode: "MSPMT_E300101", successFlag: 0, paymentDetails: [card] },
    { statusCode: "0", successFlag: 1, paymentDetails: [card, points], paymentAmountTypePaid: "Total Due" },
  ]);
});

it("pays with points today, and drops them when the amount no longer covers them", async () => {
  const app = await openPayment();
  await applyPoints(app, "25.00");
  await see(app, "Remove your reward points to pay on a later day.");
  await typeAmount(app, "20.00");
  await see(app, /available/);
  await applyPoints(app, "5.00");
  await swipe(app);

  await see(app, "-$5.00");
  await see(app, "$164.37");
  expect(await payments(app)).toMatchObject([{ rewards: { amount: "5" } }]);
});

it("keeps the points while an amount that covers them is typed digit by digit, and gives them back", async () => {
  const app = await openPayment();
  await applyPoints(app, "5.00");
  await press(app, "Edit amount");
  await userEvent.keyboard("10000{Enter}");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $100.00");
  await press(app, /\$5.00 applied/);
  await press(app, "Remove points");
  await see(app, "$25.00 available");
});

it("offers the points of a card that was chosen for a later day, once the day is today again", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Everyday card/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await typeAmount(app, "9.00");
  await userEvent.keyboard("{Enter}");
  await see(app, /available/);
});

it("begins anew when it is opened over itself: one card's points never stand beside another method", async () => {
  const app = await openPayment();
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(app.getByRole("button", { name: /^Pay with.*Everyday card/ })).toBeVisible();
});

it.each([
  {
    way: "a choice of method",
    link: "BANKACCOUNT",
    leave: (app: Bench) => app.getByRole("radio", { name: /Household checking/ }).click(),
  },
  { way: "Cancel among the methods", link: "Cancel", leave: (app: Bench) => press(app, "Cancel") },
  {
    way: "a click-to-pay card in the sheet",
    flagSet: "new" as const,
    link: "Click to Pay",
    async leave(app: Bench) {
      await app.getByRole("radio", { name: /Click to Pay/ }).click();
      await pressInFrame("Click to Pay", /Visa/);
    },
  },
])("reports $way once, and then the payment page anew", async ({ flagSet, link, leave }) => {
  const app = await openPayment("jane", { flagSet });
  const reports: unknown[] = [];
  const spies = [
    vi.spyOn(AnalyticsMORVASK, "sendPageLoad"),
    vi.spyOn(AnalyticsMORVASK, "sendLinkClick"),
    vi.spyOn(AnalyticsMORVASK, "sendBackClick"),
  ].map((spy) =>
    spy.mockImplementation(({ evtDetails }) => {
      reports.push(evtDetails.linkName ?? evtDetails["page.location.url"]);
    }),
  );
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
  await press(app, /^Pay with/);
  await expect.poll(() => reports.at(-1)).toMatch(/selectmethod$/);
  reports.length = 0;
  // Unlike in browsers, a closed page is still there while it slides away.
  const os = vi.spyOn(Platform, "OS", "get").mockReturnValue("ios");
  onTestFinished(() => os.mockRestore());
  await leave(app);
  await expect.poll(() => reports).toEqual([link, expect.stringMatching(/makepayment$/)]);
  expect(AnalyticsManager.getLatestRouteLocation()).toMatch(/makepayment$/);
});

it("leaves a card's points behind with the card", async () => {
  const app = await openPayment();
  await applyPoints(app, "5.00");
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  await swipe(app);
  await see(app, "Thanks for your payment");
  expect((await payments(app))[0]).not.toHaveProperty("rewards");
});

it("schedules a payment in the place of the automatic one", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await swipe(app);
  await see(app, "Your payment is scheduled");
  expect(await payments(app)).toMatchObject([
    { paymentDate: inDays(1), pauseAutopayIndicator: true, autopayDate: inDays(13) },
  ]);
});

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
  await see(app, `${scheduled} covers a part of it. The rest is due ${Tempo(inDays(12)).format("MMM D")}.`);

  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $34.37");
  await swipe(app);
  await see(app, `${scheduled} covers the rest.`);
  await openOneClickPayment(ACCOUNTS.jane);
  await see(app, "You have nothing to pay right now");
});

it.each([
  { customer: "jane", rest: /^AutoPay pays the rest on/ },
  { customer: "omar", rest: "Pay the other $60.12 to keep your service, or to get it back." },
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
  const rest = `It won't pay the other $134.37, due ${Tempo(inDays(12)).format("MMM D")}.`;
  await expect.element(app.getByText(rest, { exact: false })).toBeVisible();
});

it("refuses a method that cannot pay on the chosen day, and keeps the day", async () => {
  const app = await openPayment();
  await press(app, /^Payment date/);
  await press(app, "Need more time to pay?");
  // The sheet keeps the keyboard until it has gone.
  await expect.element(app.getByText("Need more time to pay?")).not.toBeInTheDocument();
  await app.getByRole("textbox").fill(Tempo(inDays(22)).format("MMDDYYYY"));
  await press(app, "Continue");
  await press(app, "Confirm date");
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Household checking/ }).click();
  await see(app, "This method can’t pay on that day");
  await press(app, "Cancel");
  await swipe(app);
  await expect.poll(() => payments(app)).toMatchObject([{ paymentDate: inDays(22) }]);
});

it("says on the older page why the chosen day is today again", async () => {
  const app = await openPayment("jane", legacy);
  await chooseTomorrow(app);
  await press(app, "Edit amount");
  await app.getByRole("radio", { name: /Other amount/ }).click();
  await app.getByRole("textbox").fill("200.00");
  await press(app, "Save");
  await see(app, `You'll pay today, not ${Tempo(inDays(1)).format("MMM D")}`);
  await see(app, "To pay on a later day, enter $184.37 or less.");
});

it("has a click-to-pay card chosen again for another amount", async () => {
  const app = await openPayment();
  await press(app, /^Pay with/);
  await app.getByRole("radio", { name: /Click to Pay/ }).click();
  await pressInFrame("Click to Pay", /Visa/);
  await expect.element(app.getByRole("button", { name: /^Pay with.*Click to Pay/ })).toBeVisible();
  await typeAmount(app, "100.00");
  await see(app, /^Choose a payment method again/);
  await expect.element(knobOf(app)).toBeDisabled();
});

it("pays now, and says so, when the chosen day has begun before the swipe", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  onTestFinished(() => void vi.useRealTimers());
  vi.useFakeTimers({ toFake: ["Date"], now: Tempo(inDays(1)).toDate(), shouldAdvanceTime: true });
  await swipe(app);
  await see(app, "Thanks for your payment");
  await see(app, "You're all paid up.");
});

it("counts a payment once that was booked at once, because the phone's clock is a day behind", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  await app.moveClock(TimeInMs.DAY);
  await swipe(app);
  await see(app, "Thanks for your payment");
  await see(app, "You're all paid up.");
});

it("leaves no old figures behind, also when a card was put on file meanwhile", async () => {
  const app = await openPayment();
  const stored = () => getAppSelector(billAndPaymentOneClickPaymentDataSelector);
  billAndPaymentDispatch(setOneClickPaymentData({ ...stored(), securityCardOnFileData: {} }));
  await press(app, "Cancel");
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  await expect.poll(stored).toBeUndefined();
});

it("sends no day that it does not show, and keeps none for the next payment", async () => {
  const app = await openPayment();
  await chooseTomorrow(app);
  rootNavigation.goBack();
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(app.getByRole("button", { name: "Payment date Today" })).toBeVisible();

  await chooseTomorrow(app);
  await typeAmount(app, "9.00");
  await see(app, /^You'll pay today, not/);
  await see(app, "To pay on a later day, enter $10.00 or more.");
  await swipe(app);
  await see(app, "Thanks for your payment");
  expect(await payments(app)).toMatchObject([{ paymentDate: "", pauseAutopayIndicator: false }]);
});

it.each([
  { flagSet: "newest", asks: true },
  { flagSet: "legacy", asks: false },
] as const)(
  "arranges a late payment in $flagSet, after a day that is too late",
  async ({ flagSet, asks }) => {
    const app = await openPayment("dana", { flagSet });
    await press(app, /^Payment date/);
    await app.getByRole("textbox").fill(Tempo(inDays(15)).format("MMDDYYYY"));
    await press(app, "Continue");
    await see(app, "That date is too late");
    await press(app, "Use this date");
    await see(app, "That date works");
    if (asks) {
      rootNavigation.goBack();
      await press(app, "Stay");
    }
    await press(app, "Confirm date");
    await see(app, /A late fee may apply/);
    await swipe(app);

    await see(app, new RegExp(`is scheduled for ${Tempo(inDays(14)).format("MMM DD")}`));
    expect(app.route().name).toBe("Start");
    expect(await payments(app)).toMatchObject([{ paymentDate: inDays(14) }]);
  },
);

it("pays on the older page by its sheets and wizard, and its toast leads to the details", async () => {
  const app = await openPayment("jane", legacy);
  await press(app, "Edit amount");
  await app.getByRole("radio", { name: /Other amount/ }).click();
  await app.getByRole("textbox").fill("900.00");
  await expect.element(app.getByRole("button", { name: "Save" })).toBeDisabled();
  await app.getByRole("textbox").fill("50.00");
  await see(app, "$134.37 will be left to pay");
  await press(app, "Save");
  await applyPoints(app, "5.00");
  await swipe(app);

  await see(app, "Success! You paid $50.00");
  await app.getByText("Details", { exact: true }).click();
  await see(app, "Confirmation number");
  await see(app, "Everyday card");
});

it("takes the older page's toast away before it covers the foot of the next screen", async () => {
  const app = await openPayment("jane", legacy);
  await swipe(app);
  await see(app, /^Success! You paid/);
  await openOneClickPayment(ACCOUNTS.jane);
  await expect.element(app.getByText(/^Success! You paid/), { timeout: 4000 }).not.toBeInTheDocument();
});

it.each(["newest", "legacy"] as const)(
  "opens in %s with a credit and lists that are null",
  async (flagSet) => {
    const service = { accountNumber: ACCOUNTS.jane, serviceName: "Wireless", autoPayDetails: null };
    const nulls = { paymentMethods: null, analytics: null, termsAndConditions: null };
    const body = { service, amountToPay: { amountDue: "-12.50" }, ...nulls };
    const app = await openPayment("jane", { flagSet, faults: [{ route: LOAD, body }] });
    await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $0.00");
  },
);

it("takes a fixed-wireless account through its own add flow, and says that a typed card was declined", async () => {
  const app = await openPayment("wes");
  await see(app, "310 Mesa Drive");
  await press(app, /^Pay with/);
  await press(app, /Add a payment method/);
  await press(app, /Credit or debit card/);
  const card = {
    "Card number": "4000000000000002",
    "Expiry (MM/YY)": "1239",
    "Security code": "123",
    "Billing ZIP code": "78704",
  };
  for (const [name, value] of Object.entries(card)) await app.getByRole("textbox", { name }).fill(value);
  await press(app, "Save");
  await expect.poll(() => app.route().name).toBe("makePayment");
  expect((await app.journal(API_ROUTES.PAYMENTS.addPaymentMethod)).at(-1)?.body).toMatchObject({
    flowType: 1,
  });

  await swipe(app);
  await see(app, "Payment declined");
  await see(app, /0002/);
});

it("has nothing to swipe where nothing is owed", async () => {
  const app = await openPayment("nell");
  await see(app, "You have nothing to pay right now");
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
  const late = openOneClickPayment(ACCOUNTS.jane);
  await openOneClickPayment("318820417");
  await late;
  await expect.element(app.getByRole("button", { name: "Swipe to pay $80.00" })).toBeVisible();
});

it("says so when a card's payment does not load and its button leads to no page of the site", async () => {
  const app = await renderInApp(null, { customer: "jane", faults: [{ route: LOAD, status: 404 }] });
  const ctaActions = [{ action: "SET_ACCOUNT_IN_FOCUS", params: [{ key: "BAN", value: ACCOUNTS.jane }] }];
  await openOneClickPayment(ACCOUNTS.jane, undefined, undefined, undefined, { ctaActions });
  await expect.element(app.getByRole("alert")).toBeVisible();
});
