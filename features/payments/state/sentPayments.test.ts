import { HttpError, NotConfirmed } from "@quarvel/core/network";
import { endSession } from "@quarvel/core/session";
import { storage } from "@quarvel/core/storage";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { PaymentActivity } from "@quarvel/features/payments/model";
import { loginModule } from "@quarvel/frame/login/module";
import { EMPTY_CREDENTIALS } from "@quarvel/frame/login/types";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { beginPayment, paymentNotice, settleByHistory } from "./sentPayments";

const ACCOUNT = "004419930";
const lost = new NotConfirmed();
const refused = new HttpError({ status: 400 });

const told = (accountNumber = ACCOUNT, since?: number) => {
  const notice = paymentNotice(accountNumber, { since });
  return notice && `${notice.kind}: ${notice.payments.map(({ amount }) => amount).join(", ")}`;
};

const pay = (id: string, amount: string, failure?: unknown) =>
  beginPayment({ id, accountNumber: ACCOUNT, amount })(failure);

beforeEach(() => void vi.useFakeTimers({ now: new Date(2027, 2, 10, 12) }));
afterEach(() => {
  endSession();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

it.each([
  { when: "was accepted", tries: [undefined], left: undefined },
  { when: "was refused", tries: [refused], left: undefined },
  { when: "got no answer", tries: [lost], left: "unknown: 50.00" },
  { when: "got none, and was refused at the next try", tries: [lost, refused], left: "unknown: 50.00" },
  { when: "got none, and was accepted at the next try", tries: [lost, undefined], left: undefined },
  { when: "was refused, and then refused again", tries: [refused, refused], left: undefined },
])("leaves of a payment that $when: $left", ({ tries, left }) => {
  for (const failure of tries) pay("a", "50.00", failure);
  expect(told()).toBe(left);
});

it("keeps nobody from paying for longer than a minute, and still hears a late answer", () => {
  const end = beginPayment({ id: "a", accountNumber: ACCOUNT, amount: "50.00" });
  expect([told(), told("another account")]).toEqual(["underWay: 50.00", undefined]);
  vi.advanceTimersByTime(TimeInMs.MINUTE);
  expect(told()).toBe("unknown: 50.00");
  const since = Date.now();
  vi.advanceTimersByTime(TimeInMs.SECOND);
  end();
  expect([told(), told(ACCOUNT, since), told(ACCOUNT, Date.now())]).toEqual([
    undefined,
    "made: 50.00",
    undefined,
  ]);
});

it("warns of every open payment, and of none again after another one was made", () => {
  pay("a", "50.00", lost);
  pay("b", "41.12", lost);
  expect(told()).toBe("unknown: 50.00, 41.12");
  // This clears up the second alone.
  pay("b", "41.12");
  expect(told()).toBe("unknown: 50.00");
  pay("c", "20.00");
  expect(told()).toBeUndefined();
});

it("forgets an agent's form after an hour, other payments after three days, and all when the customer leaves", () => {
  const end = beginPayment({ id: "agent", amount: "20.00", isWithAgent: true });
  end(lost);
  pay("a", "50.00", lost);
  expect([told(), told("another account")]).toEqual(["unknown: 20.00, 50.00", "unknown: 20.00"]);
  vi.advanceTimersByTime(TimeInMs.HOUR);
  expect(told()).toBe("unknown: 50.00");
  vi.advanceTimersByTime(3 * TimeInMs.DAY);
  expect(told()).toBeUndefined();

  pay("b", "50.00", lost);
  const late = beginPayment({ id: "c", accountNumber: ACCOUNT, amount: "50.00" });
  endSession();
  late(lost);
  expect(told()).toBeUndefined();
});

it.each([
  { who: "the customer", userId: "dana", left: "unknown" },
  { who: "somebody else", userId: "ravi", left: undefined },
])("tells $who at the next start of what was under way: $left", async ({ userId, left }) => {
  vi.spyOn(loginModule, "getCredentials").mockReturnValue({ ...EMPTY_CREDENTIALS, userId: "dana" });
  beginPayment({ id: "a", amount: "50.00" });
  const kept = await storage.get<object>("sentPayments");

  vi.resetModules();
  const next = {
    ...(await import("@quarvel/core/storage")),
    ...(await import("@quarvel/frame/login/module")),
  };
  await next.storage.set("sentPayments", kept);
  vi.spyOn(next.loginModule, "getCredentials").mockReturnValue({ ...EMPTY_CREDENTIALS, userId });
  const { paymentNotice } = await import("./sentPayments");
  expect(paymentNotice()?.kind).toBe(left);
});

const row = (day: string, paymentAmount: string | number, paymentStatus = "POSTED") =>
  ({ paymentDate: `${day}T00:00:00Z`, paymentAmount, paymentStatus }) as PaymentActivity;

it.each([
  { shows: "it", rows: [row("2027-03-10", 50)], left: undefined },
  { shows: "it on the next day", rows: [row("2027-03-11", "50.00")], left: undefined },
  { shows: "an older one", rows: [row("2027-03-09", "50.00")], left: "unknown: 50.00" },
  { shows: "another amount", rows: [row("2027-03-10", "50.01")], left: "unknown: 50.00" },
  { shows: "that it failed", rows: [row("2027-03-10", "50.00", "FAILED")], left: "unknown: 50.00" },
  {
    shows: "only the one that was accepted before",
    before: undefined,
    rows: [row("2027-03-10", "50.00")],
    left: "unknown: 50.00",
  },
  { shows: "one of two", before: lost, rows: [row("2027-03-10", "50.00")], left: "unknown: 50.00, 50.00" },
  {
    shows: "both of two",
    before: lost,
    rows: [row("2027-03-10", "50.00"), row("2027-03-10", "50.00")],
    left: undefined,
  },
])("leaves open once the history shows $shows: $left", ({ rows, left, ...earlier }) => {
  if ("before" in earlier) pay("earlier", "50.00", earlier.before);
  pay("a", "50.00", lost);
  settleByHistory(ACCOUNT, rows);
  expect(told()).toBe(left);
});
