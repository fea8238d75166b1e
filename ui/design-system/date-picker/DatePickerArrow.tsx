/*
 * Draws the arrow for one direction, or an empty box when that direction is disabled. It takes no
 * presses itself, as the calendar wraps it in a button.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { singleDateDatePickerTestIds as ids } from "./datePickerTestIds";

export const ArrowDirection = { Left: "left", Right: "right" } as const;
export type ArrowDirection = (typeof ArrowDirection)[keyof typeof ArrowDirection];

type DatePickerArrowProps = {
  direction: ArrowDirection;
  /**
   * Both flags come in whichever way the arrow points, and the other one is ignored. A flag left
   * out counts as enabled.
   */
  arrowLeftDisabled?: boolean;
  arrowRightDisabled?: boolean;
};

export function DatePickerArrow({ direction, arrowLeftDisabled, arrowRightDisabled }: DatePickerArrowProps) {
  const [isDisabled, placeHolderId, arrowId, Chevron] =
    direction === ArrowDirection.Right
      ? [arrowRightDisabled, ids.rightArrowPlaceHolder, ids.rightArrow, MyQuarvelIcons.ChevronRight]
      : [arrowLeftDisabled, ids.leftArrowPlaceHolder, ids.leftArrow, MyQuarvelIcons.ChevronLeft];

  if (isDisabled) return <View testID={placeHolderId} style={styles.placeHolder} />;
  return (
    <View accessible testID={arrowId}>
      <Chevron size={Space.lg} colorKey="iconActive" />
    </View>
  );
}

/**
 * As large as the chevron, so the month's title does not shift when an arrow goes.
 */
const styles = StyleSheet.create({ placeHolder: { width: Space.lg, height: Space.lg } });
