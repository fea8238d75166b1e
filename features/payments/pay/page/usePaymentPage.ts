/*
 * Keeps what the customer has picked as state and works out from it, at each render, what the page
 * shows and what a swipe sends. The amount comes first, because the method, the points, the date
 * section and the picker all depend on amountDue. Newer figures come in through the useFigures
 * callback, which passes them to renew and then carries the amount and the method over to them.
 * The swipe stays disabled while the figures are anything but current, and useSubmission supplies
 * the lock.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { Tempo, toCents } from "@quarvel/core/utils/pure";
import { sendMakePaymentPageLoadUpdated } from "@quarvel/features/payments/analytics";
import {
  eligibilityOn,
  isDateInFuture,
  paymentDateSection,
  shouldDisableSwipeToPay,
  useSavedPaymentDay,
  useToday,
} from "@quarvel/features/payments/dates";
import {
  choiceAmong,
  firstChoice,
  loadRewardOffer,
  useMethodPicker,
} from "@quarvel/features/payments/methods";
import { FlowID, PaymentEventTypes, type PaymentProfile, termsFor } from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { useState } from "react";
import {
  type AmountChoice,
  amountAskedIn,
  amountOf,
  amountProblem,
  choiceAfter,
} from "../amount/amountRules";
import { useLabel } from "../labels";
import { useFreshOffer, usePoints } from "../points/usePoints";
import { useSubmission } from "../submit/useSubmission";
import { useFigures } from "./useFigures";
import type { PaymentPageData } from "./usePageData";

/** What the customer has chosen on the payment page, in either generation, and what follows from it. */
export function usePaymentPage(
  data: PaymentPageData,
  renew: (newer: PaymentPageData) => void,
  isNewer: boolean,
  preferredMethod?: PaymentProfile,
) {
  const label = useLabel();
  const { service, paymentMethods = [] } = data;
  const [amountChoice, updatePaymentAmount] = useState<AmountChoice>({ type: "total" });
  const amount = amountOf(amountChoice, data);
  const [isTypingAmount, setIsTypingAmount] = useState(false);
  // The initialiser runs at the first render only. Later lists of methods reach this state through
  // the useFigures callback.
  const [choice, setChoice] = useState(() => firstChoice(paymentMethods, preferredMethod));
  const submission = useSubmission(data, isNewer);
  const { isLocked } = submission;
  const { amountDue } = amount;
  // A method with an allowedAmount counts for exactly that amount. With 50.00 allowed and 84.37
  // due, method is undefined while choice keeps it, so going back to 50.00 brings it back. Without
  // an allowedAmount, amountDue is compared with itself and never differs.
  const isMethodForOtherAmount = (choice?.allowedAmount ?? amountDue) !== amountDue;
  const method = isMethodForOtherAmount ? undefined : choice;
  const terms = termsFor(data.termsAndConditions, PaymentEventTypes.PAYMENT_AUTHORIZATION);

  const points = usePoints(amountDue, isTypingAmount);
  const hasPoints = points !== undefined && points.applied > 0;

  const today = useToday();
  const payment = {
    amountDue,
    methodType: method?.displayed.methodType,
    isRewardsPointsApplied: hasPoints,
  };
  const dateSection = paymentDateSection(data, payment, today);
  const savedDay = useSavedPaymentDay();
  // What the row shows is what is sent: a saved day counts only while it may be chosen.
  const day =
    dateSection.state === "enabled" && isDateInFuture(today, savedDay) && savedDay <= dateSection.latestDay
      ? savedDay
      : undefined;
  // True when a saved day still lies in the future but was turned down above, because the date
  // section isn't enabled or the day is after latestDay. A saved day that has passed doesn't count
  // as dropped.
  const isDayDropped = !day && isDateInFuture(today, savedDay);

  const picker = useMethodPicker({
    flowID: FlowID.MAKE_PAYMENT,
    account: service,
    methods: paymentMethods,
    selected: method?.displayed,
    amount: amountDue,
    acceptCheck: data.acceptCheck,
    acceptCreditCard: data.acceptCreditCard,
    hasFutureDate: day !== undefined,
    eligibility: day ? eligibilityOn(day, data) : undefined,
    analytics: data.analytics?.selectPaymentMethodFormResponse,
    saveAnalytics: data.analytics?.addPaymentMethodFormResponse,
    onChoose(chosen) {
      setChoice(chosen);
      submission.dismissRefusal();
      if (chosen.isNew && "profile" in chosen.selection)
        showPaymentToast("success", { title: label("methodStored"), toastCustomTimeout: 3 });
    },
  });

  const { figures, askAgain } = useFigures(data, submission.isSpent, (newer) => {
    renew(newer);
    // amountChoice and data are still the old ones here, so choiceAfter can set the figures before
    // and after side by side. The result is kept in a variable because the setter shows only at
    // the next render, while the reward offer below needs the new amount now.
    const newAmount = choiceAfter(amountChoice, data, newer);
    updatePaymentAmount(newAmount);
    const newChoice = choiceAmong(newer.paymentMethods, choice, data.paymentMethods);
    // Compared by identity: where choiceAmong hands back the same object, no state is set and no
    // reward offer is loaded.
    if (newChoice === choice) return;
    setChoice(newChoice);
    void loadRewardOffer(newChoice?.displayed, day ? undefined : amountOf(newAmount, newer).amountDue);
  });

  useReportPageOnFocus(sendMakePaymentPageLoadUpdated, [], true);
  // A payment on a later day passes no amount. The last argument is true only while no amount is
  // being typed, no points are applied and nothing is locked.
  useFreshOffer(method, day ? undefined : amountDue, !isTypingAmount && !hasPoints && !isLocked);

  function onPaymentSwipeSuccess() {
    if (!method || isLocked) return;
    const amountPastDue = service.accountBalanceSummaryDetails?.amountPastDue;
    void submission.submit({
      account: { ...service, paymentAmountDetails: { type: amount.type, amountPastDue } },
      amountDue,
      amountAsked: amountAskedIn(data),
      method,
      // Midnight may have passed a moment ago.
      day: isDateInFuture(Tempo.today(), day) ? day : undefined,
      termsAndConditions: terms && { tncId: terms.tncId, customerAgreement: terms.customerAgreement },
      rewards: hasPoints ? { token: points.token, amount: String(points.applied) } : undefined,
    });
  }

  // A missing method isn't among these reasons, as shouldDisableSwipeToPay gets the method
  // separately.
  const isBlocked = amountProblem(amountDue, data) !== undefined || picker.isLoading || figures !== "current";
  return {
    data,
    terms,
    amount,
    updatePaymentAmount,
    isTypingAmount,
    setIsTypingAmount,
    method: method?.displayed,
    isMethodForOtherAmount,
    picker,
    dateSection,
    day,
    /** The later day that the customer chose, when this payment can no longer be made on it. */
    droppedDay: isDayDropped && toCents(amountDue) ? savedDay : undefined,
    points,
    submission,
    figures,
    askAgain,
    onPaymentSwipeSuccess,
    isSwipeDisabled: shouldDisableSwipeToPay(method?.displayed, amountDue, isBlocked),
    isLocked,
  };
}

export type PaymentPage = ReturnType<typeof usePaymentPage>;
