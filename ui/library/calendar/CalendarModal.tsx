/*
 * Shows the calendar in a sheet whose header cancels or saves the picked days. Each press in the
 * calendar reports a range, which is kept here to decide whether Save is enabled and what it hands
 * over. Visibility belongs to the owner, so neither button closes the sheet by itself.
 */
import { translate } from "@quarvel/core/i18n";
import { ModalActionHeader, SheetShell } from "@quarvel/ui/library/modal";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { CalendarComponent, type CalendarComponentProps } from "./CalendarComponent";
import { calendarTestIds as ids } from "./calendarTestIds";
import { NO_RANGE } from "./dateRange";

export interface CalendarModalProps extends CalendarComponentProps {
  isVisible: boolean;
  title?: string;
  /** The owner turns `isVisible` off here, and when the range is saved. */
  onCancel: () => void;
  /** Told the first and the last day; they are the same when one day was picked. */
  onSave: (firstDay: Date, lastDay: Date) => void;
  /** Without it any days can be saved. */
  canSave?: (firstDay: Date, lastDay: Date) => boolean;
}

/** A calendar in a sheet. */
export function CalendarModal({
  isVisible,
  title,
  onCancel,
  onSave,
  canSave = () => true,
  onRangeChange,
  ...calendar
}: CalendarModalProps) {
  // A second copy of the range that the calendar holds, needed because the header stands outside
  // it. It is emptied once the sheet is hidden, so Save is disabled again at the next opening.
  const [{ dates }, setRange] = useState(NO_RANGE);
  // Undefined until a day is pressed. The dates are sorted, so after August 3 and then July 31
  // this is July 31 and the last entry is August 3.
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
          <ModalActionHeader
            testId={ids.header}
            title={title}
            titleTestId={ids.headerTitle}
            leftAction={{
              text: translate("headerRightButton.cancel"),
              testID: ids.headerCancel,
              onPress: onCancel,
            }}
            rightAction={{
              text: translate("headerRightButton.save"),
              testID: ids.headerSave,
              isEnabled: !!firstDay && canSave(firstDay, dates.at(-1) ?? firstDay),
              // With one date, the first and the last entry are the same day. `canSave` is not
              // asked again here; it only decides `isEnabled`.
              onPress: () => firstDay && onSave(firstDay, dates.at(-1) ?? firstDay),
            }}
            customStyle={styles.header}
          />
          <ScrollView style={styles.content}>
            <CalendarComponent
              {...calendar}
              onRangeChange={(range) => {
                // This handler replaces the caller's, which was taken out of `calendar` above, so
                // it has to pass the range on itself.
                setRange(range);
                onRangeChange?.(range);
              }}
            />
          </ScrollView>
        </>
      )}
    </SheetShell>
  );
}

/**
 * The content takes its own height and shrinks, and so scrolls, when the sheet has less room.
 */
const styles = StyleSheet.create({
  header: { paddingTop: Spacing.XS },
  content: { flexGrow: 0, flexShrink: 1 },
});
