/*
 * Renders a looping spinner, a line of text and then the children. There is no container, so the
 * parent's layout places them. The spinner gets no progress role or label here; a screen reader
 * learns of the wait from the text, which is announced on mount.
 */
import { announce } from "@quarvel/platform/accessibility";
import { AppAnimationPlayer, type AppLottiePlayerProps } from "@quarvel/ui/design-system/animation";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useEffect } from "react";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { useSpinnerSource } from "./Spinner";

interface SpinnerLoaderWithTextProps {
  /** Also said by a screen reader when the spinner appears. */
  text?: string;
  textTestID?: string;
  numberOfLines?: number;
  customTextStyle?: StyleProp<TextStyle>;
  /**
   * Laid over the default style, so it can change the height or the margin.
   */
  customSpinnerStyle?: StyleProp<ViewStyle>;
  /**
   * Covers its strip by default; PleaseWaitLoader asks for "contain", which keeps the whole
   * animation in view.
   */
  resizeMode?: AppLottiePlayerProps["resizeMode"];
  children?: ReactNode;
}

/** A spinner over a line that says what is going on. */
export function SpinnerLoaderWithText({
  text,
  textTestID,
  numberOfLines = 1,
  customTextStyle,
  customSpinnerStyle,
  resizeMode = "cover",
  children,
}: SpinnerLoaderWithTextProps) {
  const { GRAY_800 } = useColors();
  const source = useSpinnerSource();
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once
  useEffect(() => {
    // A text that comes or changes after the mount is drawn but not announced, and an empty one is
    // skipped.
    if (text) announce(text);
  }, []);
  return (
    <>
      <AppAnimationPlayer
        type="lottie"
        source={source}
        autoPlay
        loop
        resizeMode={resizeMode}
        testID="lottieSpinnerLoaderTestID"
        style={[styles.spinner, customSpinnerStyle]}
      />
      <TextWithStyle
        text={text}
        styleName="bodySmRegular"
        numberOfLines={numberOfLines}
        testID={textTestID}
        customStyle={[{ color: GRAY_800 }, customTextStyle]}
      />
      {children}
    </>
  );
}

/**
 * The width follows the parent while the height is fixed, so resizeMode decides how the animation
 * fits the strip.
 */
const styles = StyleSheet.create({
  spinner: { width: "100%", height: Spacing["3XL"], marginBottom: Spacing.XL },
});
