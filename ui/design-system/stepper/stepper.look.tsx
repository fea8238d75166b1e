/*
 * Shows the stepper with whole progress and a caption, with a half-filled segment, with progress
 * beyond the total, where all four segments are full, and as one continuous bar.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { ProgressStepper } from "./ProgressStepper";

export default function StepperSheet() {
  const background = useColors("uiRibbonBackgroundWhite");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      <ProgressStepper progress={2} total={5} label="Step 2 of 5" />
      <ProgressStepper progress={2.5} total={5} />
      <ProgressStepper progress={7} total={4} />
      <ProgressStepper variation="continuous" progress={30} total={100} label="Setting up your gateway" />
    </View>
  );
}
