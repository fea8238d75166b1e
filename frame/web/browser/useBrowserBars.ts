import { ScrollDirection, setScrollDirection } from "@quarvel/core/utils/hooks";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { useCallback, useState } from "react";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { HEADER_HEIGHT, WEBVIEW_NAV_BAR_MARGIN_BOTTOM } from "./browserLayout";

/** Header and navigation bar make room while the page is scrolled down, and come back when it is scrolled up. */
export function useBrowserBars() {
  const [areBarsShown, setAreBarsShown] = useState(true);
  const [showHeaderBorder, setShowHeaderBorder] = useState(false);

  const handleScroll = useCallback((direction: ScrollDirection) => {
    setScrollDirection(direction);
    setAreBarsShown(direction !== ScrollDirection.Down);
    return { shouldShowHeaderBorder: direction !== ScrollDirection.Initial };
  }, []);

  const shown = areBarsShown ? 1 : 0;
  const timing = { duration: Motion.dur300 };
  const headerAnimatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming((shown - 1) * HEADER_HEIGHT, timing) }],
  }));
  const titleBarAnimatedStyles = useAnimatedStyle(() => ({ opacity: withTiming(shown, timing) }));
  const navbarAnimationStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming((1 - shown) * WEBVIEW_NAV_BAR_MARGIN_BOTTOM, timing) }],
  }));

  return {
    areBarsShown,
    showHeaderBorder,
    setShowHeaderBorder,
    handleScroll,
    headerAnimatedStyle,
    titleBarAnimatedStyles,
    navbarAnimationStyle,
  };
}
