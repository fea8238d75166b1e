import { translate } from "@quarvel/core/i18n";
import { SHEET_REACH } from "@quarvel/ui/design-system/modal";
import { QuarvelRNModal } from "@quarvel/ui/library/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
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
  const { FLOATING_CARD } = useColors();
  const { bottom } = useSafeAreaInsets();
  const [{ dates }, setRange] = useState(NO_RANGE);
  const [firstDay] = dates;

  return (
    <QuarvelRNModal
      isVisible={isVisible}
      onBackButtonPress={onCancel}
      onBackdropPress={onCancel}
      onModalHide={() => setRange(NO_RANGE)}
      accessibilityLabel={title}
      testID={ids.modal}
      style={styles.place}
      contentStyle={styles.available}
    >
      <View style={[styles.sheet, { backgroundColor: FLOATING_CARD, paddingBottom: bottom + SHEET_REACH }]}>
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
      </View>
    </QuarvelRNModal>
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
  place: { justifyContent: "flex-end", margin: 0 },
  available: { maxHeight: "90%" },
  sheet: {
    flexShrink: 1,
    marginBottom: -SHEET_REACH,
    borderTopLeftRadius: BorderRadius.L,
    borderTopRightRadius: BorderRadius.L,
  },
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
