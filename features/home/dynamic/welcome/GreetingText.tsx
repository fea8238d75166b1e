/*
 * Draws the greeting with a sparkle and animates both whenever the text changes. The text serves
 * as React key, so a new one mounts a fresh Arrival whose progress starts at 0, while the
 * container stays. One shared value drives both animations, which keeps them in step. Without a
 * text the container remains and holds its height.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

const GreetingLottieTestId = createIdsMap(
  ["container", "sparkleLottie", "greetingLottie", "greetingText"],
  "GreetingLottie",
);

/**
 * How far below its place the text starts.
 */
const RISE = Space.sm;

/** Each new text rises into view while the sparkle beside it turns. */
export const GreetingText = ({ text }: { text?: string }) => (
  <View testID={GreetingLottieTestId.container} style={styles.container}>
    {!!text && <Arrival key={text} text={text} />}
  </View>
);

/**
 * Plays once per mount. Given a new text without a new key it would swap the words with no
 * movement.
 */
function Arrival({ text }: { text: string }) {
  const [color, mint] = useColors("fixedTextInverseHeading", "colorBrandMint");
  const progress = useSharedValue(0);
  // Started after mounting, so the first frame shows the starting state. The shared value keeps
  // its identity, so later renders don't restart it.
  useEffect(() => {
    progress.value = withTiming(1, { duration: Durations.XL, easing: customEasing.efficientOutApp });
  }, [progress]);
  // From a quarter turn back to upright: progress 0 gives -90 degrees, 0.5 gives -45 and 1 gives
  // 0.
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${90 * (progress.value - 1)}deg` }] }));
  // Fades in while moving up: at progress 0.25 the text is a quarter opaque and three quarters of
  // RISE below its place.
  const rising = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: RISE * (1 - progress.value) }],
  }));

  return (
    <>
      <Animated.View testID={GreetingLottieTestId.sparkleLottie} style={[styles.sparkle, turning]}>
        <MyQuarvelIcons.Ai size={Space.xl} color={mint} />
      </Animated.View>
      <Animated.View testID={GreetingLottieTestId.greetingLottie} style={[styles.words, rising]}>
        <Text
          {...pageTitle}
          testID={GreetingLottieTestId.greetingText}
          accessibilityRole="header"
          styleName="heading2XlBold"
          maxFontSizeMultiplier={1.5}
          customStyle={{ color }}
          text={text}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  // Room for two lines, so that the cards stay where they are while the greetings change.
  container: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: Space.sm,
    minHeight: Space._6Xl,
    marginHorizontal: Space.lg,
  },
  sparkle: { marginTop: Space._2Xs },
  words: { flex: 1 },
});
