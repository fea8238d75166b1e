import { Live } from "@quarvel/core/config";
import type { failureFate } from "@quarvel/core/network";
import { onSessionEnd, sessionSignal, sessionTimeout } from "@quarvel/core/session";
import { storage } from "@quarvel/core/storage";
import { type CalendarDay, Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { PaymentActivity } from "@quarvel/features/payments/model";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { shownInHistory } from "./shownInHistory";

// What stands between a customer and a second charge, whichever way they pay: whoever sends money enters it here
// before, and whoever offers to pay tells of it first, by `paymentNotice`. It outlives the pages, the next start and a
// session that has run out: only a sign-out ends it, or somebody else's sign-in.

export interface SentPayment {
  /** A further try of the same message has the same id, and is the same payment. */
  id: string;
  /** The form in a chat that has sent it, as long as the app runs. Edited, the form sends another payment. */
  formId?: string;
  /** Without one it may have been for any account. */
  accountNumber?: string;
  /** A decimal text, points included. */
  amount?: string;
  pointsAmount?: string;
  /** What the carrier asked for before it, whatever was typed or chosen. */
  amountAsked?: string;
  /** The later day on which it takes the money. */
  day?: CalendarDay;
  /** Who has sent it: at the next start somebody else may sign in. */
  userId: string;
  sentAt: number;
  /** When it was sent last. */
  triedAt: number;
  /** Nobody knows of an "unknown" one whether it was made. */
  state: "underWay" | "unknown" | "made";
  madeAt?: number;
  /** Its form has said aloud that it was made. */
  isSaid?: boolean;
  /** An agent books a form at once, or says why not. */
  isWithAgent?: boolean;
}

/** "answered": a bot has replied without saying whether the payment was made. It may have refused the card. */
export type PaymentEnd = "made" | "answered" | ReturnType<typeof failureFate>;

const KEPT = "sentPayments";

/** After that the history has told what became of them. */
const KEPT_MS = 3 * TimeInMs.DAY;
const KEPT_WITH_AGENT_MS = TimeInMs.HOUR;

/** An answer that is never heard, as from a chat that is over, must not keep the customer from paying. */
const LONGEST_UNDER_WAY_MS = TimeInMs.MINUTE;

export const sentPayments = new Live<readonly SentPayment[]>([]);

/** The history has a scheduled payment under its day. Who had forgotten it by then would take it for another one. */
const overSince = ({ triedAt, day, state }: SentPayment): number =>
  day && state === "made" ? Math.max(triedAt, Tempo(Tempo.addDays(day, 1)).valueOf()) : triedAt;

export const isKept = (payment: SentPayment) =>
  Date.now() - overSince(payment) < (payment.isWithAgent ? KEPT_WITH_AGENT_MS : KEPT_MS);

export function keepPayments(payments: readonly SentPayment[]): void {
  sentPayments.value = payments.filter(isKept);
  void storage.set(KEPT, sentPayments.value);
}

/** What a bill comes to has changed, or may have: every page asks anew. */
const announce = () => void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);

const customer = () => loginModule.getCredentials().userId;

const isUnknown = ({ state }: SentPayment) => state === "unknown";

/** For those whose answer nobody will hear. */
const asUnanswered = (payment: SentPayment): SentPayment =>
  payment.state === "underWay" ? { ...payment, state: "unknown" } : payment;

const asMade = (payment: SentPayment): SentPayment => ({ ...payment, state: "made", madeAt: Date.now() });

/** Those that came when the session had ended, and weren't sent again yet: nobody has made them. */
const refused = new Set<string>();

export function noteRefusal(id: string, isRefused: boolean): void {
  if (isRefused) refused.add(id);
  else refused.delete(id);
}

onSessionEnd(({ isSignOut }) => {
  const left = sentPayments.value.filter(({ id }) => !isSignOut && !refused.has(id));
  keepPayments(left.map(asUnanswered));
});

void storage.get<SentPayment[]>(KEPT).then((kept = []) => {
  // The chats begin anew with each start, and another form may get the same id.
  const earlier = kept.map((payment) => ({ ...asUnanswered(payment), formId: undefined }));
  sentPayments.value = [...earlier.filter(isKept), ...sentPayments.value];
  loginModule.loginState$.subscribe((state) => {
    const isOwn = ({ userId }: SentPayment) => userId === customer();
    if (state === LoginState.LOGGED_IN && !sentPayments.value.every(isOwn))
      keepPayments(sentPayments.value.filter(isOwn));
  });
});

export const concerns = (accountNumber: string | undefined) => (payment: SentPayment) =>
  payment.userId === customer() &&
  (!accountNumber || !payment.accountNumber || payment.accountNumber === accountNumber);

/**
 * For a payment that is about to be sent. The answer takes its end, with what is known by then of its day, and has the
 * other pages ask anew. What has become unknown may still be settled by another call.
 */
export function beginPayment(
  payment: Omit<SentPayment, "userId" | "sentAt" | "triedAt" | "state" | "madeAt">,
): (end: PaymentEnd, known?: Pick<SentPayment, "day">) => void {
  const { id, accountNumber } = payment;
  const session = sessionSignal();
  const earlierTry = sentPayments.value.find((other) => other.id === id);
  const triedAt = Date.now();
  const sentAt = earlierTry?.sentAt ?? triedAt;
  const sent: SentPayment = { ...payment, userId: customer(), sentAt, triedAt, state: "underWay" };
  const others = () => sentPayments.value.filter((other) => other.id !== id);
  // The customer was told of these, and nobody is warned twice. A further try clears up no payment but its own, and one
  // for this account none that may have been for another.
  const told = others().filter(
    (other) =>
      !earlierTry &&
      isUnknown(other) &&
      other.userId === sent.userId &&
      other.accountNumber !== undefined &&
      other.accountNumber === accountNumber,
  );

  function leaveOpen() {
    if (!sentPayments.value.includes(sent)) return;
    const unanswered = earlierTry?.state === "made" ? earlierTry : asUnanswered(sent);
    keepPayments(sentPayments.value.map((other) => (other === sent ? unanswered : other)));
    announce();
  }

  keepPayments([...others(), sent]);
  const stopWaiting = sessionTimeout(leaveOpen, LONGEST_UNDER_WAY_MS);

  return (end, known) => {
    if (session.aborted) return;
    stopWaiting();
    const isSettled = end === "made" || end === "answered";
    // A refusal says nothing of an earlier try of the same payment.
    if (end === "unknown" || (earlierTry && !isSettled)) return leaveOpen();
    if (end === "made")
      keepPayments([...others().filter((other) => !told.includes(other)), asMade({ ...sent, ...known })]);
    else keepPayments(others());
    if (isSettled) announce();
  };
}

/** Whether somebody may still tell what has become of a payment. */
export const isPaymentOpen = (id: string): boolean =>
  sentPayments.value.filter(isKept).some((payment) => payment.id === id && payment.state !== "made");

export function settleByHistory(accountNumber: string, history: readonly PaymentActivity[]): void {
  const shown = shownInHistory(sentPayments.value.filter(concerns(accountNumber)), history).filter(isUnknown);
  if (shown.length === 0) return;
  keepPayments(sentPayments.value.map((payment) => (shown.includes(payment) ? asMade(payment) : payment)));
  announce();
}

/** Another text once a payment of that account was made, or may have been: what it owes has to be asked anew. */
export const useSettledPayments = (accountNumber?: string): string =>
  sentPayments
    .useValue()
    .filter(concerns(accountNumber))
    .filter(({ state }) => state !== "underWay")
    .map(({ id, state }) => `${id} ${state}`)
    .join();
