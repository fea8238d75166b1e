/*
 * Turns scroll directions into the places of the browser's two bars. followScroll moves the
 * navigation bar alone, showBars the header as well, and the flags that they set drive the
 * animated styles.
 */
import { ScrollDirection, setScrollDirection } from "@quarvel/core/utils/hooks";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { useCallback, useState } from "react";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TITLE_BAR_HEIGHT, WEBVIEW_NAV_BAR_MARGIN_BOTTOM } from "./browserLayout";

const TIMING = { duration: Motion.dur300 };

/**
 * The navigation bar floats over the page and makes room while that is scrolled down. The header stays, with the way
 * out, unless a page asks for the whole screen.
 */
export function useBrowserBars() {
  const { top } = useSafeAreaInsets();
  const navbarTravel = WEBVIEW_NAV_BAR_MARGIN_BOTTOM + useBottomPaddingStyle().paddingBottom;
  const [isHeaderShown, setIsHeaderShown] = useState(true);
  const [isNavbarShown, setIsNavbarShown] = useState(true);
  const [showHeaderBorder, setShowHeaderBorder] = useState(false);

  const followScroll = useCallback((direction: ScrollDirection) => {
    // Passed on beyond this hook, too, to whatever else follows the scroll direction.
    setScrollDirection(direction);
    setIsNavbarShown(direction !== ScrollDirection.Down);
    // The border is only proposed here; it changes when the caller passes the answer to
    // setShowHeaderBorder.
    return { shouldShowHeaderBorder: direction !== ScrollDirection.Initial };
  }, []);

  const showBars = useCallback(
    (direction: ScrollDirection) => {
      setIsHeaderShown(direction !== ScrollDirection.Down);
      return followScroll(direction);
    },
    [followScroll],
  );

  const header = isHeaderShown ? 1 : 0;
  // A hidden header keeps the navigation bar away as well: after showBars(Down), followScroll(Up)
  // brings back neither, only showBars does.
  const navbar = isNavbarShown && isHeaderShown ? 1 : 0;
  // Hidden means moved up by its whole height: with an inset of 40 and a title bar of 60, (0 - 1)
  // * 100 = -100; shown is 0.
  const headerAnimatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming((header - 1) * (top + TITLE_BAR_HEIGHT), TIMING) }],
  }));
  const titleBarAnimatedStyles = useAnimatedStyle(() => ({ opacity: withTiming(header, TIMING) }));
  const navbarAnimationStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming((1 - navbar) * navbarTravel, TIMING) }],
  }));

  return {
    isHeaderShown,
    showHeaderBorder,
    setShowHeaderBorder,
    followScroll,
    showBars,
    headerAnimatedStyle,
    titleBarAnimatedStyles,
    navbarAnimationStyle,
  };
}
