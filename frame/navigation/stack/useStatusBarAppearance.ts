import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StatusBar } from "react-native";

/** Keeps the phone's status bar readable over the calling screen. */
export function useStatusBarAppearance(isDarkTextInLightMode = true) {
  const isDark = useIsDarkMode();
  useEffect(() => {
    StatusBar.setBarStyle(isDark !== isDarkTextInLightMode ? "dark-content" : "light-content");
  });
}
