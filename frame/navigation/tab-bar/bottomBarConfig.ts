import { Live } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useLayoutEffect } from "react";

const isCurvedBarShown = new Live(false);

/** The curved bar lies over the page, which leaves room for it. */
export function useAnnounceCurvedBar() {
  useLayoutEffect(() => {
    isCurvedBarShown.value = true;
    return () => {
      isCurvedBarShown.value = false;
    };
  }, []);
}

export function useBottomBarConfig() {
  return {
    isAnimateBottomBarEnabled: useFeatureFlagEnabled("SVC_DYNAMIC_HOME_ANIMATION"),
    isCurvedBarEnabled: isCurvedBarShown.useValue(),
  };
}
