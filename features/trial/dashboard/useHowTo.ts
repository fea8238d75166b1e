import type { HowToItem } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { useModalPageLoad } from "./useModalPageLoad";

/** Which of the windows is open. Its words stay until it has slid away. */
export function useHowTo() {
  const [shown, setShown] = useState<HowToItem>();
  const [isVisible, setIsVisible] = useState(false);
  useModalPageLoad(shown?.analyticsPageLoad, isVisible);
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
