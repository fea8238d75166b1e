/*
 * Sends payments through `beginPayment`, ends them in different ways or lets the history settle
 * them, and checks what `paymentNotice` then tells. The list of payments belongs to the imported
 * module, so the cases share it, and ending the session after each one empties it. Time is faked
 * throughout, because how long a payment is told of hangs on the clock to the millisecond.
 */
import type { Live } from "@quarvel/core/config";
import { endSession } from "@quarvel/core/session";
import { storage } from "@quarvel/core/storage";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { PaymentActivity } from "@quarvel/features/payments/model";
import { loginModule } from "@quarvel/frame/login/module";
import { EMPTY_CREDENTIALS, LoginState } from "@quarvel/frame/login/types";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { paymentNotice } from "./paymentNotice";
import { beginPayment, type PaymentEnd, settleByHistory } from "./sentPayments";

const ACCOUNT = "004419930";

/**
 * Without `since` the notice takes it for infinity, so a payment that was made is not told, and
 * undefined can mean "made" as well as "gone".
 */
const told = (accountNumber = ACCOUNT, since?: number) => {
  const notice = paymentNotice(accountNumber, { since });
  return notice && `${notice.kind}: ${notice.payments.map(({ amount }) => amount).join(", ")}`;
};

/** What an offer of this amount tells. */
const toldFor = (amountAsked: string) =>
  paymentNotice(ACCOUNT, { amountAsked })?.payments.map(({ amount }) => amount);

/**
 * Begins and ends a payment in one go. Passing undefined as the account falls back to ACCOUNT, so
 * cases without an account call `beginPayment` themselves.
 */
const pay = (id: string, amount: string, end: PaymentEnd, accountNumber: string | undefined = ACCOUNT) =>
  beginPayment({ id, accountNumber, amount })(end);

beforeEach(() => void vi.useFakeTimers({ now: new Date(2027, 2, 10, 12) }));
afterEach(() => {
  // A sign-out drops every payment, whatever its state; without it the next case would start with
  // this one's.
  endSession();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

// `changes` counts the refreshes. A first refusal removes the payment and announces nothing. After
// an unknown try, a refusal leaves the payment open and announces that again, hence 2. Two
// refusals make 0, as the first leaves no earlier try behind.
it.each([
  { when: "was accepted", tries: ["made"], left: undefined, changes: 1 },
  { when: "a bot has answered", tries: ["answered"], left: undefined, changes: 1 },
  { when: "was refused", tries: ["refused"], left: undefined, changes: 0 },
  { when: "got no answer", tries: ["unknown"], left: "unknown: 50.00", changes: 1 },
  {
    when: "got none, and was refused at the next try",
    tries: ["unknown", "refused"],
    left: "unknown: 50.00",
    changes: 2,
  },
  {
    when: "got none, and was accepted at the next try",
    tries: ["unknown", "made"],
    left: undefined,
    changes: 2,
  },
  { when: "was refused, and then refused again", tries: ["refused", "refused"], left: undefined, changes: 0 },
] satisfies { when: string; tries: PaymentEnd[]; left?: string; changes: number }[])(
  "leaves of a payment that $when: $left, and has the pages ask anew $changes times",
  ({ tries, left, changes }) => {
    const hear = vi.fn();
    const leave = realTimeUpdateService.subscribeToInvokeRefresh(hear);
    for (const end of tries) pay("a", "50.00", end);
    leave();
    expect(told()).toBe(left);
    expect(hear).toHaveBeenCalledTimes(changes);
  },
);

it("keeps nobody from paying for longer than a minute, and still hears a late answer", () => {
  const end = beginPayment({ id: "a", accountNumber: ACCOUNT, amount: "50.00" });
  expect([told(), told("another account")]).toEqual(["underWay: 50.00", undefined]);
  vi.advanceTimersByTime(TimeInMs.MINUTE);
  expect(told()).toBe("unknown: 50.00");
  const since = Date.now();
  vi.advanceTimersByTime(TimeInMs.SECOND);
  // By now the timeout has put an "unknown" copy in the list. The answer still replaces it,
  // because `beginPayment` removes the old entry by its id.
  end("made");
  // The payment was made one second after `since`, so it is told there. Against the very moment it
  // was made it isn't: `madeAt` has to be greater, not equal.
  expect([told(), told(ACCOUNT, since), told(ACCOUNT, Date.now())]).toEqual([
    undefined,
    "made: 50.00",
    undefined,
  ]);
});

it("warns of every open payment, and of none again after another one was made", () => {
  pay("a", "50.00", "unknown");
  pay("b", "41.12", "unknown");
  expect(told()).toBe("unknown: 50.00, 41.12");
  // This clears up the second alone.
  pay("b", "41.12", "made");
  expect(told()).toBe("unknown: 50.00");
  // A new id, unlike the second try of "b": a first try that is made clears the unknown payments
  // of the same customer and account, here the 50.00.
  pay("c", "20.00", "made");
  expect(told()).toBeUndefined();
});

it("goes on warning of a payment when one was made that may have been for another account", () => {
  pay("a", "184.37", "unknown");
  // Having no account, it matches no payment that has one, so it can't clear the 184.37.
  beginPayment({ id: "of an agent", amount: "80.00", isWithAgent: true })("made");
  pay("b", "80.00", "made", "another account");
  expect(told()).toBe("unknown: 184.37");
});

it.each([
  { paid: "the whole bill", amount: "91.12", left: "0.00" },
  { paid: "a part of the bill", amount: "50.00", left: "41.12" },
  { paid: "more than the bill", amount: "100.00", left: "0.00" },
])("tells of $paid, paid moments ago, for as long as the bill still asks for all", ({ amount, left }) => {
  beginPayment({ id: "a", accountNumber: ACCOUNT, amount, amountAsked: "91.12" })("made");
  // What counts is the amount asked before the payment, not the amount paid, and it is compared in
  // cents, so the dollar sign makes no difference.
  expect([toldFor("91.12"), toldFor("$91.12"), toldFor(left)]).toEqual([[amount], [amount], undefined]);
  vi.advanceTimersByTime(TimeInMs.DAY - 1);
  expect(toldFor("91.12")).toEqual([amount]);
  // By now it is the next bill, or the bank has sent the payment back.
  vi.advanceTimersByTime(1);
  expect(toldFor("91.12")).toBeUndefined();
});

it("tells of a scheduled payment for ten minutes: no balance holds it before its day", () => {
  beginPayment({ id: "a", accountNumber: ACCOUNT, amount: "91.12", amountAsked: "91.12", day: "2027-03-15" })(
    "made",
  );
  // The age must stay below the limit: one millisecond less than ten minutes still tells, ten
  // minutes exactly don't. The day is what shortens it; without one the limit is a day.
  vi.advanceTimersByTime(10 * TimeInMs.MINUTE - 1);
  expect(toldFor("91.12")).toEqual(["91.12"]);
  vi.advanceTimersByTime(1);
  expect(toldFor("91.12")).toBeUndefined();
});

it.each([undefined, "0.00"])(
  "tells an offer of %s nothing of a payment that was made before it",
  (amountAsked) => {
    beginPayment({ id: "a", accountNumber: ACCOUNT, amount: "20.00", amountAsked })("made");
    expect(paymentNotice(ACCOUNT, { amountAsked })).toBeUndefined();
  },
);

it("forgets an agent's form after an hour, other payments after three days, and all when the customer leaves", () => {
  const tryWithAgent = () => beginPayment({ id: "agent", amount: "20.00", isWithAgent: true })("unknown");
  tryWithAgent();
  pay("a", "50.00", "unknown");
  // The agent's payment has no account, so it concerns every account, while the 50.00 concerns its
  // own.
  expect([told(), told("another account")]).toEqual(["unknown: 20.00, 50.00", "unknown: 20.00"]);
  vi.advanceTimersByTime(TimeInMs.HOUR - 1);
  // The same id again renews `triedAt`, from which the hour runs, and moves the payment to the end
  // of the list. That is why the amounts change places below.
  tryWithAgent();
  vi.advanceTimersByTime(TimeInMs.HOUR - 1);
  expect(told()).toBe("unknown: 50.00, 20.00");
  vi.advanceTimersByTime(1);
  expect(told()).toBe("unknown: 50.00");
  vi.advanceTimersByTime(3 * TimeInMs.DAY);
  expect(told()).toBeUndefined();

  pay("b", "50.00", "unknown");
  const late = beginPayment({ id: "c", accountNumber: ACCOUNT, amount: "50.00" });
  endSession();
  // The signal of the session in which it began is aborted, so the callback returns at once and
  // brings nothing back.
  late("unknown");
  expect(told()).toBeUndefined();
});

it("still warns a customer whose session has run out, and nobody who signs in after them", () => {
  const signIn = (userId: string) => {
    vi.spyOn(loginModule, "getCredentials").mockReturnValue({ ...EMPTY_CREDENTIALS, userId });
    // Reaches into the module's own state, since the subscription that drops other customers'
    // payments acts on LOGGED_IN.
    (Reflect.get(loginModule, "state") as Live<LoginState>).value = LoginState.LOGGED_IN;
  };
  signIn("dana");
  pay("a", "91.12", "unknown");
  beginPayment({ id: "b", accountNumber: ACCOUNT, amount: "20.00" });
  endSession({ isSignOut: false });
  signIn("dana");
  // The 20.00 was still under way when the session ended, which turned it into "unknown".
  expect(told()).toBe("unknown: 91.12, 20.00");

  endSession({ isSignOut: false });
  signIn("ravi");
  expect(told()).toBeUndefined();
  // A notice shows a customer only their own payments anyway. Signing in as the first one again
  // proves that the other sign-in removed them from the list, not merely hid them.
  signIn("dana");
  expect(told()).toBeUndefined();
});

it.each([
  { who: "the customer", userId: "dana", left: "unknown" },
  { who: "somebody else", userId: "ravi", left: undefined },
])("tells $who at the next start of what was under way: $left", async ({ userId, left }) => {
  vi.spyOn(loginModule, "getCredentials").mockReturnValue({ ...EMPTY_CREDENTIALS, userId: "dana" });
  beginPayment({ id: "a", formId: "unique-1", amount: "50.00" });
  const kept = await storage.get<object>("sentPayments");

  vi.resetModules();
  const next = {
    ...(await import("@quarvel/core/storage")),
    ...(await import("@quarvel/frame/login/module")),
  };
  // Has to come before the import of `paymentNotice`: `sentPayments` reads the storage as soon as
  // it is loaded.
  await next.storage.set("sentPayments", kept);
  vi.spyOn(next.loginModule, "getCredentials").mockReturnValue({ ...EMPTY_CREDENTIALS, userId });
  const { paymentNotice } = await import("./paymentNotice");
  expect(paymentNotice()?.kind).toBe(left);
  // By now that is another form.
  expect(paymentNotice()?.payments[0]?.formId).toBeUndefined();
});

it("goes on warning of one of two payments while the history shows only the other", () => {
  pay("a", "50.00", "made");
  pay("b", "50.00", "unknown");
  const row = { paymentDate: "2027-03-10T00:00:00Z", paymentAmount: 50 } as PaymentActivity;
  settleByHistory(ACCOUNT, [row]);
  expect(told()).toBe("unknown: 50.00");
  // Without confirmation numbers, rows are told apart as objects. The copy therefore counts as a
  // second row, where the same object twice would count once.
  settleByHistory(ACCOUNT, [row, { ...row }]);
  expect(told()).toBeUndefined();
});

it("doesn't take a payment that was scheduled long ago for one that was lost on its day", () => {
  const schedule = (id: string, end: PaymentEnd, day: string) =>
    beginPayment({ id, accountNumber: ACCOUNT, amount: "50.00", day })(end);
  schedule("a", "made", "2027-03-20");
  schedule("lost", "unknown", "2027-03-21");
  // The scheduled payment that was made is kept beyond its day, but the unknown one only for three
  // days from its try, so it is gone now.
  vi.advanceTimersByTime(3 * TimeInMs.DAY);
  expect(told()).toBeUndefined();

  vi.setSystemTime(new Date(2027, 2, 20, 23));
  pay("b", "50.00", "unknown");
  vi.setSystemTime(new Date(2027, 2, 23, 22));
  const row = { paymentDate: "2027-03-20T00:00:00Z", paymentAmount: 50 } as PaymentActivity;
  // Both payments of 50.00 fit this row, so one row proves neither. Had the scheduled one been
  // forgotten, the row would settle the unknown one wrongly.
  settleByHistory(ACCOUNT, [row]);
  expect(told()).toBe("unknown: 50.00");
  settleByHistory(ACCOUNT, [row, { ...row }]);
  expect(told()).toBeUndefined();
});

it("takes a payment that the history shows for made, and has the pages ask anew, once", () => {
  const hear = vi.fn();
  pay("a", "50.00", "unknown");
  // Subscribes only after the payment, whose unknown end has already announced a change of its
  // own.
  const leave = realTimeUpdateService.subscribeToInvokeRefresh(hear);
  const since = Date.now() - 1;
  const row = { paymentDate: "2027-03-10T00:00:00Z", paymentAmount: 50 } as PaymentActivity;
  // The second look finds the payment made, not unknown, and returns before it announces anything.
  for (let look = 0; look < 2; look++) settleByHistory(ACCOUNT, [row]);
  leave();
  expect([told(), told(ACCOUNT, since)]).toEqual([undefined, "made: 50.00"]);
  expect(hear).toHaveBeenCalledTimes(1);
});
