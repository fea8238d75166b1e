import { Live } from "@quarvel/core/config";
import { useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { useKeyboardHeight } from "@quarvel/platform/appearance";
import { isIos } from "@quarvel/platform/device";
import { Durations, Spacing, ZIndex } from "@quarvel/ui/theme";
import { createContext, type ReactNode, type Ref, useContext, useEffect, useState } from "react";
import { StyleSheet, type View } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useClearance } from "./clearance";

interface ToastPlaceProps {
  /** From the lower edge; never over the screen's buttons there or under the keyboard or the phone's own strip. */
  bottomOffset: number;
  /** What concerns the whole app stands above the toast of the page, or one would hide the other. */
  isUpper?: boolean;
  /** What a screen reader says when the toast appears; absent when the toast speaks for itself. */
  words?: readonly (string | undefined)[];
  ref?: Ref<View>;
  testID?: string;
  children: ReactNode;
}

/**
 * Off in a modal, which covers the page's buttons. Its toast passes to the page when it closes, and would be there twice
 * if it faded.
 */
export const IsToastOverPage = createContext(true);

/** How far the toast of the page or modal reaches up from the lower edge; 0 without one. */
const topOfLowerToast = new Live(0);

/** The place over a page, near its lower edge, where toasts appear. */
export function ToastPlace({ bottomOffset, isUpper = false, words, ref, testID, children }: ToastPlaceProps) {
  const { bottom } = useSafeAreaInsets();
  const isOverPage = useContext(IsToastOverPage);
  const clearance = useClearance();
  useReadAloud(words?.filter(Boolean).join(". "));

  const lowerToast = topOfLowerToast.useValue();
  const keyboard = useKeyboardHeight();
  // Android counts the keyboard from above its own strip.
  const keyboardTop = keyboard && keyboard + (isIos ? 0 : bottom);
  const taken = Math.max(bottom, keyboardTop, isOverPage ? clearance : 0, isUpper ? lowerToast : 0);
  const distance = Math.max(bottomOffset, taken + Spacing.XS);
  const [height, setHeight] = useState(0);
  const top = !isUpper && height ? distance + height : 0;
  useEffect(() => {
    if (!top) return;
    topOfLowerToast.value = top;
    return () => {
      topOfLowerToast.value = 0;
    };
  }, [top]);

  return (
    <Animated.View
      ref={ref as Ref<Animated.View>}
      testID={testID}
      exiting={isOverPage ? FadeOut.duration(Durations.S) : undefined}
      {...(words && spokenWhenShown)}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.place, { bottom: distance }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    left: Spacing.S,
    right: Spacing.S,
    zIndex: ZIndex.CONTENT_ON_TOP_OF_MODAL,
  },
});
