import { WEEKDAYS, type Weekday } from "@quarvel/features/home-network/names";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { toggleDay } from "./schedules";
import { text } from "./texts";

const DAY_SIZE = 43;

interface DaysPickerProps {
  title?: string;
  days: Weekday[];
  onChange(days: Weekday[]): void;
  hasError?: boolean;
}

export function DaysPicker({ title, days, onChange, hasError }: DaysPickerProps) {
  const styles = useStyles();
  return (
    <View role="group" accessibilityLabel={title} style={styles.picker}>
      {!!title && <Text styleName="bodyBaseMedium" text={title} />}
      <View style={styles.week}>
        {WEEKDAYS.map((day) => {
          const isOn = days.includes(day);
          const name = text(`downtimes.days.${day}`);
          return (
            <ChoicePressable
              key={day}
              kind="checkbox"
              isOn={isOn}
              accessibilityLabel={name}
              onPress={() => onChange(toggleDay(days, day))}
              style={styles.target}
            >
              <View style={[styles.day, hasError && styles.wanted, isOn && styles.chosen]}>
                <Text
                  styleName="bodySmMedium"
                  maxFontSizeMultiplier={1.5}
                  customStyle={isOn && styles.chosenText}
                  text={name[0]}
                />
              </View>
            </ChoicePressable>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  picker: { gap: Space.xs },
  week: { flexDirection: "row" },
  target: { flex: 1, minHeight: 44, alignItems: "center", justifyContent: "center" },
  day: {
    width: DAY_SIZE,
    maxWidth: "90%",
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
  },
  wanted: { borderColor: colors.uiFormsStrokeUrgent },
  chosen: { borderColor: colors.uiButtonsPrimaryBg, backgroundColor: colors.uiButtonsPrimaryBg },
  chosenText: { color: colors.uiButtonsPrimaryText },
}));
