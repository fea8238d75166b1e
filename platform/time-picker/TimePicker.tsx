import DateTimePicker, { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { Platform, Pressable, StyleSheet, Text } from "react-native";
import type { TimePickerProps } from "./types";

/** Shows a time of day; a press opens the system's picker. */
export function TimePicker({
  value,
  onChange,
  title,
  minuteStep = 1,
  disabled,
  confirmLabel,
  cancelLabel,
  textStyle,
  colorScheme,
  testID,
}: TimePickerProps) {
  // A time of day belongs to no zone. After a flight Android keeps the last one until the app is ended.
  const date = new Date(Date.UTC(2001, 0, 1, value.hours, value.minutes));
  const picker = {
    mode: "time",
    value: date,
    timeZoneName: "GMT",
    minuteInterval: minuteStep,
    onValueChange: (_event: unknown, chosen: Date) =>
      onChange({ hours: chosen.getUTCHours(), minutes: chosen.getUTCMinutes() }),
  } as const;

  if (Platform.OS === "ios") {
    return (
      <DateTimePicker
        {...picker}
        display="compact"
        disabled={disabled}
        accentColor={textStyle?.color}
        themeVariant={colorScheme}
        accessibilityLabel={title}
        testID={testID}
      />
    );
  }

  const text = date.toLocaleTimeString(undefined, { hour: "numeric", minute: "2-digit", timeZone: "UTC" });
  const open = () =>
    DateTimePickerAndroid.open({
      ...picker,
      // The clock face knows no steps.
      display: minuteStep > 1 ? "spinner" : "default",
      positiveButton: { label: confirmLabel },
      negativeButton: { label: cancelLabel },
    });
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${title}, ${text}`}
      disabled={disabled}
      onPress={open}
      style={styles.button}
      testID={testID}
    >
      <Text style={textStyle}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { minHeight: 44, minWidth: 44, justifyContent: "center" } });
