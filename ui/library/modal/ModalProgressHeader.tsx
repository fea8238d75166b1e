/*
 * Puts a progress tracker and a close button side by side in one row. The step comes from the
 * owner on each render and nothing is counted here; a press on the close button goes straight to
 * `cancelClick`.
 */
import { ProgressTracker, type ProgressTrackerVariant } from "@quarvel/ui/library/progress";
import { Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { IconTypes } from "./iconTypes";
import { ModalAction } from "./ModalAction";
import { ModalProgressHeaderTestIds } from "./modalTestIds";

interface ModalProgressHeaderProps {
  currentStep: number;
  /**
   * Spread onto the tracker as it stands, so a key added here becomes a prop of `ProgressTracker`.
   */
  stepsIndicator: { totalSteps: number; variant?: ProgressTrackerVariant };
  cancelClick?: () => void;
  testId?: string;
  customStyle?: StyleProp<ViewStyle>;
}

/** How far a flow has come, and the way out of it. */
export function ModalProgressHeader({
  currentStep,
  stepsIndicator,
  cancelClick,
  testId = ModalProgressHeaderTestIds.header,
  customStyle,
}: ModalProgressHeaderProps) {
  return (
    <View testID={testId} style={[styles.header, customStyle]}>
      <View testID={ModalProgressHeaderTestIds.stepProgressTracker} style={styles.tracker}>
        <ProgressTracker currentStep={currentStep} {...stepsIndicator} />
      </View>
      <ModalAction iconType={IconTypes.CLOSE} cancelClick={cancelClick} />
    </View>
  );
}

/**
 * The tracker's `flex: 1` takes the width that the close button leaves. Without it the tracker
 * would have no width to fill in this row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingLeft: Spacing.M,
    paddingRight: Spacing.XS,
  },
  tracker: { flex: 1, marginTop: Spacing.XS },
});
