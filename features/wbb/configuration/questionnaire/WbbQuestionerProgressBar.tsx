/*
 * Draws the progress through the questions as a row of equal pieces, each of which fills by its
 * own animation. Without steps it draws a plain grey bar instead, which screen readers skip. With
 * steps, the row is one element for them and speaks the current step and the count.
 */
import { Motion, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { text } from "../texts";

const GAP = Space._2Xs;
/**
 * An upper bound, as the bar also takes at most 70% of its row: a row of 300 leaves it 210.
 */
const MAX_WIDTH = 216;

interface WbbQuestionerProgressBarProps {
  numberOfSteps: number;
  /** Counts from 1. */
  currentStep: number;
}

/** One piece for each question; without any it is a placeholder. */
export function WbbQuestionerProgressBar({ numberOfSteps, currentStep }: WbbQuestionerProgressBarProps) {
  const backgroundColor = useColors("grays300");
  if (numberOfSteps <= 0) {
    return (
      <View
        aria-hidden
        testID="questionerProgressbarSkeletonContainerTestId"
        style={[styles.track, styles.placeholder, { backgroundColor }]}
      />
    );
  }
  // The index counts from 0 and the step from 1, so step 2 of 3 fills indexes 0 and 1 and leaves
  // index 2 empty.
  return (
    <View
      accessible
      accessibilityLabel={text("wbbQuestionnaire.step", { step: currentStep, count: numberOfSteps })}
      testID="questionerProgressBarContainerTestId"
      style={styles.bar}
    >
      {Array.from({ length: numberOfSteps }, (_, index) => (
        <Step key={index} isFilled={index < currentStep} />
      ))}
    </View>
  );
}

function Step({ isFilled }: { isFilled: boolean }) {
  const [track, fill] = useColors("grays300", "surfaceActive");
  // Starts at 0 even for a filled piece, so the fill grows from empty whenever the piece is
  // mounted.
  const percent = useSharedValue(0);
  useEffect(() => {
    percent.value = withTiming(isFilled ? 100 : 0, { duration: Motion.dur200, easing: Easing.linear });
  }, [isFilled, percent]);
  // The width is a percentage of the track, so the fill needs no measured size.
  const width = useAnimatedStyle(() => ({ width: `${percent.value}%` }));
  return (
    <View
      testID="questionerProgressbarStepContainerTestId"
      style={[styles.track, styles.step, { backgroundColor: track }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: fill }, width]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: GAP, width: MAX_WIDTH, maxWidth: "70%" },
  track: { height: 3, borderRadius: 2, overflow: "hidden" },
  placeholder: { width: 180 },
  step: { flex: 1 },
  fill: { height: 3, borderRadius: 2 },
});
