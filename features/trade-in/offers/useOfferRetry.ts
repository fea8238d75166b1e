import { useNewest } from "@quarvel/core/utils/hooks";
import { RetryPositions, useToastMessage } from "@quarvel/ui/library/toast";
import { useIsFocused } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { HylatimeOut } from "./names";
import { TradeInContext } from "./TradeInContext";

/** Says on this page that the partner's offer did not come, for as long as it has not, and offers another try. */
export function useOfferRetry(
  error: Error | undefined,
  retry: () => void,
  report?: (title: string | undefined) => void,
): void {
  const { labels } = useContext(TradeInContext);
  const toasts = useToastMessage();
  const isInFront = useIsFocused();
  const newest = useNewest({ retry, report, toasts, texts: labels?.deviceConditionError });
  useEffect(() => {
    if (error) newest.current.report?.(newest.current.texts?.title);
  }, [error, newest]);
  useEffect(() => {
    if (!error || !isInFront) return;
    const { title, message, tryAgainCtaText } = newest.current.texts ?? {};
    newest.current.toasts.showToastNetworkError({
      error,
      errorLabels: { errorTitle: title, errorText: message, warningTitle: title, warningText: message },
      toastCustomTimeout: HylatimeOut,
      // It lies over the page's end, and with it over other ways on.
      showCloseButton: true,
      shouldRetry: true,
      actionData: {
        action: () => newest.current.retry(),
        actionButtonLabel: tryAgainCtaText,
        actionPosition: RetryPositions.RIGHT,
      },
    });
    // It must not offer another try for a phone that the customer has left.
    return () => newest.current.toasts.genericShowToast({ show: false });
  }, [error, isInFront, newest]);
}
