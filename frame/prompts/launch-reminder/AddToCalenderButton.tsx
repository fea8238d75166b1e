/*
 * Draws a plain button that passes an event to onPressAddToCalendar when pressed. The texts, the
 * extra styles and the event all come from the caller, and nothing is remembered here about
 * whether the event was saved.
 */
import { onPressAddToCalendar } from "@quarvel/frame/prompts/calendar";
import type { CalendarEvent } from "@quarvel/platform/calendar";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface AddToCalenderButtonProps {
  label?: string;
  eventProps: CalendarEvent;
  /**
   * Handed on with the event; the button itself never calls it.
   */
  onAddToCalendarCloseModal?: (event: CalendarEvent) => void;
  /**
   * Applied last, so it wins over the built-in size and background.
   */
  customStyles?: StyleProp<ViewStyle>;
  onPressAnalytic?: () => void;
}

/** Offers an event for the customer's calendar, in the older kit. */
export default function AddToCalenderButton({
  label = "",
  eventProps,
  onAddToCalendarCloseModal,
  customStyles,
  onPressAnalytic,
}: AddToCalenderButtonProps) {
  const { BLUE, UTILITY_BLUE } = useColors();
  return (
    <Touchable
      testID="addToCalendarBtn"
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => {
        void onPressAddToCalendar({ eventProps, onAddToCalendarCloseModal });
        // Reports the press, not the outcome: it runs without waiting for the calendar.
        onPressAnalytic?.();
      }}
      style={[styles.button, { backgroundColor: UTILITY_BLUE }, customStyles]}
    >
      <TextWithStyle styleName="bodyMedium" text={label} customStyle={{ color: BLUE }} />
    </Touchable>
  );
}

/**
 * The height is a minimum, so larger text can stretch the button.
 */
const styles = StyleSheet.create({
  button: { width: "99%", minHeight: 44, alignItems: "center", justifyContent: "center", borderRadius: 3 },
});
