/*
 * Draws the one or two buttons under a coach mark and reports which way the user wants to go. It
 * stores nothing: the step comes in as a prop, and the owner must pass a new one after each
 * report. On the last step the forward button changes its icon and label to "close" but still
 * reports "next", so the owner has to end the tour there.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { CloseIconSvg } from "@quarvel/ui/icons/ds";
import { useCallback } from "react";
import type { ColorValue } from "react-native";
import { ArrowLeft, ArrowRight } from "./arrows";
import { CoachMarkConstants } from "./coachMarkConstants";
import { translate } from "./texts";

const { ForwardArrow, CloseSmall } = CoachMarkConstants.IconSizes;

export type CoachMarkProgress = "previous" | "next";

export type CoachMarkBtnManagerProps = {
  /** Counts from 1. */
  currentStep: number;
  totalSteps: number;
  /** After the last step, "next" closes the tour. */
  handleProgress: (progress: CoachMarkProgress) => void;
  /**
   * Just the icon colour is read, so a caller may hand over its whole style table.
   */
  styles?: { iconInnerStyle?: { color?: ColorValue } };
};

/** The buttons that lead through a tour. */
export function CoachMarkBtnManager({
  currentStep,
  totalSteps,
  handleProgress,
  styles,
}: CoachMarkBtnManagerProps) {
  // With "at least", a step beyond the total also shows "close". For step 1 of 1 that is the lone
  // button.
  const isLast = currentStep >= totalSteps;
  const color = styles?.iconInnerStyle?.color;
  // The icon function keeps its identity until the step becomes the last or the colour changes.
  const nextIcon = useCallback(
    () =>
      isLast ? (
        <CloseIconSvg size={CloseSmall} color={color ?? "#0072B2"} />
      ) : (
        <ArrowRight size={ForwardArrow} color={color} />
      ),
    [isLast, color],
  );

  return (
    <>
      {currentStep > 1 && (
        <Button
          variant="secondary"
          type="icon"
          size="small"
          testID="back-button"
          accessibilityLabel={translate("coachMark.back")}
          icon={(_size, iconColor) => <ArrowLeft size={ForwardArrow} color={iconColor} />}
          onPress={() => handleProgress("previous")}
        />
      )}
      <Button
        variant="primary"
        type="icon"
        size="small"
        testID="next-button"
        accessibilityLabel={translate(isLast ? "coachMark.close" : "coachMark.next")}
        icon={nextIcon}
        onPress={() => handleProgress("next")}
      />
    </>
  );
}
