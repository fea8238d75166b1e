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
  const hasHomeAnimation = useFeatureFlagEnabled("SVC_DYNAMIC_HOME_ANIMATION");
  const isNewestHome = useFeatureFlagEnabled("SVC_ENABLE_HOME_DOMAIN");
  const hasOwnTabBar = useFeatureFlagEnabled("SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION");
  return {
    // Only the dynamic home page lets its bars slide in. The first tab set has the standard bar, which stands still.
    isAnimateBottomBarEnabled: hasHomeAnimation && hasOwnTabBar && !isNewestHome,
    isCurvedBarEnabled: isCurvedBarShown.useValue(),
  };
}
