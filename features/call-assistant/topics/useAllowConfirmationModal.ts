import { AnalyticsManager } from "@quarvel/core/analytics";
import { until } from "@quarvel/core/utils/pure";
import {
  type ConfirmationLabels,
  type ScreenLabels,
  useLazyGetLabelsAndAnalyticsByScreenIdQuery,
} from "@quarvel/features/call-assistant/common";
import { RejectedCallsSheetsIds, ScreenIds } from "@quarvel/features/call-assistant/names";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { useToastMessageInsideModal } from "@quarvel/ui/library/toast";
import { useEffect } from "react";

const READING_MS = 3000;

/** The texts of the question whether a topic may leave the list. Without them it closes by itself. */
export function useAllowConfirmationModal() {
  const [getLabels, { data, isFetching, isError }] = useLazyGetLabelsAndAnalyticsByScreenIdQuery();
  const [toasts, setToastMessagesFuncs] = useToastMessageInsideModal();

  async function onOpen() {
    const [, answer] = await until(getLabels(ScreenIds.ALLOW_CONFIRMATION_MODAL).unwrap());
    const pageLoad = answer?.analytics?.analyticsPageLoad;
    if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad);
  }

  useEffect(() => {
    if (!isError) return;
    toasts.current.showToastGeneralError?.();
    const timer = setTimeout(
      () => void SheetManager.hide(RejectedCallsSheetsIds.CONFIRMATION_MODAL),
      READING_MS,
    );
    return () => clearTimeout(timer);
  }, [isError, toasts]);

  return {
    onOpen,
    data: data as ScreenLabels<ConfirmationLabels> | undefined,
    isFetching,
    isError,
    toasts,
    setToastMessagesFuncs,
  };
}
