/*
 * Loads the question's words when its sheet opens, reports the page load and deals with words that
 * do not come. A failure shows a toast through the sheet's own functions and hides the sheet 3
 * seconds later.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import {
  type ConfirmationLabels,
  type ScreenLabels,
  useLazyGetLabelsAndAnalyticsByScreenIdQuery,
} from "@quarvel/features/call-assistant/common";
import { RejectedCallsSheetsIds, ScreenIds } from "@quarvel/features/call-assistant/names";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { useToastMessageInsideModal } from "@quarvel/ui/library/toast";
import { useEffect, useState } from "react";

const READING_MS = 3000;

/** The texts of the question whether a topic may leave the list. Without them it closes by itself. */
export function useAllowConfirmationModal() {
  const [getLabels, { data, isFetching, isError }] = useLazyGetLabelsAndAnalyticsByScreenIdQuery();
  const [toasts, setToastMessagesFuncs] = useToastMessageInsideModal();
  const [isOpen, setIsOpen] = useState(false);
  // On a second opening data may still hold the earlier answer, so isFetching holds the report
  // back until the new one is there.
  useReportedWindow(isOpen && !isFetching && !isError ? data?.analytics?.analyticsPageLoad : undefined);

  function onOpen() {
    void getLabels(ScreenIds.ALLOW_CONFIRMATION_MODAL);
    setIsOpen(true);
  }

  useEffect(() => {
    if (!isError) return;
    toasts.current.showToastGeneralError?.();
    const timer = setTimeout(
      () => void SheetManager.hide(RejectedCallsSheetsIds.CONFIRMATION_MODAL),
      READING_MS,
    );
    // Runs when isError changes or the component goes, so a pending hide is dropped with the
    // failure it belongs to.
    return () => clearTimeout(timer);
  }, [isError, toasts]);

  return {
    onOpen,
    onClose: () => setIsOpen(false),
    data: data as ScreenLabels<ConfirmationLabels> | undefined,
    isFetching,
    isError,
    toasts,
    setToastMessagesFuncs,
  };
}
