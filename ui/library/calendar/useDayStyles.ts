import { useColors } from "@quarvel/ui/theme";

/** How the days of a range and the calendar around them are painted. */
export function useDayStyles() {
  const colors = useColors();
  // In the dark scheme white on this blue would be hard to read.
  const onBlue = colors.HIGH_EMPHASIS_REV;
  return {
    startingDayStyle: { startingDay: true, color: colors.BLUE, textColor: onBlue },
    // The band keeps its light colour in the dark scheme, so its numbers stay dark.
    middleDayStyle: { color: colors.ALWAYS_LIGHT_COBALT, textColor: colors.ALWAYS_BLACK },
    endDayStyle: { endingDay: true, color: colors.BLUE, textColor: onBlue },
    calendarWrapper: { backgroundColor: colors.FLOATING_CARD },
    calendarText: { color: colors.HIGH_EMPHASIS },
    disabledText: { color: colors.DISABLED },
  };
}
