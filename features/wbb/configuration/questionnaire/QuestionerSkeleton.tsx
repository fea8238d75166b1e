/*
 * Stands in for the first question while the questions load, inside the same frame, so the close
 * button already works. It reports once, after mounting, that it is shown.
 */
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { QuestionFrame } from "./QuestionFrame";

interface QuestionerSkeletonProps {
  earlierFailures: number;
  /**
   * Called on mounting only; a function passed later is not called.
   */
  onSkeletonShown?: () => void;
}

/** The first question to come. */
export function QuestionerSkeleton({ earlierFailures, onSkeletonShown }: QuestionerSkeletonProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => onSkeletonShown?.(), []);
  // The number of questions is unknown yet, and 0 steps makes the bar a placeholder, where leaving
  // the number out would remove it. The grey lines are one element for a screen reader, announced
  // by the loading label.
  return (
    <QuestionFrame numberOfSteps={0} earlierFailures={earlierFailures}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={text("wbbQuestionnaire.loading")}
        style={styles.lines}
      >
        <LoaderSkeletonElement fixedHeight={72} cornerRadius={BorderRadius._16} />
        <LoaderSkeletonElement fixedHeight={48} cornerRadius={BorderRadius._16} />
        <LoaderSkeletonElement fixedHeight={48} cornerRadius={BorderRadius._16} />
      </View>
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({ lines: { gap: 16 } });
