import type { CalendarEvent } from "@quarvel/frame/prompts/calendar";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { Pages, sendLinkClickAnalytics } from "../analytics";
import type { AppointmentConfirmation } from "../appointment";
import { appointmentConfirmationModalTestIds } from "../testIds";
import { text } from "../texts";

interface AppointmentConfirmationModalProps {
  content: AppointmentConfirmation;
  /** With an event when the customer wants it in the calendar: opening that is the owner's part. */
  onDonePress: (event?: CalendarEvent) => void;
}

export function AppointmentConfirmationModal({ content, onDonePress }: AppointmentConfirmationModalProps) {
  const { description, dateStr, timeStr, doneLabel, calendarEvent } = content;
  const header = content.header || text("appointments.moved");
  const addToCalendarLabel = content.addToCalendarLabel || text("appointments.action.addToCalendar");

  function addToCalendar() {
    sendLinkClickAnalytics(addToCalendarLabel, Pages.APPOINTMENT_DETAILS);
    onDonePress(calendarEvent);
  }

  return (
    <Modal variation="popup" size="large" visible accessibilityLabel={header} onClose={() => onDonePress()}>
      <View style={styles.content}>
        <Notice pictogram="CheckCircle" title={header} description={description} />
        <View accessible style={styles.when}>
          <Words isCentered styleName="headingSmMedium" text={dateStr} />
          <Words isCentered styleName="bodyBaseRegular" text={timeStr} />
        </View>
        <Button
          label={doneLabel || text("appointments.done")}
          testID={appointmentConfirmationModalTestIds.doneButtonTestId}
          onPress={() => onDonePress()}
        />
        {calendarEvent && (
          <Button
            variant="secondary"
            label={addToCalendarLabel}
            testID="addToCalendarBtn"
            onPress={addToCalendar}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.sm },
  when: { gap: Space._3Xs, marginVertical: Space.xs },
});
