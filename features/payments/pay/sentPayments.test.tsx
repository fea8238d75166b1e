/*
 * These tests cover what the page says and offers when a payment's outcome is open, late, refused
 * or decided elsewhere. They combine faults on the payment route, payments made past the page,
 * held answers and a lag in booking, and then check which amount the knob offers. Jane's balance
 * is $184.37, so $84.37 is left once $100.00 was paid another way. The order of steps is the point
 * of most of them: a payment begins, money moves, its end is announced, and only then may the page
 * offer the rest.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { beginPayment, paymentNotice } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { host } from "@quarvel/platform/host";
import { comeBackAfter, holdRequests } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import {
  ACCOUNTS,
  chooseTomorrow,
  inDays,
  knobOf,
  LOAD,
  openPayment,
  PAY,
  payElsewhere,
  press,
  see,
  swipe,
} from "./payBench";

/**
 * The tests that run over this list expect the same behaviour from each generation of the page.
 */
const FLAG_SETS = ["newest", "new", "legacy"] as const;

/** As a chat does it, which may lie over the page. */
const beginElsewhere = (amount: string) =>
  beginPayment({ id: "of a chat", accountNumber: ACCOUNTS.jane, amount });

/** The next answer from a path is there, but reaches the app only when the call says so. */
function holdAnswer(path: string): () => void {
  // Taken before the spy is in place, so that the mock can reach the former fetch without calling
  // itself.
  const { fetch } = globalThis;
  const isReleased = Promise.withResolvers<void>();
  const hold = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    const isHeld = String(url).includes(path);
    // Restoring at the first match leaves later requests alone, also those to the same path.
    if (isHeld) hold.mockRestore();
    // The request goes out at once and only its answer is kept back, so what it holds can be out
    // of date by the time it is released.
    const answer = await fetch(url, init);
    if (isHeld) await isReleased.promise;
    return answer;
  });
  return isReleased.resolve;
}

it.each(FLAG_SETS)("waits in %s while another way pays, and then offers what is left", async (flagSet) => {
  const app = await openPayment("jane", { flagSet });
  const end = beginElsewhere("100.00");
  await see(app, "Your payment of $100.00 is on its way. We'll show what is left once we know.");
  // While the outcome is open there must be no way to pay twice, so neither the knob nor a button
  // for another payment may be there.
  expect(app.getByRole("button", { name: /^Swipe|history|another/ }).elements()).toEqual([]);
  await payElsewhere("100.00");
  // The money has moved already, but the page goes on waiting until the payment's end is
  // announced.
  end("made");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("offers what is left once another way has paid after this page's own payment got no answer", async () => {
  const app = await openPayment("jane", { faults: [{ route: PAY, status: 504, times: 1 }] });
  await swipe(app);
  await see(app, /confirmation for \$184.37/);
  // The newer payment that is on its way takes over the message from the page's own unanswered
  // one.
  const end = beginElsewhere("100.00");
  await see(app, /^Your payment of \$100.00 is on its way/);
  await payElsewhere("100.00");
  end("made");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("offers what is left once another way has paid while this page's own payment was refused", async () => {
  const app = await openPayment();
  await payElsewhere("100.00");
  await app.haveFaults({ route: PAY, status: 400, times: 1 });
  // Held so that the refresh below arrives while the page's own payment is still out. After the
  // refusal the page has to offer $84.37, not the $184.37 that was swiped.
  const release = holdRequests(API_ROUTES.PAYMENTS.oneClickPayment, 1);
  await swipe(app);
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  release();
  await see(app, "Your payment didn't go through");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

it("pays once in the next session what is swiped in one that has ended, also if a renewal's answer is lost", async () => {
  const app = await openPayment();
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  // The renewal reaches the server, but its answer is lost as a 503, so the app can't know that it
  // worked.
  await app.haveFaults({ route: "POST /signin/refresh", status: 503, arrives: true, times: 1 });
  await swipe(app, 2);
  await see(app, "Thanks for your payment");
  const sent = (await app.journal(API_ROUTES.PAYMENTS.oneClickPayment)).filter(
    ({ method }) => method === "POST",
  );
  // Two requests but one payment: the first was turned away with 401 before anything was charged.
  expect(sent.map(({ status }) => status)).toEqual([401, 200]);
});

it("goes on offering another swipe, and not the web, while only the session is missing", async () => {
  const app = await openPayment();
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  // Each renewal now fails for lack of a connection, so no swipe can get a session.
  const refresh = vi.spyOn(host.bridge, "refresh").mockResolvedValue({ status: "NO_CONNECTION" });
  onTestFinished(() => refresh.mockRestore());
  // "Try again" has to be there after the third failure as well. Refused payments are treated
  // otherwise: a test below is offered the web after two of them.
  for (const _ of ["first", "second", "third"]) {
    await swipe(app);
    await press(app, "Try again");
  }
  refresh.mockRestore();
  await loginModule.renewSession();
  await swipe(app);
  await see(app, "Thanks for your payment");
});

it("doesn't warn of a payment that was refused for want of a session, once somebody signs in again", async () => {
  const app = await openPayment();
  await app.control("session-end");
  await swipe(app);
  await expect.poll(loginModule.isLoggedIn).toBe(false);
  await app.signIn("jane");
  // A 401 means that nothing was charged, so no doubt about a payment may be carried into the next
  // session.
  expect(paymentNotice(ACCOUNTS.jane)).toBeUndefined();
});

// The status in the answer decides, not the day that was chosen: "Posted" means the money was
// taken at once, and the notice then carries no day.
it.each([
  { paymentStatus: "Scheduled", isScheduled: true },
  { paymentStatus: "Posted", isScheduled: false },
])("keeps a payment for tomorrow that is $paymentStatus with its day: $isScheduled", async (row) => {
  const { paymentStatus, isScheduled } = row;
  const body = { paymentStatus, billingInfoAmountPaid: { amountDue: "184.37" } };
  const app = await openPayment("jane", { faults: [{ route: PAY, body }] });
  await chooseTomorrow(app);
  await swipe(app);
  // No balance holds a scheduled payment yet: of one that was taken at once customers are told for longer.
  const sent = () => paymentNotice(ACCOUNTS.jane, { amountAsked: "184.37" })?.payments.at(0);
  await expect.poll(sent).toMatchObject({ state: "made", day: isScheduled ? inDays(1) : undefined });
});

it("opens with what is left when another way has paid while the page was loading", async () => {
  const app = await openPayment();
  await press(app, "Cancel");
  // The old page has to be gone, or the knob found at the end could be the one from before.
  await expect.element(knobOf(app)).not.toBeInTheDocument();

  const end = beginElsewhere("100.00");
  const letThrough = holdAnswer(API_ROUTES.PAYMENTS.oneClickPayment);
  // Not awaited here, since the opening can't finish before the held answer is let through further
  // down.
  const opening = openOneClickPayment(ACCOUNTS.jane);
  await payElsewhere("100.00");
  // The payment ends before the page has its data, so the announcement finds no finished page and
  // the opening itself has to take the payment into account.
  end("made");
  letThrough();
  await opening;
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $84.37");
});

// Three flag sets with two outcomes each make six cases. In both outcomes the app sees the same
// 504; they differ in whether the payment reached the server.
it.each(
  FLAG_SETS.flatMap((flagSet) => [
    { flagSet, what: "was made", arrives: true },
    { flagSet, what: "wasn't made", arrives: false },
  ]),
)("goes on in $flagSet after the history has shown that a payment $what", async ({ flagSet, arrives }) => {
  const app = await openPayment("jane", {
    flagSet,
    faults: [{ route: PAY, status: 504, arrives, times: 1 }],
  });
  await swipe(app);
  await see(app, /confirmation for \$184.37/);
  await press(app, "See payment history");
  await expect.poll(() => app.route().name).toMatch(/^PaymentHistoryPage/);
  rootNavigation.goBack();

  // A payment that arrived leaves nothing to do. Otherwise the history has cleared the doubt, and
  // the full amount may be offered again.
  if (arrives) return see(app, "You have nothing to pay right now");
  await press(app, "Make another payment");
  await expect.element(knobOf(app)).toHaveAccessibleName("Swipe to pay $184.37");
});

it("doesn't offer what the history shows as paid, also when it was booked late", async () => {
  const app = await openPayment("jane", {
    faults: [{ route: PAY, status: 504, arrives: false, times: 1 }],
  });
  await swipe(app);
  await see(app, /confirmation for \$184.37/);
  const look = async () => {
    await press(app, "See payment history");
    await expect.poll(() => app.route().name).toMatch(/^PaymentHistoryPage/);
    rootNavigation.goBack();
  };
  await look();
  await expect.element(app.getByRole("button", { name: "Make another payment" })).toBeVisible();
  // Stands for a payment that is booked after the first look. The page has already offered another
  // payment by then and has to withdraw the offer after the second look.
  await payElsewhere("184.37");
  await look();
  await see(app, "You have nothing to pay right now");
});

it.each([
  { flagSet: "newest", arrives: true },
  { flagSet: "newest", arrives: false },
  { flagSet: "legacy", arrives: false },
] as const)(
  "leads from a refusal in $flagSet first to the payment whose answer was lost (made: $arrives)",
  async ({ flagSet, arrives }) => {
    const lost = { route: PAY, status: 504, arrives, times: 1 };
    const app = await openPayment("jane", { flagSet, faults: [lost] });
    // With the lag on, a payment that was made isn't visible yet, so both outcomes look alike
    // until it is set to zero.
    await app.control("lag", { seconds: 600 });
    await swipe(app);
    await see(app, "Your payment may have gone through");
    await openOneClickPayment(ACCOUNTS.jane);
    await press(app, "Make another payment");
    // Two refusals, one for the swipe that follows and one for the swipe after the history was
    // seen.
    await app.haveFaults({ route: PAY, status: 400, body: { error: {} }, times: 2 });
    await swipe(app);
    await see(app, "This time nothing was charged. Your earlier payment of $184.37 may have gone through.");
    await expect.element(knobOf(app)).toBeEnabled();

    await app.control("lag", { seconds: 0 });
    await press(app, "See payment history");
    await expect.poll(() => app.route().name).toMatch(/^PaymentHistoryPage/);
    rootNavigation.goBack();
    if (arrives) {
      await see(app, "You have nothing to pay right now");
      // Once the history has settled the matter, the advice about the earlier payment has to go as
      // well.
      return expect(app.getByText(/^This time nothing/).elements()).toEqual([]);
    }
    await press(app, "Try again");
    await swipe(app);
    await see(app, /^This time nothing was charged/);
    await press(app, "Pay on the web");
    await expect.poll(() => app.links().at(-1)?.url).toContain("billandpay");
  },
);

// The payment succeeded, but the balance doesn't show it yet. The page tells of the $91.12 and
// still lets the customer pay, since an unchanged balance is no reason to lock it.
it.each(FLAG_SETS)("says in %s that a payment may not be counted yet, and locks nothing", async (flagSet) => {
  const app = await openPayment("dana", { flagSet });
  await app.control("lag", { seconds: 600 });
  await swipe(app);
  if (flagSet === "newest") {
    await see(app, "Your new balance can take a day to show");
    // No remaining sum may be named while the balance is out of date.
    expect(app.getByText(/Remaining balance|Pay the remaining/).elements()).toEqual([]);
  } else await see(app, "Success! You paid $91.12");

  await openOneClickPayment(ACCOUNTS.dana);
  await see(app, "You have paid $91.12. It may not be counted here yet.");
  await expect.element(knobOf(app)).toBeEnabled();
  await app.control("lag", { seconds: 0 });
  // Coming back to the app makes the page look again; with the lag gone it finds the balance
  // settled and drops the notice.
  comeBackAfter(20);
  await see(app, "You have nothing to pay right now");
  expect(app.getByText(/It may not be counted/).elements()).toEqual([]);
});

it("has home ask anew when the page opens while nobody knows of a payment, once", async () => {
  const app = await openPayment();
  await press(app, "Cancel");
  await expect.element(knobOf(app)).not.toBeInTheDocument();
  // Begins and ends at once with an unknown outcome, before anything listens, so what is heard
  // below comes from the opening.
  beginElsewhere("184.37")("unknown");
  const hear = vi.fn();
  onTestFinished(realTimeUpdateService.subscribeToInvokeRefresh(hear));
  await openOneClickPayment(ACCOUNTS.jane);
  await see(app, /confirmation for \$184.37/);
  // The list has to hold this single trigger; asking twice would fail.
  expect(hear.mock.calls.map(([trigger]) => trigger)).toEqual(["BILL_PAY_STATUS_CHANGED"]);
});

it("says what is open before anybody pays on the web, where the page doesn't load", async () => {
  const app = await openPayment("jane", { faults: [{ route: PAY, status: 504, times: 1 }] });
  await swipe(app);
  await see(app, "Your payment may have gone through");
  await press(app, "Cancel");
  await expect.element(app.getByText("Your payment may have gone through")).not.toBeInTheDocument();

  // Without a number of times the fault stays, so the page can't load on this opening.
  await app.haveFaults({ route: LOAD, status: 404 });
  const params = [{ key: "URL", value: "/acctmgmt/billandpay" }];
  const request = { ctaActions: [{ action: "WEB", params }] };
  await openOneClickPayment(ACCOUNTS.jane, undefined, undefined, undefined, request);
  await see(app, /confirmation for \$184.37/);
  // The request carries a web action that could be followed at once. The open payment has to be
  // shown first, and the link is opened only by the customer's own press.
  expect(app.links()).toEqual([]);
  await app.getByText("Pay on the web").click();
  await expect.poll(() => app.links().at(-1)?.url).toContain("billandpay");
});
