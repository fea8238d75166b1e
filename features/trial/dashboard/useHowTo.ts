import { useReportedWindow } from "@quarvel/core/analytics";
import type { HowToItem } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";

/** Which of the windows is open. Its words stay until it has slid away. */
export function useHowTo() {
  const [shown, setShown] = useState<HowToItem>();
  const [isVisible, setIsVisible] = useState(false);
  useReportedWindow(isVisible ? shown?.analyticsPageLoad : undefined);
  return {
    shown,
    isVisible,
    open(item: HowToItem) {
      reportClick(item.analyticsLinkClick);
      setShown(item);
      setIsVisible(true);
    },
    close: () => setIsVisible(false),
  };
}
