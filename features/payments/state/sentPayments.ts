import { mayHaveArrived } from "@quarvel/core/network";
import { onSessionEnd, sessionSignal, sessionTimeout, sessionValue } from "@quarvel/core/session";
import { storage } from "@quarvel/core/storage";
import { Tempo, TimeInMs, toCents } from "@quarvel/core/utils/pure";
import { NOT_PAID, type PaymentActivity } from "@quarvel/features/payments/model";
import { loginModule } from "@quarvel/frame/login/module";

// What stands between a customer and a second charge, whichever way they pay: whoever sends money enters it here
// before, and whoever offers to pay looks here first. It outlives the pages and the next start, but not the session.

export interface SentPayment {
  /** A further try of the same message has the same id, and is the same payment. */
  id: string;
  /** Without one it may have been for any account. */
  accountNumber?: string;
  /** A decimal text. */
  amount?: string;
  /** It takes the money on a later day. */
  isScheduled?: boolean;
  /** Who has sent it: at the next start somebody else may sign in. */
  userId: string;
  sentAt: number;
  /** Nobody knows of an "unknown" one whether it was made. */
  state: "underWay" | "unknown" | "made";
  madeAt?: number;
  /** An agent books a form at once, or says why not. */
  isWithAgent?: boolean;
}

const KEPT = "sentPayments";

/** After that the history has told what became of them. */
const KEPT_MS = 3 * TimeInMs.DAY;
const KEPT_WITH_AGENT_MS = TimeInMs.HOUR;

/** An answer that is never heard, as from a chat that is over, must not keep the customer from paying. */
const LONGEST_UNDER_WAY_MS = TimeInMs.MINUTE;

const sentPayments = sessionValue<readonly SentPayment[]>(() => []);

const isKept = ({ sentAt, isWithAgent }: SentPayment) =>
  Date.now() - sentAt < (isWithAgent ? KEPT_WITH_AGENT_MS : KEPT_MS);

function keep(payments: readonly SentPayment[]): void {
  sentPayments.value = payments.filter(isKept);
  void storage.set(KEPT, sentPayments.value);
}

onSessionEnd(() => void storage.remove(KEPT));

void storage.get<SentPayment[]>(KEPT).then((kept = []) => {
  const earlier = kept.map((payment) =>
    payment.state === "underWay" ? { ...payment, state: "unknown" as const } : payment,
  );
  sentPayments.value = [...earlier.filter(isKept), ...sentPayments.value];
});

const isUnknown = ({ state }: SentPayment) => state === "unknown";

const customer = () => loginModule.getCredentials().userId;

const concerns = (accountNumber: string | undefined) => (payment: SentPayment) =>
  payment.userId === customer() &&
  (!accountNumber || !payment.accountNumber || payment.accountNumber === accountNumber);

const asMade = (payment: SentPayment): SentPayment => ({ ...payment, state: "made", madeAt: Date.now() });

/**
 * For a payment that is about to be sent. The answer takes its outcome, before other pages are told to ask anew: nothing
 * for one that was accepted, or else the failure. "answered" ends it for good and says of nothing that it was paid: a
 * bot may have refused the card. What has become unknown may still be settled by another call.
 */
export function beginPayment(
  payment: Pick<SentPayment, "id" | "accountNumber" | "amount" | "isScheduled" | "isWithAgent">,
): (failure?: unknown) => void {
  const { id, accountNumber } = payment;
  const session = sessionSignal();
  const earlier = sentPayments.value.find((other) => other.id === id);
  const sentAt = earlier?.sentAt ?? Date.now();
  const sent: SentPayment = { ...payment, userId: customer(), sentAt, state: "underWay" };
  // The customer was told of these, and nobody is warned twice. A further try clears up no payment but its own.
  const told = earlier ? [] : sentPayments.value.filter(isUnknown).filter(concerns(accountNumber));
  const others = () => sentPayments.value.filter((other) => other.id !== id);

  const unanswered: SentPayment = earlier?.state === "made" ? earlier : { ...sent, state: "unknown" };
  const leaveOpen = () => keep(sentPayments.value.map((other) => (other === sent ? unanswered : other)));

  keep([...others(), sent]);
  const stopWaiting = sessionTimeout(leaveOpen, LONGEST_UNDER_WAY_MS);

  return (failure) => {
    if (session.aborted) return;
    stopWaiting();
    if (!failure) keep([...others().filter((other) => !told.includes(other)), asMade(sent)]);
    else if (failure === "answered") keep(others());
    else if (earlier || mayHaveArrived(failure)) leaveOpen();
    else keep(others());
  };
}

/** The history has a day for each payment and no time: it shows one once it has a row for each of that amount. */
export function settleByHistory(accountNumber: string, history: readonly PaymentActivity[]): void {
  const isShown = ({ amount, sentAt }: SentPayment) => {
    const [cents, day] = [toCents(amount), Tempo.localDay(sentAt)];
    const sent = sentPayments.value.filter(
      (other) =>
        concerns(accountNumber)(other) &&
        toCents(other.amount) === cents &&
        Tempo.localDay(other.sentAt) >= day,
    );
    const rows = history.filter(
      ({ paymentAmount, paymentDate, paymentStatus }) =>
        toCents(paymentAmount) === cents &&
        (Tempo.serverDay(paymentDate) ?? "") >= day &&
        !NOT_PAID.includes(paymentStatus),
    );
    return cents !== undefined && rows.length >= sent.length;
  };
  const seen = sentPayments.value.filter(
    (payment) => isUnknown(payment) && concerns(accountNumber)(payment) && isShown(payment),
  );
  if (seen.length > 0)
    keep(sentPayments.value.map((payment) => (seen.includes(payment) ? asMade(payment) : payment)));
}

/** What whoever offers to pay has to say first. */
export interface PaymentNotice {
  kind: SentPayment["state"];
  payments: SentPayment[];
}

interface Offer {
  /** When the offered amount was asked for: what was paid later is told. */
  since?: number;
}

const URGENCY = ["underWay", "unknown", "made"] as const;

function noticeIn(
  payments: readonly SentPayment[],
  accountNumber: string | undefined,
  { since = Number.POSITIVE_INFINITY }: Offer,
): PaymentNotice | undefined {
  const told = payments
    .filter(concerns(accountNumber))
    .filter(isKept)
    .filter(({ madeAt = 0, state }) => state !== "made" || madeAt > since);
  const kind = URGENCY.find((state) => told.some((payment) => payment.state === state));
  return kind && { kind, payments: told.filter(({ state }) => state === kind) };
}

/** Without an account number it tells of every account's payments. */
export const paymentNotice = (accountNumber?: string, offer: Offer = {}): PaymentNotice | undefined =>
  noticeIn(sentPayments.value, accountNumber, offer);

/** The same while drawing. */
export const usePaymentNotice = (accountNumber?: string, offer: Offer = {}): PaymentNotice | undefined =>
  noticeIn(sentPayments.useValue(), accountNumber, offer);

/** Another text once a payment of that account was made, or may have been: what it owes has to be asked anew. */
export const useSettledPayments = (accountNumber?: string): string =>
  sentPayments
    .useValue()
    .filter(concerns(accountNumber))
    .filter(({ state }) => state !== "underWay")
    .map(({ id, state }) => `${id} ${state}`)
    .join();
