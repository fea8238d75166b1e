/*
 * Shows that an answer is on its way: the assistant's icon in a row with either the moving dots
 * or, behind a feature flag, words for the present step. The words run on two clocks that know
 * nothing of each other. A chain of timeouts moves the step, while a shared value fades the whole
 * text for as long as it is mounted.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AssistantIcon } from "@quarvel/features/assistant/bubbles";
import { Text } from "@quarvel/ui/design-system/text";
import { Motion, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from "react-native-reanimated";
import { text } from "../texts";
import { LoadingDots } from "./LoadingDots";

export function LoaderBubble({ isPause = false }: { isPause?: boolean }) {
  const isInWords = useFeatureFlagEnabled("SVC_ENABLE_VOZIDI_ANIMATED_TEXT_LOADER");
  // The row counts as one element for screen readers, so they get its fixed label and not the
  // changing words.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("assistantScreens.answer.waiting")}
      style={styles.row}
    >
      <AssistantIcon />
      {isInWords ? <TextLoaderBubble firstStep={isPause ? 1 : 0} /> : <LoadingDots />}
    </View>
  );
}

const STEPS = ["reading", "searching", "writing"] as const;
const STEP_MS = 1600;

/** Says what the assistant is doing, and stays at the last step for as long as it takes. A pause has no question to read. */
function TextLoaderBubble({ firstStep }: { firstStep: number }) {
  // The first step is read at mount only: a later change of isPause does not move words already on
  // show.
  const [step, setStep] = useState(firstStep);
  const opacity = useSharedValue<number>(Opacity.full);
  const breathing = useAnimatedStyle(() => ({ opacity: opacity.value }));

  useEffect(() => {
    // -1 repeats without end, and true runs each second pass backwards, so the text fades down in
    // 800 ms and comes back the same way instead of jumping to full.
    opacity.value = withRepeat(withTiming(Opacity._60, { duration: Motion.dur800 }), -1, true);
  }, [opacity]);
  // Each step sets the timer for the next. From step 0 the words change after 1600 and about 3200
  // ms. From step 1 they change once, and at step 2 no timer is set.
  useEffect(() => {
    if (step === STEPS.length - 1) return undefined;
    const timer = setTimeout(() => setStep(step + 1), STEP_MS);
    return () => clearTimeout(timer);
  }, [step]);

  const doing = text(`assistantScreens.answer.thinking.${STEPS[step] ?? STEPS[0]}`);
  return (
    <Animated.View style={[styles.words, breathing]}>
      <Text styleName="bodyBaseMedium" text={`${doing}…`} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: Space._2Xl },
  words: { flex: 1 },
});
