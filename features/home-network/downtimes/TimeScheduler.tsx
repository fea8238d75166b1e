import { TimePicker, type TimePickerProps } from "@quarvel/platform/time-picker";
import { useIsHeld } from "@quarvel/ui/design-system/press";
import { getTextStyle, Text, useTextScale } from "@quarvel/ui/design-system/text";
import { Space, useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, View } from "react-native";
import { text } from "./texts";
import { timeOfDay, timeText } from "./timeTexts";

interface TimeSchedulerProps {
  label: string;
  /** Without one the row offers to set a time, and begins with `suggestedTime`. */
  time?: string;
  suggestedTime?: string;
  /** Names the picker; the label when left out. */
  title?: string;
  labels?: { datePicketConfirmText?: string; datePicketCancelText?: string };
  minuteStep?: TimePickerProps["minuteStep"];
  hasError?: boolean;
  onTimeChange(time: string): void;
}

/** A row with the start or the end of a downtime. */
export function TimeScheduler({
  label,
  time,
  suggestedTime = "9:00pm",
  title = label,
  labels,
  minuteStep = 15,
  hasError,
  onTimeChange,
}: TimeSchedulerProps) {
  const colors = useColors();
  const isDark = useIsDarkMode();
  const isHeld = useIsHeld();
  const scale = useTextScale({});
  const { fontFamily, fontSize } = getTextStyle("bodyBaseMedium");

  return (
    <View style={styles.row}>
      <Text styleName="bodyBaseMedium" text={label} />
      {time ? (
        <TimePicker
          title={title}
          value={timeOfDay(time)}
          onChange={(chosen) => onTimeChange(timeText(chosen))}
          minuteStep={minuteStep}
          disabled={isHeld}
          confirmLabel={labels?.datePicketConfirmText}
          cancelLabel={labels?.datePicketCancelText}
          textStyle={{ fontFamily, fontSize: fontSize * scale, color: colors.textLink }}
          colorScheme={isDark ? "dark" : "light"}
        />
      ) : (
        <Pressable
          role="button"
          accessibilityLabel={`${title}, ${text("downtimes.setTime")}`}
          disabled={isHeld}
          onPress={() => onTimeChange(suggestedTime)}
          style={styles.unset}
        >
          <Text
            styleName="bodyBaseMedium"
            customStyle={{ color: hasError ? colors.textUrgent : colors.textLink }}
            text={text("downtimes.setTime")}
          />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: Space.md,
  },
  unset: { minHeight: 44, justifyContent: "center" },
});
