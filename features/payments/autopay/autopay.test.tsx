/*
 * Runs the AutoPay pages in the rendered app and checks both what the customer sees and what is
 * sent. Tests open the page through the openers, shape the answers with faults, and read the
 * journal of requests to count saves. The same route serves GET for the data and POST for a
 * change, so a fault names the method it is meant for. Several tests wait for something visible or
 * for quiet before they check that something is absent, since a page that has not rendered yet
 * would pass such a check.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { navigateToAutoPay, openManageAutopay } from "@quarvel/features/payments/openers";
import { getManageAutoPayData, setAutoPayValue } from "@quarvel/features/payments/service";
import { beginPayment } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  holdRequests,
  hurryUntil,
  renderInApp,
  type Situation,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { afterEach, expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";
import { arrangePayment, ENROLLED, NOT_ENROLLED } from "./autopayBench";

const PATH = API_ROUTES.PAYMENTS.manageAutoPayData;

/**
 * Goes through the opener instead of navigating to the screen, so the request for data and the
 * choice between the app's page and the web site are part of the test.
 */
async function open(accountNumber: string, situation?: Situation) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManageAutopay({ accountNumber, defaultAutopayUrl: "/acctmgmt/billing/mybillingcenter" });
  return app;
}

const WITHOUT_TERMS = [{ route: `GET ${PATH}`, without: ["termsAndConditions"] }];

/**
 * exact keeps the name "Turn off" from also finding "Turn off AutoPay"; both are buttons of the
 * same page.
 */
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name, exact: true });
/**
 * Lists the bodies of the POSTs in the journal, so its length is the number of changes that were
 * sent, whether they succeeded or not.
 */
const saves = async (app: Bench) =>
  (await app.journal(PATH)).filter(({ method }) => method === "POST").map(({ body }) => body);

/**
 * The clicks go to one element with no wait between them, so two of them act like a double swipe
 * that comes before the page can respond.
 */
async function swipe(app: Bench, times = 1) {
  const knob = await button(app, /^Swipe/).findElement();
  for (let time = 0; time < times; time++) knob.dispatchEvent(new MouseEvent("click", { bubbles: true }));
}

async function chooseChecking(app: Bench) {
  await button(app, /^Pay with/).click();
  await app.getByRole("radio", { name: /Household checking/ }).click();
}

/**
 * Saves through the service and not through the page, which leaves the page to find out for
 * itself. The result is a pair with the error first, so undefined means that it was accepted. The
 * id ending in -2 is that of Household checking.
 */
async function chooseCheckingElsewhere(accountNumber: string) {
  const terms = { tncId: "AP-4", customerAgreement: "Y" };
  const checking = { profile: { paymentMethodId: `${accountNumber}-2` } as PaymentProfile };
  expect(await setAutoPayValue(accountNumber, true, terms, checking)).toMatchObject([undefined, {}]);
}

/**
 * Reports a payment as made outside the AutoPay page. The tests use it to have an open page ask
 * for its data again.
 */
const payInChat = () => beginPayment({ id: "of a chat", accountNumber: ENROLLED, amount: "1.00" })("made");

// Runs after failed tests too, so a faked clock cannot leak into the next one.
afterEach(() => void vi.useRealTimers());

it("tells screen readers which method is which, and that one has expired", async () => {
  const app = await open(NOT_ENROLLED);
  await button(app, /^Pay with/).click();
  const method = (name: RegExp) => app.getByRole("radio", { name });
  await expect.element(method(/^Household checking .*7730$/)).toBeVisible();
  await expect.element(method(/^Travel card .*1186 This card has expired$/)).toBeVisible();
});

it("stays with its account when the answer for one asked for before comes late", async () => {
  const app = await renderInApp(null, {
    customer: "jane",
    faults: [{ route: `GET *${PATH}*`, delayMs: 1500, times: 1 }],
  });
  // Left without an await, so that the second opening overtakes it. The fault has times: 1 and
  // delays just this first request, by 1.5 seconds; awaiting it later makes sure that its answer
  // has come before the check.
  const late = openManageAutopay({ accountNumber: ENROLLED });
  await openManageAutopay({ accountNumber: NOT_ENROLLED });
  await late;
  await expect.element(app.getByText(new RegExp(NOT_ENROLLED))).toBeVisible();
});

it("saves no choice before the swipe, then enrols once and offers the open bill until it is paid", async () => {
  const app = await open(NOT_ENROLLED);
  await expect.element(app.getByText("Save $10 a month with AutoPay")).toBeVisible();
  await chooseChecking(app);
  await expect.element(button(app, /^Pay with.*Household checking/)).toBeVisible();
  // Two swipes, yet the list below must match a single body: toMatchObject compares the length of
  // arrays as well.
  await swipe(app, 2);

  await expect.element(app.getByText("We'll pay your bills with Household checking.")).toBeVisible();
  expect(await saves(app)).toMatchObject([
    {
      accountNumber: NOT_ENROLLED,
      toggle: true,
      termsAndConditions: { tncId: "AP-4" },
      paymentMethod: { profile: { paymentMethodId: `${NOT_ENROLLED}-2` } },
    },
  ]);
  await expect.element(app.getByText("AutoPay pays this bill. Rather pay now?")).toBeVisible();
  await button(app, /^Pay \$80\.00/).click();
  await expect.poll(() => app.route().name).toBe("makePayment");
  // The method just enrolled has come along to the payment page, without being chosen again there.
  await expect.element(button(app, /^Pay with.*Household checking/)).toBeVisible();

  await swipe(app);
  await button(app, "Done").click();
  await expect.element(app.getByText("You're all set")).toBeVisible();
  // The bill is paid now, so the page underneath must have dropped its offer to pay it.
  await expect.element(button(app, /^Pay \$/)).not.toBeInTheDocument();
});

it.each(["newest", "legacy"] as const)(
  "says before the swipe in %s that an arranged payment comes on top, until it is canceled",
  async (flagSet) => {
    const app = await renderInApp(null, { customer: "jane", flagSet });
    await arrangePayment(9);
    await openManageAutopay({ accountNumber: NOT_ENROLLED });
    // The look with the switch renders its swipe just while the switch is on, so it has to be
    // turned on first.
    if (flagSet === "legacy") await app.getByRole("switch").click();
    await expect.element(button(app, /^Swipe/)).toBeVisible();
    await expect
      .element(app.getByText(/^AutoPay pays it on its due date. Your payment of \$80.00/))
      .toBeVisible();

    await app.getByText("Cancel that payment").click();
    // The site runs in a frame inside the app, so its buttons are reached through a frame locator
    // and not through app.
    const site = page.frameLocator(page.getByTitle("Web page"));
    await site.getByRole("button", { name: /^Cancel payment/ }).click();
    await expect.element(site.getByText(/^Your payment is canceled/)).toBeVisible();
    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toBe("manageAutoPay");
    await expect.element(app.getByText("Cancel that payment")).not.toBeInTheDocument();
  },
);

it.each([
  { when: "after the due day", daysAfterDue: 9, isTold: true },
  { when: "on the due day", daysAfterDue: 0, isTold: false },
])("knows from the account's record of a payment $when", async ({ daysAfterDue, isTold }) => {
  // With scheduledPayment taken out of the answers, the serviceInfo handed to the opener is the
  // one source left for the payment.
  const faults = [{ route: `GET ${PATH}`, without: ["scheduledPayment"] }];
  const app = await renderInApp(null, { customer: "jane", faults });
  const serviceInfo = await arrangePayment(daysAfterDue);
  await openManageAutopay({ accountNumber: NOT_ENROLLED, serviceInfo });
  // Waits for the page first; counting at once could find no warning simply because nothing is
  // there yet.
  await expect.element(button(app, /^Swipe/)).toBeVisible();
  expect(app.getByText("This bill could be paid twice").elements()).toHaveLength(isTold ? 1 : 0);
});

it("goes on warning of a payment that answers never name when the customer has been at the site", async () => {
  const faults = [{ route: `GET ${PATH}`, without: ["scheduledPayment", "currentBill"] }];
  const app = await renderInApp(null, { customer: "jane", faults });
  await openManageAutopay({ accountNumber: NOT_ENROLLED, serviceInfo: await arrangePayment(9) });
  await app.getByText("Cancel that payment").click();
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  rootNavigation.goBack();
  // One request came from opening the page and the second from returning to it. The warning is
  // checked after both, when the answer without the payment has had its chance to remove it.
  await expect.poll(async () => (await app.journal(PATH)).length).toBe(2);
  await untilQuiet();
  await expect.element(app.getByText("This bill could be paid twice")).toBeVisible();
});

it.each(["newest", "legacy"] as const)(
  "leaves turning AutoPay on in %s to the site until its terms come",
  async (flagSet) => {
    const app = await open(NOT_ENROLLED, { flagSet, faults: WITHOUT_TERMS });
    if (flagSet === "legacy") await app.getByRole("switch").click();
    await expect.element(app.getByText(/couldn't load the AutoPay terms/)).toBeVisible();
    expect(button(app, /^Swipe/).elements()).toEqual([]);

    // Called with no arguments, haveFaults clears the faults, so the next answer brings the terms
    // again. Coming back from the site is what makes the page ask.
    await app.haveFaults();
    await app.getByText("Go to our site").click();
    await expect.poll(() => app.route().name).toBe("InAppBrowser");
    rootNavigation.goBack();
    await expect.element(button(app, /^Swipe/)).toBeVisible();
    await expect.element(app.getByText(/^By swiping, you agree/)).toBeVisible();
  },
);

it.each(["newest", "legacy"] as const)(
  "shows in %s the method that was chosen at the site, and offers no change that nobody asked for",
  async (flagSet) => {
    const app = await open(NOT_ENROLLED, { flagSet, faults: WITHOUT_TERMS });
    if (flagSet === "legacy") await app.getByRole("switch").click();
    await app.getByText("Go to our site").click();
    await expect.poll(() => app.route().name).toBe("InAppBrowser");
    await chooseCheckingElsewhere(NOT_ENROLLED);
    rootNavigation.goBack();
    await expect.element(button(app, /^Pay with.*Household checking/)).toBeVisible();
    // The account is enrolled by now and the method on show is the saved one. The one look has
    // nothing to save and disables Save; the other needs no swipe. Were the old method taken for a
    // pending choice, both would offer to put it back.
    if (flagSet === "legacy") await expect.element(button(app, "Save")).toBeDisabled();
    else expect(button(app, /^Swipe/).elements()).toEqual([]);
  },
);

it("follows a method that was changed elsewhere", async () => {
  const app = await open(ENROLLED);
  // The page has to be up with the old method before the change elsewhere, or it would simply load
  // the new one.
  await expect.element(button(app, /^Pay with/)).toBeVisible();
  await chooseCheckingElsewhere(ENROLLED);
  payInChat();
  await expect.element(button(app, /^Pay with.*Household checking/)).toBeVisible();
  expect(button(app, /^Swipe/).elements()).toEqual([]);
});

it("changes the method of an AutoPay that is on also without its terms", async () => {
  const app = await open(ENROLLED, { faults: WITHOUT_TERMS });
  await expect.element(button(app, "Turn off AutoPay")).toBeVisible();
  expect(app.getByText(/you agree/).elements()).toEqual([]);
  await chooseChecking(app);
  await expect.element(app.getByText("Your payment method has been updated.")).toBeVisible();
});

it("names the service in Spanish, and asks again by the name that the link asked with", async () => {
  // Set before the app renders, so that its first texts are already Spanish; the spy is undone
  // even if the test fails.
  const languages = vi.spyOn(navigator, "languages", "get").mockReturnValue(["es-US"]);
  onTestFinished(() => languages.mockRestore());
  const app = await renderInApp(null, { customer: "jane" });
  await openManageAutopay({ accountNumber: ENROLLED, serviceName: "Wireless" });
  await expect.element(app.getByText(/^Móvil/)).toBeVisible();
  payInChat();
  // The page shows the translated name, but both requests must carry "Wireless". Sending back the
  // name on display would break the second one.
  await expect
    .poll(async () => (await app.journal(PATH)).map(({ query }) => query.serviceName))
    .toEqual(["Wireless", "Wireless"]);
});

it("offers no credit for payment once autopay is on", async () => {
  const faults = [{ route: `GET ${PATH}`, without: ["currentBill"] }];
  const app = await renderInApp(null, { customer: "jane", faults });
  // A credit of $12.50. The answers lack currentBill, so the page can know this amount from
  // serviceInfo alone.
  const amount = { amountDue: "12.50", paymentType: "CR" };
  await openManageAutopay({ accountNumber: NOT_ENROLLED, serviceInfo: { amount } });
  await swipe(app);
  await expect.element(app.getByText(/^We'll pay your bills/)).toBeVisible();
  expect(app.getByText("Pay $12.50").query()).toBeNull();
});

it("still knows that autopay is on after a payment, by an answer that tells only its state", async () => {
  const faults = [{ route: `GET ${PATH}`, without: ["enrolled", "autoPayMethodId"] }];
  const app = await renderInApp(null, { customer: "jane", faults });
  const serviceInfo = { autoPayDetails: { enrolled: true } };
  await openManageAutopay({ accountNumber: ENROLLED, serviceInfo });
  await expect.element(app.getByText("Next payment")).toBeVisible();
  // This answer has a status but neither an enrolled field nor a method id. The status must not be
  // read as AutoPay being off.
  const autoPayDetails = { autoPayStatus: "NotScheduled_NoActionRequired_NoBalanceDue" };
  await app.haveFaults({ route: `GET ${PATH}`, body: { accountNumber: ENROLLED, autoPayDetails } });
  payInChat();
  // The vanished line proves that the new answer has arrived; the heading after it is then checked
  // against that answer and not the first one.
  await expect.element(app.getByText("Next payment")).not.toBeInTheDocument();
  await expect.element(app.getByRole("heading", { name: "Manage AutoPay" })).toBeVisible();
});

it("keeps a change that was saved while an older answer was on its way", async () => {
  const app = await open(ENROLLED);
  await expect.element(button(app, "Turn off AutoPay")).toBeVisible();
  // A fixed answer that names the old method, the one with the id ending in -1, as a lookup from
  // before the change would.
  await app.haveFaults({ route: `GET ${PATH}`, body: { autoPayMethodId: `${ENROLLED}-1` } });
  // Order matters here: the hold is placed, payInChat sends the lookup that gets held, and the new
  // method is saved meanwhile. Only then is the old answer let through, so it arrives last and
  // must not undo what was saved.
  const letThrough = holdRequests(PATH, 1);
  payInChat();
  await chooseChecking(app);
  await expect.element(app.getByText("Your payment method has been updated.")).toBeVisible();
  letThrough();
  await untilQuiet();
  expect(app.getByText(/^AutoPay still uses/).query()).toBeNull();
});

// Four ways in which a change can fail. An error with a message of its own shows that message; the
// others fall back to the app's wording. After each of them the page must stay usable, which the
// second swipe proves.
it.each([
  {
    how: "a refusal in a 200",
    fault: { body: { error: { errorId: "E1", errorTitle: "Declined", errorMessage: "Call your bank." } } },
    says: "Call your bank.",
  },
  {
    how: "an answer that says otherwise",
    fault: { body: { autoPayDetails: { enrolled: false } } },
    says: "We couldn't change AutoPay",
  },
  { how: "broken JSON", fault: { body: '{"auto' }, says: "We couldn't change AutoPay" },
  { how: "a 503", fault: { status: 503 }, says: "Nothing has changed. Please try again." },
])("stays after $how, ready for another swipe", async ({ fault, says }) => {
  const app = await open(NOT_ENROLLED, { faults: [{ route: `POST ${PATH}`, ...fault }] });
  await swipe(app);
  await expect.element(app.getByText(says)).toBeVisible();
  expect(app.route().name).toBe("manageAutoPay");

  await app.haveFaults();
  await swipe(app);
  await expect.element(app.getByText("You're all set")).toBeVisible();
});

it("goes on warning of an arranged payment after a refusal", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await arrangePayment(9);
  await openManageAutopay({ accountNumber: NOT_ENROLLED });
  const warning = app.getByText("This bill could be paid twice");
  await expect.element(warning).toBeVisible();
  // The change is refused and the lookup fails as well, so no new data comes. The warning has to
  // live on from what the page knew before.
  await app.haveFaults({ route: `POST ${PATH}`, status: 409 }, { route: `GET ${PATH}`, status: 404 });
  await swipe(app);
  await expect.element(app.getByText("We couldn't change AutoPay")).toBeVisible();
  await untilQuiet();
  expect(warning.query()).not.toBeNull();
});

it("stays until the time-out, and then has the cards ask whether the change was made", async () => {
  const app = await open(NOT_ENROLLED, { faults: [{ route: `POST ${PATH}`, delayMs: 60_000 }] });
  const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh");
  await expect.element(button(app, /^Swipe/)).toBeVisible();
  // Just setTimeout and clearTimeout are faked, and shouldAdvanceTime keeps them moving with real
  // time, so the page goes on working between the jumps. It is done after the page is up, which
  // leaves loading on the real clock.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await swipe(app);
  // Cancel is pressed while the change is on its way and must not leave the page; the route is
  // checked once the failure shows.
  await button(app, "Cancel").click();
  vi.advanceTimersByTime(30_000);

  await hurryUntil(() => app.getByText("We couldn't change AutoPay").query());
  expect(app.route().name).toBe("manageAutoPay");
  expect(refresh).toHaveBeenCalledWith(UpdateTriggers.AUTOPAY_OCCURRED);
});

it.each([
  {
    when: "lists another",
    paymentMethods: [{ paymentMethodId: "2", methodName: "Spare", methodType: "CARD" }],
  },
  { when: "lists none", paymentMethods: null },
])(
  "names no method when the answer does not list the one that pays and $when",
  async ({ paymentMethods }) => {
    // The paying method has the id "1", while the rows above list just a "2" or nothing. Taking
    // the first listed method instead would name Spare, which does not pay.
    const enrolment = {
      hasSystemAndDivisionId: true,
      autoPayDetails: { enrolled: true },
      autoPayMethodId: "1",
    };
    const body = { accountNumber: ENROLLED, ...enrolment, paymentMethods };
    const app = await open(ENROLLED, { faults: [{ route: `GET ${PATH}`, body }] });
    await expect.element(button(app, "Turn off AutoPay")).toBeVisible();
    expect(app.getByText(/Spare/).query()).toBeNull();
  },
);

it("lets the method of an autopay that has ended pay again", async () => {
  const paymentMethods = [{ paymentMethodId: "1", methodName: "Spare", methodType: "CARD" }];
  // enrolled is false although the id of the former method is still there. That method is
  // preselected, and the swipe must send it; treating it as unchanged would send nothing.
  const ended = { hasSystemAndDivisionId: true, autoPayDetails: { enrolled: false }, autoPayMethodId: "1" };
  const terms = { paymentEventType: "AP", tncId: "AP-4", customerAgreement: "Y", content: "<p>Terms</p>" };
  const app = await open(ENROLLED, {
    faults: [{ route: `GET ${PATH}`, body: { ...ended, paymentMethods, termsAndConditions: [terms] } }],
  });
  await expect.element(button(app, /^Pay with.*Spare/)).toBeVisible();
  await swipe(app);
  await expect.poll(() => saves(app)).toHaveLength(1);
});

it("holds on to what was saved while billing still answers as before it", async () => {
  const app = await open(NOT_ENROLLED);
  // For 600 seconds billing answers as if the swipe had not happened, which outlasts the test.
  // What the page shows about the enrolment must therefore come from what the app itself has
  // saved.
  await app.control("lag", { seconds: 600 });
  await swipe(app);
  await expect.element(app.getByText("Your current bill")).toBeVisible();
  await untilQuiet();
  expect(app.getByText("AutoPay doesn't cover this bill").query()).toBeNull();

  await button(app, /^Pay \$80\.00/).click();
  await button(app, /^Payment date/).click();
  const tomorrow = Tempo(Tempo.addDays(Tempo.today(), 1));
  // The calendar opens on the current month. On 31 January tomorrow is 1 February, which is out of
  // view until the next month is shown.
  if (tomorrow.format("D") === "1") await button(app, "Next month").click();
  // The word boundary keeps "March 1" from also matching "March 12".
  await app.getByRole("button", { name: new RegExp(`${tomorrow.format("MMMM D")}\\b`) }).click();
  await button(app, "Save").click();
  await expect.element(app.getByText("AutoPay may pay this bill, too")).toBeVisible();

  // Opening the page anew asks billing again, and that old answer must not win over the saved
  // enrolment either.
  await openManageAutopay({ accountNumber: NOT_ENROLLED });
  await expect.element(button(app, "Turn off AutoPay")).toBeVisible();
});

it("believes billing that AutoPay is off already once it refuses to turn it off", async () => {
  const app = await open(NOT_ENROLLED);
  await app.control("lag", { seconds: 600 });
  await swipe(app);
  await expect.element(app.getByText("You're all set")).toBeVisible();
  await app.haveFaults({ route: `POST ${PATH}`, status: 409 });
  // One full attempt that gets refused with 409. It ends when things are quiet, so a lookup that
  // follows the refusal is done before the page is checked.
  const turnOff = async () => {
    await openManageAutopay({ accountNumber: NOT_ENROLLED });
    await button(app, "Turn off AutoPay").click();
    await button(app, "Turn off").click();
    await expect.element(app.getByText("We couldn't change AutoPay")).toBeVisible();
    await untilQuiet();
  };
  await turnOff();
  await expect.element(button(app, "Turn off AutoPay")).toBeVisible();

  // Moves just the date, by 3 minutes, and leaves timers real. That is still within the lag of 600
  // seconds, so billing says "off" in both rounds; what differs is how long ago the app saved the
  // enrolment. Soon after it the saved state wins, later the answer from billing does.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3 * TimeInMs.MINUTE, shouldAdvanceTime: true });
  await turnOff();
  await expect.element(button(app, /^Swipe to turn on/)).toBeVisible();
});

it("saves an enrolled account's other method at once, and says what still pays when that fails", async () => {
  const app = await open(ENROLLED, { faults: [{ route: `POST ${PATH}`, status: 503 }] });
  await chooseChecking(app);
  await expect.element(app.getByText(/AutoPay still uses Everyday card/)).toBeVisible();

  await app.haveFaults();
  // The method chosen before is still pending, so this swipe sends it again without another
  // choice.
  await swipe(app);
  await expect.element(app.getByText("Your payment method has been updated.")).toBeVisible();
  await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();
  await expect.element(app.getByText("Set it up once, from your bank")).not.toBeInTheDocument();
});

it("knows methods by their numbers where the page is told neither ids nor names", async () => {
  const app = await open(ENROLLED, {
    faults: [
      { route: `GET ${PATH}`, without: ["paymentMethodId", "methodName"] },
      { route: `POST ${PATH}`, body: "" },
    ],
  });
  await button(app, /^Pay with/).click();
  await app.getByRole("radio", { name: /7730/ }).click();
  await expect.element(app.getByText("Your payment method has been updated.")).toBeVisible();
  await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();

  await button(app, /^Pay with.*7730/).click();
  await expect.element(app.getByRole("radio", { name: /7730/ })).toBeChecked();
  await expect.element(app.getByRole("radio", { name: /4821/ })).not.toBeChecked();
  await app.getByRole("radio", { name: /4821/ }).click();
  await expect.element(button(app, /^Pay with.*4821/)).toBeVisible();
  // One save for each choice. The second shows that going back to the first method counts as a
  // change, too.
  expect(await saves(app)).toHaveLength(2);
});

it("has a renewed card pay in the place of the expired one, where the answer names no id of it", async () => {
  const card = { methodName: "Everyday card", methodType: "CARD", shortCardNumber: "4821" };
  const body = {
    hasSystemAndDivisionId: true,
    autoPayDetails: { enrolled: true },
    autoPayMethodId: "1",
    paymentMethods: [{ ...card, paymentMethodId: "1", expired: true }, card],
  };
  const app = await open(ENROLLED, { faults: [{ route: `GET ${PATH}`, body }] });
  await button(app, /^Pay with/).click();
  await app
    .getByRole("radio", { name: /4821|Everyday/ })
    .last()
    .click();
  await expect.poll(() => saves(app)).toHaveLength(1);
});

it("turns autopay off only after asking", async () => {
  const app = await open(ENROLLED);
  await button(app, "Turn off AutoPay").click();
  // The first button must do no more than open the question, so the journal has no POST yet.
  expect(await saves(app)).toEqual([]);
  await button(app, "Turn off").click();
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
  expect(await saves(app)).toMatchObject([{ accountNumber: ENROLLED, toggle: false }]);
});

/**
 * With arrives set, the request gets through and the change is made, but the app is told 504. A
 * plain 504 fault stands for a change whose fate the answers leave open.
 */
const LOST = { route: `POST ${PATH}`, status: 504, arrives: true };

it("knows that autopay is off also where the answer was lost", async () => {
  const app = await open(ENROLLED, { faults: [LOST] });
  await button(app, "Turn off AutoPay").click();
  await button(app, "Turn off").click();
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
  await expect.poll(() => app.route().name).toBe("Start");
});

it("calls autopay off by no answer that doesn't tell whether it is", async () => {
  const faults = [
    { route: `GET ${PATH}`, without: ["autoPayDetails", "autoPayMethodId"] },
    { route: `POST ${PATH}`, status: 504 },
  ];
  const app = await renderInApp(null, { customer: "jane", faults });
  await openManageAutopay({ accountNumber: ENROLLED, serviceInfo: { autoPayDetails: { enrolled: true } } });
  await button(app, "Turn off AutoPay").click();
  // Taken over before the confirming press, so that the waits that follow the 504 can be hurried
  // along.
  takeOverTimers();
  await button(app, "Turn off").click();
  await hurryUntil(() => app.getByRole("alert").query());
  await expect.element(app.getByText("We couldn't confirm your change")).toBeVisible();
  await expect.element(button(app, "Turn off AutoPay")).toBeVisible();
});

it("sees that another method pays though the answer was lost, and saves it once where no look came, either", async () => {
  const app = await open(ENROLLED, { faults: [LOST] });
  await chooseChecking(app);
  await expect.element(app.getByText("Your payment method has been updated.")).toBeVisible();

  // Now the lookup fails as well. The change to Everyday card is made, but the page has no means
  // of knowing it and has to say so.
  await app.haveFaults(LOST, { route: `GET ${PATH}`, status: 404 });
  await button(app, /^Pay with/).click();
  takeOverTimers();
  await app.getByRole("radio", { name: /Everyday card/ }).click();
  const isOpen = app.getByText(/^We don't know yet whether/);
  await hurryUntil(() => isOpen.query());

  await app.haveFaults();
  await swipe(app);
  await expect.element(isOpen).not.toBeInTheDocument();
  await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();
  // Household checking is the first save and Everyday card the second. The swipe comes once
  // answers work again and adds no third, since the change it would ask for is already in place.
  expect(await saves(app)).toHaveLength(2);
});

it("does not wait beneath a page that was opened meanwhile to offer what is done", async () => {
  const app = await open(ENROLLED, { faults: [{ route: `POST ${PATH}`, delayMs: 1000 }] });
  await button(app, "Turn off AutoPay").click();
  await button(app, "Turn off").click();
  // Opened during the second that the POST is delayed, so the news arrives while another page is
  // on top.
  rootNavigation.navigate("NotificationSettings");
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
  await expect.poll(() => app.route().name).toBe("NotificationPreferencesScreen");
  rootNavigation.goBack();
  // Going back skips the AutoPay page: it has been taken out from underneath, and the customer
  // lands on Start.
  await expect.poll(() => app.route().name).toBe("Start");
});

it("knows from the account's record who has AutoPay, and that it is off after an empty answer", async () => {
  const told = ["autoPayDetails", "autoPayMethodId", "currentBill", "serviceName", "serviceIcon"];
  const faults = [
    { route: `GET ${PATH}`, without: told },
    { route: `POST ${PATH}`, body: "" },
  ];
  const app = await renderInApp(null, { customer: "jane", flagSet: "legacy", faults });
  // The answers say nothing of AutoPay here, so the switch starts as on from this record alone.
  const serviceInfo = { autoPayDetails: { enrolled: true } };
  await openManageAutopay({ accountNumber: ENROLLED, serviceName: "Wireless", serviceInfo });
  await app.getByRole("switch").click();
  await button(app, "Save").click();
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
});

it("offers AutoPay where it is off and the answer's id of its method is an empty text", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  // Starts from a complete answer of the service, so that the overridden fields are all that sets
  // this case apart from an ordinary opening.
  const [, answer] = await getManageAutoPayData({ selectedAcct: NOT_ENROLLED });
  const body = { ...answer, autoPayDetails: null, autoPayMethodId: "" };
  await app.haveFaults({ route: `GET ${PATH}`, body });
  await openManageAutopay({ accountNumber: NOT_ENROLLED });
  await expect.element(button(app, /^Swipe/)).toBeVisible();
});

it("saves nothing in the classic look before Save", async () => {
  const app = await open(ENROLLED, { flagSet: "legacy" });
  await expect.element(button(app, "Save")).toBeDisabled();
  await chooseChecking(app);
  // Both a new method and the switch are changed now. Save must send one request, with toggle
  // false, because the switch decides what it does.
  await app.getByRole("switch").click();
  await expect.element(app.getByText("AutoPay is still on. Save to turn it off.")).toBeVisible();
  await button(app, "Save").click();
  await expect.element(app.getByText("AutoPay is off")).toBeVisible();
  expect(await saves(app)).toMatchObject([{ toggle: false }]);
});

it("sends an account that the app cannot manage to the web site", async () => {
  const app = await open(ENROLLED, {
    faults: [{ route: `GET ${PATH}`, body: { hasSystemAndDivisionId: false } }],
  });
  // The address that open() hands over as defaultAutopayUrl is the one expected among the links.
  await expect.poll(() => JSON.stringify(app.links())).toContain("mybillingcenter");
  expect(app.route().name).not.toBe("manageAutoPay");
});

it.each([
  { to: "the app's page", fault: undefined, screen: "manageAutoPay" },
  { to: "its web page", fault: { body: { hasSystemAndDivisionId: false } }, screen: "InAppBrowser" },
])("follows a button of the server that names its service by key to $to", async ({ fault, screen }) => {
  const app = await renderInApp(null, {
    customer: "jane",
    faults: fault && [{ route: `GET ${PATH}`, ...fault }],
  });
  const cta = { nativeFlowId: "manageAutoPay", url: "/acctmgmt/billing/mybillingcenter" };
  // The service is given by its key, while the request must carry the service's name. The single
  // entry expected in the journal also shows that the lookup is made once, whichever page it leads
  // to.
  await navigateToAutoPay(undefined, NOT_ENROLLED, false, cta, "gantrel", 0);
  await expect.poll(() => app.route().name).toBe(screen);
  expect(await app.journal(PATH)).toMatchObject([{ query: { serviceName: "Internet & Home Phone" } }]);
});
