/*
 * Wraps a bar drawn by its caller in what does not depend on the look, and supplies the limit and
 * the styles that the looks build on. The caller passes its own props through, so the spoken
 * progress and the drawn one come from the same numbers.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { translate } from "./texts";

export type ProgressStepperProps = {
  /** How much is done, in segments. */
  progress: number;
  total: number;
  /** The caption below the bar. */
  label?: string;
  testID?: string;
};

const PROGRESS_STEPPER_HEIGHT = 4;

/** What both looks share: the caption, and the progress for screen readers. */
export function ProgressStepperContainer({
  progress,
  total,
  label,
  testID,
  children,
}: ProgressStepperProps & { children: ReactNode }) {
  // The progressbar role sits on the inner view, so the caption stays outside it while its text
  // also names the bar. Progress 2.5 of 4 is announced as 2.
  return (
    <View testID={testID}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={label || translate("progressStepper.progress")}
        aria-valuemin={0}
        aria-valuemax={total}
        // Phones take whole numbers only.
        aria-valuenow={Math.floor(limitProgress(progress, total))}
      >
        {children}
      </View>
      {label && (
        <View style={{ paddingTop: Space.xs }}>
          <Text text={label} styleName="bodyXsRegular" customStyle={{ marginTop: Space.xs }} />
        </View>
      )}
    </View>
  );
}

/**
 * Keeps progress between 0 and the total: 7 of 3 becomes 3, and -1 of 2 becomes 0.
 */
export const limitProgress = (progress: number, total: number) => Math.min(Math.max(progress, 0), total);

/**
 * The fill has no width here; each look adds it as a percentage of the bar.
 */
export const useBarStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", gap: Space.xs },
  bar: {
    flex: 1,
    height: PROGRESS_STEPPER_HEIGHT,
    borderRadius: BorderRadius._8,
    backgroundColor: colors.graysBlack20,
    overflow: "hidden",
  },
  fill: { height: "100%", borderRadius: BorderRadius._8, backgroundColor: colors.surfaceActive },
}));
