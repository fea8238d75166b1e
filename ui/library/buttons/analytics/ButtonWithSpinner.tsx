/*
 * A button whose text gives way to a spinner while its action runs. showSpinner drives everything:
 * it marks the frame as busy, mounts the spinner and starts the fades, which share a single
 * progress value. Presses go straight to the caller's onPress, with no analytics in between.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { ButtonFrame, ButtonSpinner } from "@quarvel/ui/design-system/button";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { ButtonProps } from "./Button";
import { ContainerButtonStyle, TextButtonStyle } from "./buttonTypes";

type ButtonWithSpinnerProps = Pick<
  ButtonProps,
  "text" | "onPress" | "disabled" | "buttonType" | "buttonId" | "testID" | "customStyle"
> & {
  /** The action is under way: the button keeps its size and takes no presses. */
  showSpinner?: boolean;
  /**
   * Makes the change to the spinner immediate as well.
   */
  supressAnimation?: boolean;
};

export const buttonWithSpinnerTestIds = createIdsMap(
  ["buttonWithSpinner", "buttonWithSpinnerLottieTestId", "buttonTextTestId"],
  "ButtonWithSpinner",
);

/**
 * testID falls back to buttonId and then to the fixed id. What is left in "press" is onPress and
 * disabled.
 */
export function ButtonWithSpinner({
  text,
  buttonType = ButtonType.BIG_BLUE,
  buttonId,
  testID = buttonId ?? buttonWithSpinnerTestIds.buttonWithSpinner,
  customStyle,
  showSpinner = false,
  supressAnimation = false,
  ...press
}: ButtonWithSpinnerProps) {
  const containerStyle = ContainerButtonStyle(buttonType);
  // Also colours the spinner. Each branch of TextButtonStyle sets a colour, so the String
  // conversion below does not meet undefined.
  const labelStyle = TextButtonStyle(buttonType);
  const { textFade, spinnerFade } = useAnimations(showSpinner, !supressAnimation);
  return (
    <ButtonFrame
      variant="frameless"
      testID={testID}
      accessibilityLabel={text}
      isBusy={showSpinner}
      shape={() => styles.container}
      style={[containerStyle, customStyle]}
      {...press}
    >
      {() => (
        <>
          <Animated.View style={textFade}>
            <TextWithStyle
              testID={buttonWithSpinnerTestIds.buttonTextTestId}
              text={text}
              styleName="bodyMedium"
              customStyle={[styles.label, labelStyle]}
            />
          </Animated.View>
          {showSpinner && (
            <Animated.View
              testID={buttonWithSpinnerTestIds.buttonWithSpinnerLottieTestId}
              style={[styles.spinner, spinnerFade]}
            >
              <ButtonSpinner color={String(labelStyle.color)} />
            </Animated.View>
          )}
        </>
      )}
    </ButtonFrame>
  );
}

/** The text fades out, then the spinner in; the way back takes no time. */
function useAnimations(isBusy: boolean, isAnimated: boolean) {
  const fadesDone = useSharedValue(0);
  useEffect(() => {
    // Two fades in a row, each with Motion.dur100 to itself.
    const duration = isAnimated ? 2 * Motion.dur100 : 0;
    // Linear, so that the halfway point in time is also the halfway point in value. Assigning a
    // plain 0 stops a fade that is still running and brings the text back at once.
    fadesDone.value = isBusy ? withTiming(2, { duration, easing: Easing.linear }) : 0;
  }, [isBusy, isAnimated, fadesDone]);
  // Progress runs from 0 to 2, and clamping splits it in two. At 0.5 the text is at 0.5 and the
  // spinner at 0; at 1 both are at 0; at 1.5 the spinner is at 0.5. So they never show together.
  return {
    textFade: useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - fadesDone.value) })),
    spinnerFade: useAnimatedStyle(() => ({ opacity: Math.max(0, fadesDone.value - 1) })),
  };
}

/**
 * The spinner is out of the layout and the faded text stays in it, which is how the button keeps
 * its size.
 */
const styles = StyleSheet.create({
  container: { alignSelf: "stretch" },
  label: { margin: Spacing.M, textAlign: "center" },
  spinner: { position: "absolute" },
});
