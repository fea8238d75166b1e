/*
 * Draws the calendar picture and lays a round mark over its lower right corner. Only the green
 * status gives the checked mark; the orange status and a missing one both give the cross.
 */
import { customFillCheckedCircle } from "@quarvel/ui/icons/status";
import { useColors, useDeprecatedColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { calendarIcon, redXCircleIcon } from "./calendarIcons";

export const CalendarStatusIconType = {
  GreenCheckedCircle: "GreenCheckedCircle",
  OrangeCrossCircle: "OrangeCrossCircle",
} as const;
export type CalendarStatusIconType = (typeof CalendarStatusIconType)[keyof typeof CalendarStatusIconType];

/** A calendar with a mark on its corner: the day is settled, or it is not. */
export function CalendarWithStatusIcon({ statusIconType }: { statusIconType?: CalendarStatusIconType }) {
  const { WHITE } = useColors();
  const { ALWAYS_DARK_GREEN, ALWAYS_DARK_ORANGE } = useDeprecatedColors();
  return (
    <View style={styles.calendar}>
      {calendarIcon()}
      <View testID="calendarWithStatus_testID" style={[styles.mark, { backgroundColor: WHITE }]}>
        {statusIconType === CalendarStatusIconType.GreenCheckedCircle
          ? customFillCheckedCircle(MARK_SIZE, ALWAYS_DARK_GREEN)
          : redXCircleIcon(MARK_SIZE, ALWAYS_DARK_ORANGE)}
      </View>
    </View>
  );
}

/**
 * The mark's corner radius of 20 is half of this size, which makes its ground a circle; change the
 * two together.
 */
const MARK_SIZE = { width: 40, height: 40 };

/**
 * The negative offsets push the mark 15 past the calendar's edges.
 */
const styles = StyleSheet.create({
  calendar: { alignSelf: "flex-start" },
  mark: { position: "absolute", right: -15, bottom: -15, borderRadius: 20 },
});
