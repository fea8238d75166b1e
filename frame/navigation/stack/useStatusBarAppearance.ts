import { isWeb } from "@quarvel/platform/device";
import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { useInsertionEffect, useRef } from "react";
import { StatusBar, type StatusBarProps } from "react-native";

type Entry = ReturnType<typeof StatusBar.pushStackEntry>;

/** The colour of the phone's clock and battery over the calling screen, and over all that wish for no other. */
export function useStatusBarAppearance(isDarkTextInLightMode = true) {
  const isDarkText = useIsDarkMode() !== isDarkTextInLightMode;
  const entry = useRef<Entry>(undefined);

  // Before the effects of what the screen holds: a page's own `<StatusBar>` lies over this entry.
  useInsertionEffect(() => {
    if (isWeb) return;
    const wish: StatusBarProps = { barStyle: isDarkText ? "dark-content" : "light-content" };
    entry.current = entry.current
      ? StatusBar.replaceStackEntry(entry.current, wish)
      : StatusBar.pushStackEntry(wish);
  }, [isDarkText]);
  useInsertionEffect(
    () => () => {
      if (entry.current) StatusBar.popStackEntry(entry.current);
      entry.current = undefined;
    },
    [],
  );
}
