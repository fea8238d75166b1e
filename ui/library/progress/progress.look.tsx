/*
 * Sample sheet of the progress bars: a thin top bar, both kinds of tracker, and status bars with
 * and without a fixed width.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ProgressBarNative } from "./ProgressBarNative";
import { ProgressTracker, ProgressTrackerVariant } from "./ProgressTracker";
import { TopProgressBar } from "./TopProgressBar";

/**
 * The first tracker has one step done and is labelled "Step 2 of 4", since `currentStep` counts
 * finished steps and not the one in hand.
 */
export default function ProgressSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <TopProgressBar progress={50} />
      <ProgressTracker currentStep={1} totalSteps={4} label="Step 2 of 4" />
      <ProgressTracker currentStep={2} totalSteps={4} variant={ProgressTrackerVariant.SEGMENTED} />
      {["green", "orange", "red"].map((color) => (
        <ProgressBarNative key={color} color={color} progress={0.6} height={8} borderWidth={1} />
      ))}
      <ProgressBarNative progress={0.6} width={120} />
    </View>
  );
}
