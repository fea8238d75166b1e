/*
 * Draws one day of the month as a round button, with a piece of the band behind it when the day
 * belongs to a range. It keeps no state: the place in the range comes from the calendar, and a
 * press hands the whole day back to it. The bands of neighbouring days make up one strip.
 */
import { translate } from "@quarvel/core/i18n";
import { type DateData, stringToDate, writeDate } from "@quarvel/ui/design-system/date-picker";
import { chosenState } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import type { DayPlace } from "./dateRange";
import { useDayStyles } from "./useDayStyles";

interface CalendarDayProps {
  day: DateData;
  /**
   * Undefined for a day outside the range. A single picked day is a "start" without an "end".
   */
  place?: DayPlace;
  /** The range has further days, so its ends are joined by a band. */
  isJoined: boolean;
  disabled: boolean;
  onPress: (day: DateData) => void;
}

export function CalendarDay({ day, place, isJoined, disabled, onPress }: CalendarDayProps) {
  const { startingDayStyle, middleDayStyle, endDayStyle, calendarText, disabledText } = useDayStyles();
  // Stays undefined outside the range, so the number keeps its plain or disabled colour. Otherwise
  // the mark's text colour stands last in the style list and wins over both.
  const mark = place && { start: startingDayStyle, middle: middleDayStyle, end: endDayStyle }[place];
  const isEnd = place === "start" || place === "end";
  // The band comes before the button so that it lies behind the circle. For July 14 to 16, it
  // fills the right half of the 14th, all of the 15th and the left half of the 16th.
  return (
    <View style={styles.cell}>
      {place && isJoined && (
        <View
          style={[
            styles.band,
            { backgroundColor: middleDayStyle.color },
            place === "start" && styles.fromMiddle,
            place === "end" && styles.toMiddle,
          ]}
        />
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={writeDate(stringToDate(day.dateString), translate("datePicker.dayFormat"))}
        {...chosenState(!!place)}
        disabled={disabled}
        onPress={() => onPress(day)}
        style={({ pressed }) => [
          styles.day,
          isEnd && { backgroundColor: mark?.color },
          pressed && styles.pressed,
        ]}
      >
        <TextWithStyle
          text={day.day}
          styleName={isEnd ? "bodyMedium" : "bodyRegular"}
          maxFontSizeMultiplier={1.3}
          customStyle={[calendarText, disabled && disabledText, mark && { color: mark.textColor }]}
        />
      </Pressable>
    </View>
  );
}

/**
 * Half of it, 22, is the radius that makes the day a circle.
 */
const SIDE = 44;

const styles = StyleSheet.create({
  cell: { alignSelf: "stretch", alignItems: "center" },
  band: { position: "absolute", top: 4, bottom: 4, left: 0, right: 0 },
  fromMiddle: { left: "50%" },
  toMiddle: { right: "50%" },
  day: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  pressed: { opacity: Opacity.L },
});
