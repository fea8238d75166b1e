/*
 * Shows the steps done in a flow, either as one bar or as a row of segments, with an optional
 * label beneath. The row around the bars speaks to screen readers in steps, while the bars in it
 * stay silent. Both variants share one set of bar props and differ in how the steps become shares.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { ProgressBar, progressState } from "./ProgressBar";
import { translate } from "./texts";

/**
 * The value and the type share one name, so a single import gives both
 * `ProgressTrackerVariant.SEGMENTED` and the union of the two strings.
 */
export const ProgressTrackerVariant = { SEGMENTED: "segmented", CONTINUOUS: "continuous" } as const;
export type ProgressTrackerVariant = (typeof ProgressTrackerVariant)[keyof typeof ProgressTrackerVariant];

interface ProgressTrackerProps {
  /** How many steps are done. */
  currentStep: number;
  /**
   * Sets the number of segments and divides `currentStep` in the single bar. With 0 of 0 the
   * division gives NaN, which `ProgressBar` draws as empty.
   */
  totalSteps: number;
  variant?: ProgressTrackerVariant;
  /**
   * Seen under the bar and read out as its name; without it a screen reader hears the translated
   * default.
   */
  label?: string;
  unfilledColor?: string;
}

/** How far a customer has come in a flow of several steps. */
export function ProgressTracker({
  currentStep,
  totalSteps,
  variant = ProgressTrackerVariant.CONTINUOUS,
  label,
  unfilledColor,
}: ProgressTrackerProps) {
  const { BLUE, GRAY_300 } = useColors();
  // `isPart` stops each bar from announcing itself; otherwise four segments would be heard as four
  // progress bars beside the row's own.
  const bar = {
    isPart: true,
    testID: "progressTracker",
    color: BLUE,
    unfilledColor: unfilledColor ?? GRAY_300,
  };
  // With 2 of 4 steps done, segments 0 and 1 are full and 2 and 3 are empty, as `step` counts from
  // 0. The single bar gets 2 / 4 = 0.5 instead.
  const isSegmented = variant === ProgressTrackerVariant.SEGMENTED;
  return (
    <View testID="progressTrackerContainer" style={styles.container}>
      <View
        testID="progressTrackerList"
        {...progressState(label || translate("progressBar.progress"), currentStep, totalSteps)}
        style={styles.row}
      >
        {isSegmented ? (
          Array.from({ length: totalSteps }, (_, step) => (
            <ProgressBar key={step} {...bar} progress={step < currentStep ? 1 : 0} style={styles.segment} />
          ))
        ) : (
          <ProgressBar
            {...bar}
            progress={currentStep / totalSteps}
            animationType="spring"
            style={styles.whole}
          />
        )}
      </View>
      <TextWithStyle text={label} styleName="bodyXsRegular" customStyle={styles.label} />
    </View>
  );
}

/**
 * `flex: 1` shares the row evenly among the segments, whatever their number.
 */
const styles = StyleSheet.create({
  container: { alignSelf: "stretch", justifyContent: "flex-start" },
  row: { flexDirection: "row" },
  segment: { flex: 1, marginRight: Spacing["2XS"], marginBottom: Spacing.XS },
  whole: { flex: 1, marginBottom: Spacing.XS },
  label: { minHeight: Spacing.M },
});
