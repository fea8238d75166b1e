/*
 * Draws the arrow for one side of the calendar, or an empty box when that side is disabled. The
 * direction picks the flag, the test ids and the picture together; presses are not handled here.
 */
import { ArrowDirection } from "@quarvel/ui/design-system/date-picker";
import { LeftArrowSVG, RightArrowSVG } from "@quarvel/ui/library/modal";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { calendarTestIds as ids } from "./calendarTestIds";

interface CalendarArrowProps {
  direction: ArrowDirection;
  arrowLeftDisabled?: boolean;
  arrowRightDisabled?: boolean;
}

const SIDE = 25;

export function CalendarArrow({ direction, arrowLeftDisabled, arrowRightDisabled }: CalendarArrowProps) {
  const { HIGH_EMPHASIS } = useColors();
  const [isDisabled, placeHolderId, arrowId, Arrow] =
    direction === ArrowDirection.Right
      ? [arrowRightDisabled, ids.rightArrowPlaceHolder, ids.rightArrow, RightArrowSVG]
      : [arrowLeftDisabled, ids.leftArrowPlaceHolder, ids.leftArrow, LeftArrowSVG];

  // The box is 25 by 25 like the arrow, so what stands beside it does not move.
  if (isDisabled) return <View testID={placeHolderId} style={{ width: SIDE, height: SIDE }} />;
  return (
    <View accessible testID={arrowId}>
      <Arrow size={SIDE} color={HIGH_EMPHASIS} />
    </View>
  );
}
