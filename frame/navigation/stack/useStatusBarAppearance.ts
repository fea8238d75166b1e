import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StatusBar } from "react-native";

/** Keeps the phone's status bar readable over the calling screen. */
export function useStatusBarAppearance(isDarkTextInLightMode?: boolean) {
  const isDark = useIsDarkMode();
  const isRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  // The ribbon lies behind the status bar and is blue in both schemes.
  const isOverRibbon = isRibbon && isDarkTextInLightMode === undefined;
  const isDarkText = !isOverRibbon && isDark !== (isDarkTextInLightMode ?? true);

  useEffect(() => {
    StatusBar.setBarStyle(isDarkText ? "dark-content" : "light-content");
  });
}
