/*
 * Draws one day of the calendar as a round button and hands its day back when pressed. It decides
 * nothing about the date: whether the day is marked, today or out of range comes in from the
 * calendar's owner. Those flags add up to the look, with the selected colours laid over the rest.
 */
import { chosenState } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, View } from "react-native";
import { singleDateDatePickerTestIds as ids } from "./datePickerTestIds";
import { type DateData, stringToDate } from "./dates";
import { writeDate } from "./MonthCalendar";
import { translate } from "./texts";
import type { DayMark } from "./useSingleDateDatePicker";

type DayButtonProps = {
  day: DateData;
  /**
   * Missing for a day that has no mark; it then counts as neither selected nor dotted.
   */
  mark?: DayMark;
  isToday: boolean;
  /**
   * Stops the press as well as greying the number.
   */
  disabled: boolean;
  /** It lies among the days on offer, but is taken. */
  isStruck?: boolean;
  onPress: (day: DateData) => void;
};

/**
 * Later styles win, so the order in the text's list matters: a selected day that is also today
 * takes the inverse colour, which stays readable on the filled circle. The strike-through sets no
 * colour and so combines with any of them. The label spells out the whole date, since the number
 * alone would not tell month or weekday.
 */
export function DayButton({ day, mark, isToday, disabled, isStruck, onPress }: DayButtonProps) {
  const styles = useStyles();
  const isSelected = !!mark?.selected;
  return (
    <Pressable
      testID={ids.day}
      accessibilityRole="button"
      accessibilityLabel={writeDate(stringToDate(day.dateString), translate("datePicker.dayFormat"))}
      {...chosenState(isSelected)}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={({ pressed }) => [styles.day, isSelected && styles.selected, pressed && styles.pressed]}
    >
      <Text
        styleName={isToday || isSelected ? "bodyBaseMedium" : "bodyBaseRegular"}
        customStyle={[
          isToday && styles.todayText,
          disabled && styles.disabledText,
          isStruck && styles.struckText,
          isSelected && styles.selectedText,
        ]}
        maxFontSizeMultiplier={1.3}
        text={day.day}
      />
      {mark?.marked && <View style={[styles.dot, isSelected && styles.selectedDot]} />}
    </Pressable>
  );
}

/**
 * Width and height are the same, so the full radius gives a circle.
 */
const SIDE = 44;

/**
 * The dot is placed absolutely, so a marked day's number stays centred like the others. On a
 * selected day it changes colour, as it would vanish in a fill of its own colour.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  day: {
    width: SIDE,
    height: SIDE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
  },
  selected: { backgroundColor: colors.surfaceActive },
  pressed: { opacity: Opacity._80 },
  todayText: { color: colors.textActive },
  disabledText: { color: colors.textDisabled },
  struckText: { textDecorationLine: "line-through" },
  selectedText: { color: colors.iconInverseNeutral },
  dot: {
    position: "absolute",
    bottom: Space._2Xs,
    width: 5,
    height: 5,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.surfaceActive,
  },
  selectedDot: { backgroundColor: colors.iconInverseNeutral },
}));
