/*
 * Gathers what both pages need into one object: load state, labels, visible payments, the toggle
 * and the opened payment. The payments themselves stay in the store: getPaymentHistoryData is
 * awaited only for success or failure, and the selector brings in the result. Expansion, failure
 * and the opened payment are local state.
 */
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import {
  PaymentPageDestinationUrl,
  paymentHistoryPage,
  sendAnalyticsLinkClick,
  sendPaymentPageLoad,
} from "@quarvel/features/payments/analytics";
import type { PaymentActivity } from "@quarvel/features/payments/model";
import { getPaymentHistoryData } from "@quarvel/features/payments/openers";
import { selectPaymentHistory } from "@quarvel/features/payments/state";
import { useCallback, useEffect, useState } from "react";
import { labelsOf } from "./wording";

const SHOWN_AT_ONCE = 6;

export type History = ReturnType<typeof usePaymentHistory>;

/** The history that the opener left in the store; a page that was reached without it loads it. */
export function usePaymentHistory(accountNumber: string) {
  const stored = useAppSelector(selectPaymentHistory(accountNumber));
  const isLoaded = stored !== undefined;
  const [hasFailed, setHasFailed] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  // The details keep their payment while they slide away.
  const [details, setDetails] = useState<{ payment: PaymentActivity; isVisible: boolean }>();

  const load = useCallback(async () => {
    setHasFailed(false);
    // A falsy answer counts as failure. Because the flag was cleared first, a repeated failure is
    // a fresh change and is reported again by the effect below.
    setHasFailed(!(await getPaymentHistoryData(accountNumber)));
  }, [accountNumber]);
  useEffect(() => {
    // Reads the store at this moment rather than the rendered value, so the effect need not depend
    // on it and does not run again when data arrives.
    if (!getAppSelector(selectPaymentHistory(accountNumber))) void load();
  }, [accountNumber, load]);

  useEffect(() => {
    // Nothing is reported while loading; a history already in the store reports Success right
    // after the first render.
    if (isLoaded || hasFailed) sendPaymentHistoryPageLoad(isLoaded ? "Success" : "Failure", accountNumber);
  }, [isLoaded, hasFailed, accountNumber]);

  const all = stored?.paymentActivityList ?? [];
  const label = labelsOf(stored?.paymentHistoryLabels);
  const toggleText = label(
    isExpanded ? "paymentHistorySeeFewerPaymentsBtn" : "paymentHistorySeeMorePaymentsBtn",
  );

  // With nine payments, six are passed on and toggle is set; with six or fewer, toggle is false.
  // Stored data wins over an earlier failure.
  return {
    state: isLoaded ? "loaded" : hasFailed ? "failed" : "loading",
    load,
    label,
    caseLink: stored?.paymentHistoryLabels?.paymentHistoryCreateCaseLink,
    payments: isExpanded ? all : all.slice(0, SHOWN_AT_ONCE),
    toggle: all.length > SHOWN_AT_ONCE && {
      text: toggleText,
      isExpanded,
      onPress() {
        // Reports the words as they stood when pressed, before the state flips them.
        sendAnalyticsLinkClick(PaymentPageDestinationUrl.PAYMENT_HISTORY_PAGE, toggleText);
        setIsExpanded(!isExpanded);
      },
    },
    details: details && { ...details, onClose: () => setDetails({ ...details, isVisible: false }) },
    openDetails: (payment: PaymentActivity) => setDetails({ payment, isVisible: true }),
  } as const;
}

const sendPaymentHistoryPageLoad = (displayedMessage: "Success" | "Failure", accountNumber: string) =>
  sendPaymentPageLoad(
    paymentHistoryPage,
    { "page.attributes.displayedMessage": displayedMessage },
    accountNumber,
  );
