/*
 * Serves one-click payments: the data for the page, the payment itself, and whether and until when
 * one can be scheduled. A payment passes its checks in turn: the parts of the body, the amount,
 * the instrument, the day, autopay and a possible decline. Points are taken and payments booked
 * only after these, because both change the ledger and nothing here would undo them.
 */
import { setTimeout as pause } from "node:timers/promises";
import { API_ROUTES } from "@quarvel/core/config/routes";
import {
  type PaymentAnswer,
  PaymentErrorCode,
  type PaymentSelection,
} from "@quarvel/features/payments/model";
import type { Account } from "../data/customers";
import { book, ledgerOf } from "../data/ledger/ledger";
import { oneClickPaymentData, paymentLimitsOf } from "../data/ledger/paymentPage";
import { rewardsTokenOf } from "../data/ledger/profiles";
import { declineOf, instrumentOfSelection } from "../data/ledger/testCards";
import type { StoredCard } from "../data/ledger/types";
import { amountOf, centsOf, utcMidnight } from "../data/ledger/wire";
import { dayAfter, dayOf, SECOND_MS } from "../frame/clock";
import { ownAccount } from "../frame/guards";
import { type Call, defineRoutes, refuse } from "../frame/routes";

const { oneClickPayment, getPaymentEligibility } = API_ROUTES.PAYMENTS;

interface PaymentBody {
  accountList?: { accountNumber: string; amount?: { amountDue?: string } }[];
  termsAndConditions?: { customerAgreement?: string };
  paymentMethod?: PaymentSelection;
  paymentDate?: string;
  pauseAutopayIndicator?: boolean;
  autopayDate?: string;
  rewards?: { token: string; amount: string };
}

const refuseInput = (errorMessage: string): never =>
  refuse(400, { error: { errorId: PaymentErrorCode.INPUT_DATA_INVALID, errorMessage } });

async function pay(call: Call): Promise<PaymentAnswer | { error: object }> {
  // Only the first account of the list is paid. The empty default leaves paid undefined when no
  // list is sent, which the check below refuses.
  const { accountList: [paid] = [], paymentMethod, paymentDate, rewards, ...body }: PaymentBody = call.body;
  // A carrier without terms for payments gets none back.
  const hasAgreed = !body.termsAndConditions || body.termsAndConditions.customerAgreement === "Y";
  if (!paid || !paymentMethod || !hasAgreed) {
    return refuseInput("An account, a method and the customer's agreement are needed");
  }
  // The wait follows the check of the body's parts, so an incomplete request is refused at once.
  await pause(SECOND_MS);

  const account = ownAccount(call.customer, paid.accountNumber);
  const limits = paymentLimitsOf(call, account);
  const cents = centsOf(paid.amount?.amountDue);
  // The range is negated as a whole, so that an amount of NaN, which fails both comparisons, is
  // refused too.
  if (!(cents >= limits.leastCents && cents <= limits.mostCents)) refuseInput("The amount is out of bounds");

  const paidWith = instrumentOfSelection(call, account, paymentMethod);
  if (paymentDate) {
    const { kind } = paidWith;
    const latestDay = kind === "card" || kind === "bank" ? limits.latestDay[kind] : "";
    // A payment with rewards cannot carry a date, not even today's.
    const mayWait = limits.maySchedule && !rewards;
    if (!mayWait || paymentDate < dayOf(call) || paymentDate > latestDay) refuseInput("Not on that day");
  }
  const pausesAutopay = Boolean(body.pauseAutopayIndicator);
  const { dueDay } = ledgerOf(call, account);
  // The date sent must be the day after the due day: with a bill due on the 14th, it is the 15th.
  if (pausesAutopay && body.autopayDate !== (dueDay && dayAfter(dueDay)))
    refuseInput("No autopay on that day");

  const decline = declineOf(call, account, paymentMethod);
  // A decline is returned as an answer with an error in it, whereas the checks above break off
  // with a 400.
  if (decline) return { error: decline };

  const day = paymentDate || dayOf(call);
  // Points are booked as a payment of their own. Of 5000 cents with 1200 from points, 1200 and
  // 3800 are booked, and the answer reports 5000 with the confirmation number of the second
  // payment.
  const pointsCents = rewards ? takePoints(call, account, paymentMethod, rewards, cents) : 0;
  if (pointsCents > 0) book(call, account, { day, cents: pointsCents, paidWith: { kind: "points" } });
  const payment = book(call, account, { day, cents: cents - pointsCents, paidWith, pausesAutopay });
  return {
    ...(payment.status === "POSTED" ? { paymentStatus: "POSTED", responseCode: "1" } : { responseCode: "2" }),
    confirmationNumber: payment.confirmationNumber,
    billingInfoAmountPaid: amountOf(cents),
  };
}

/** Only the card that pays gives its points, and it pays a part itself. */
function takePoints(
  call: Call,
  account: Account,
  method: PaymentSelection,
  rewards: { token: string; amount: string },
  totalCents: number,
): number {
  const id = "profile" in method ? method.profile.paymentMethodId : undefined;
  const card = ledgerOf(call, account).methods.find(
    (each): each is StoredCard => each.id === id && rewardsTokenOf(each) === rewards.token,
  );
  const cents = centsOf(rewards.amount);
  // The points must stay below the total, so of 5000 cents they cover at most 4999. NaN fails the
  // comparisons and is refused.
  if (!card?.pointsCents || !(cents >= 0 && cents <= card.pointsCents && cents < totalCents))
    return refuseInput("Too many points");
  // This lowers the stored card's own balance, so a second call would take the points again.
  card.pointsCents -= cents;
  return cents;
}

export default defineRoutes({
  [`GET ${oneClickPayment}`]: (call) =>
    oneClickPaymentData(call, ownAccount(call.customer, call.query.selectedAcct)),

  [`POST ${oneClickPayment}`]: pay,

  [`POST ${getPaymentEligibility}`]: (call) => {
    // The date sent is the one for cards; pay holds a bank account to its own latest day.
    const { maySchedule, latestDay } = paymentLimitsOf(call, call.account);
    return { schedulePaymentAllowed: maySchedule, latestPaymentDate: utcMidnight(latestDay.card) };
  },
});
