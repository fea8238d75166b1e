import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { sendMakePaymentPageLoadUpdated } from "@quarvel/features/payments/analytics";
import {
  isDateInFuture,
  paymentDateSection,
  shouldDisableSwipeToPay,
  useSavedPaymentDay,
} from "@quarvel/features/payments/dates";
import { firstChoice, useMethodPicker } from "@quarvel/features/payments/methods";
import {
  type BillingService,
  FlowID,
  type OneClickPaymentData,
  PaymentEventTypes,
  type PaymentProfile,
  termsFor,
} from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import {
  rewardAmountAppliedSelector,
  rewardCardDetailsSelector,
  rewardOfferDetailsSelector,
  setRewardAmountApplied,
} from "@quarvel/features/payments/state";
import { useEffect, useState } from "react";
import { type AmountChoice, amountProblem } from "../amount/amountRules";
import { useLabel } from "../labels";
import { getTrueMax } from "../points/pointsRules";
import { useSubmission } from "../submit/useSubmission";

export type PaymentPageData = OneClickPaymentData & { service: BillingService };

/** What the customer has chosen on the payment page, in either generation, and what follows from it. */
export function usePaymentPage(data: PaymentPageData, isNewer: boolean, preferredMethod?: PaymentProfile) {
  const dispatch = useAppDispatch();
  const label = useLabel();
  const { service, paymentMethods = [], amountToPay } = data;
  const [amount, setAmount] = useState<AmountChoice>({
    type: "total",
    amountDue: amountToPay?.amountDue ?? "0.00",
  });
  const [method, setMethod] = useState(() => firstChoice(paymentMethods, preferredMethod));
  const submission = useSubmission(data, isNewer);
  const { amountDue } = amount;
  const terms = termsFor(data.termsAndConditions, PaymentEventTypes.PAYMENT_AUTHORIZATION);

  const offer = useAppSelector(rewardOfferDetailsSelector);
  const rewardsToken = useAppSelector(rewardCardDetailsSelector)?.rewardsToken ?? "";
  const pointsApplied = useAppSelector(rewardAmountAppliedSelector);

  const dateSection = paymentDateSection(data, {
    amountDue,
    methodType: method?.displayed.methodType,
    isRewardsPointsApplied: pointsApplied > 0,
  });
  const savedDay = useSavedPaymentDay();
  // What the row shows is what is sent: a saved day counts only while it may be chosen.
  const day =
    dateSection.state === "enabled" &&
    isDateInFuture(Tempo.today(), savedDay) &&
    savedDay <= dateSection.latestDay
      ? savedDay
      : undefined;

  const picker = useMethodPicker({
    flowID: FlowID.MAKE_PAYMENT,
    account: service,
    methods: paymentMethods,
    selected: method?.displayed,
    amount: amountDue,
    acceptCheck: data.acceptCheck,
    acceptCreditCard: data.acceptCreditCard,
    hasFutureDate: day !== undefined,
    eligibility: data.paymentMethodEligibility,
    analytics: data.analytics?.selectPaymentMethodFormResponse,
    saveAnalytics: data.analytics?.addPaymentMethodFormResponse,
    onChoose(choice) {
      setMethod(choice);
      submission.dismissRefusal();
      if (choice.isNew && "profile" in choice.selection)
        showPaymentToast("success", { title: label("methodStored") });
    },
  });

  useEffect(sendMakePaymentPageLoadUpdated, []);
  useEffect(() => () => void dispatch(setRewardAmountApplied(0)), [dispatch]);

  function updatePaymentAmount(choice: AmountChoice) {
    setAmount(choice);
    if (pointsApplied > getTrueMax(choice.amountDue, offer)) dispatch(setRewardAmountApplied(0));
  }

  function onPaymentSwipeSuccess() {
    if (!method) return;
    const amountPastDue = service.accountBalanceSummaryDetails?.amountPastDue;
    void submission.submit({
      account: { ...service, paymentAmountDetails: { type: amount.type, amountPastDue } },
      amountDue,
      method,
      day,
      termsAndConditions: terms && { tncId: terms.tncId, customerAgreement: terms.customerAgreement },
      rewards: pointsApplied > 0 ? { token: rewardsToken, amount: String(pointsApplied) } : undefined,
    });
  }

  const isBlocked = amountProblem(amountDue, data) !== undefined || picker.isLoading;
  return {
    data,
    terms,
    amount,
    updatePaymentAmount,
    method: method?.displayed,
    picker,
    dateSection,
    day,
    points: offer && { applied: pointsApplied, most: getTrueMax(amountDue, offer) },
    submission,
    onPaymentSwipeSuccess,
    isSwipeDisabled: shouldDisableSwipeToPay(method?.displayed, amountDue, isBlocked),
    /** Nothing can be changed while a payment is under way, or after it. */
    isLocked: submission.isUnderWay || submission.isSpent,
  };
}

export type PaymentPage = ReturnType<typeof usePaymentPage>;
