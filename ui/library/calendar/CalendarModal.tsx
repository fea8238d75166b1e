import { translate } from "@quarvel/core/i18n";
import { SheetShell } from "@quarvel/ui/library/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CalendarComponent, type CalendarComponentProps } from "./CalendarComponent";
import { calendarTestIds as ids } from "./calendarTestIds";
import { NO_RANGE } from "./dateRange";

export interface CalendarModalProps extends Omit<CalendarComponentProps, "onRangeChange"> {
  isVisible: boolean;
  title?: string;
  /** The owner turns `isVisible` off here, and when the range is saved. */
  onCancel: () => void;
  /** Told the first and the last day; they are the same when one day was picked. */
  onSave: (firstDay: Date, lastDay: Date) => void;
}

/** A calendar in a sheet. */
export function CalendarModal({ isVisible, title, onCancel, onSave, ...calendar }: CalendarModalProps) {
  const [{ dates }, setRange] = useState(NO_RANGE);
  const [firstDay] = dates;

  return (
    <SheetShell
      isVisible={isVisible}
      onBackButtonPress={onCancel}
      onBackdropPress={onCancel}
      onModalHide={() => setRange(NO_RANGE)}
      accessibilityLabel={title}
      testID={ids.modal}
    >
      {() => (
        <>
          <View testID={ids.header} style={styles.header}>
            <HeaderButton
              text={translate("headerRightButton.cancel")}
              testID={ids.headerCancel}
              onPress={onCancel}
            />
            <TextWithStyle
              text={title}
              styleName="headingSmBold"
              accessibilityRole="header"
              testID={ids.headerTitle}
              allowFontScaling={false}
              customStyle={styles.title}
            />
            <HeaderButton
              text={translate("headerRightButton.save")}
              testID={ids.headerSave}
              disabled={!firstDay}
              onPress={() => firstDay && onSave(firstDay, dates.at(-1) ?? firstDay)}
            />
          </View>
          <ScrollView style={styles.content}>
            <CalendarComponent {...calendar} onRangeChange={setRange} />
          </ScrollView>
        </>
      )}
    </SheetShell>
  );
}

interface HeaderButtonProps {
  text: string;
  testID: string;
  disabled?: boolean;
  onPress: () => void;
}

function HeaderButton({ text, disabled, ...button }: HeaderButtonProps) {
  const { BLUE, DISABLED } = useColors();
  return (
    <Pressable
      {...button}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={text}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <TextWithStyle
        text={text}
        styleName="bodyMedium"
        maxFontSizeMultiplier={1.3}
        customStyle={{ color: disabled ? DISABLED : BLUE }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: Spacing.XS,
  },
  title: { flexShrink: 1, textAlign: "center" },
  button: { minHeight: 44, justifyContent: "center", paddingHorizontal: Spacing.XS },
  pressed: { opacity: Opacity.L },
  content: { flexGrow: 0, flexShrink: 1 },
});
