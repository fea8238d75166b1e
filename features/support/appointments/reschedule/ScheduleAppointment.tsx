import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { sessionTimeout } from "@quarvel/core/session";
import { useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { type CalendarEvent, onPressAddToCalendar } from "@quarvel/frame/prompts/calendar";
import { Button } from "@quarvel/ui/design-system/button";
import { stringToDate, writeDate } from "@quarvel/ui/design-system/date-picker";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AppointmentOfHome } from "../AppointmentOfHome";
import { Pages, sendLinkClickAnalytics, sendPageLoadAnalytics } from "../analytics";
import { AppointmentErrorType, type PendingAppointmentInfo, type ScheduleLabels } from "../appointment";
import { fetchIfOutdated } from "../state";
import { appointmentErrorTestIds } from "../testIds";
import { text } from "../texts";
import { AppointmentConfirmationModal } from "./AppointmentConfirmationModal";
import { CalendarComponent } from "./CalendarComponent";
import { SlotList } from "./SlotList";
import { useRescheduling } from "./useRescheduling";

/** A phone shows no dialog of its own while one of ours is closing. */
const CALENDAR_DELAY_MS = 500;

type Props = ScreenProps<"supportAppointmentReschedule">;

export default function ScheduleAppointment({ route, navigation }: Props) {
  const ban = useHomeBan({ accountNumber: route.params?.ban });
  useReportPageOnFocus(() => sendPageLoadAnalytics(Pages.RESCHEDULE_APPOINTMENT));
  return (
    <AppointmentOfHome ban={ban} takesStored>
      {(info) => <Schedule {...{ ban, info, navigation }} />}
    </AppointmentOfHome>
  );
}

function Schedule({
  ban,
  info,
  navigation,
}: Pick<Props, "navigation"> & { ban: string; info: PendingAppointmentInfo }) {
  const labels = info.scheduleLabels ?? {};
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const schedule = useRescheduling(info, () => navigation.isFocused() || fetchIfOutdated(ban));
  // However the customer leaves, and before the visit's page comes into sight.
  useEffect(() => navigation.addListener("beforeRemove", () => fetchIfOutdated(ban)), [navigation, ban]);
  const { error, requestedDay, confirmation, isBooking } = schedule;

  function onDonePress(event?: CalendarEvent) {
    if (!navigation.isFocused()) return;
    if (event?.startDate && event.endDate)
      sessionTimeout(() => onPressAddToCalendar({ eventProps: event }), CALENDAR_DELAY_MS);
    sendLinkClickAnalytics(confirmation?.doneLabel, Pages.APPOINTMENT_DETAILS);
    schedule.closeConfirmation();
    navigation.pop();
  }

  function retry() {
    setIsCalendarOpen(error === AppointmentErrorType.ErrorNoAppt);
    schedule.retry();
  }

  function chooseDay(day: string) {
    sendLinkClickAnalytics(labels.showTimesText, Pages.RESCHEDULE_APPOINTMENT);
    setIsCalendarOpen(false);
    schedule.setRequestedDay(day);
  }

  function openCalendar() {
    sendLinkClickAnalytics(labels.chooseDateText, Pages.RESCHEDULE_APPOINTMENT);
    setIsCalendarOpen(true);
  }

  if (error) return <AppointmentError type={error} labels={labels} onRetry={retry} />;

  const day = requestedDay && writeDate(stringToDate(requestedDay), text("appointments.shortDayFormat"));
  return (
    <Page
      footer={
        <Button
          label={labels.scheduleButtonText}
          disabled={!schedule.selected}
          showSpinner={isBooking && !confirmation}
          onPress={schedule.scheduleSelAppointment}
        />
      }
    >
      <View style={styles.intro}>
        <Words isTitle styleName="headingXlBold" text={labels.scheduleAnAppointmentHeaderText} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={labels.descriptionText} />
      </View>
      <View style={styles.intro}>
        <View style={styles.listHeader}>
          <Words isTitle styleName="headingSmBold" text={day || labels.listTitle} />
          <Button
            variant="secondary"
            size="small"
            label={labels.chooseDateText}
            disabled={isBooking || !schedule.availableDates?.length}
            onPress={openCalendar}
          />
        </View>
        <SlotList
          slots={schedule.slots}
          isLoading={schedule.isLoading}
          selectedId={schedule.selected?.id}
          labels={labels}
          onSelect={(id) => isBooking || schedule.selectSlot(id)}
        />
      </View>
      {isCalendarOpen && !!schedule.availableDates?.length && (
        <CalendarComponent
          labels={labels}
          availableDates={schedule.availableDates}
          initialDay={requestedDay}
          onChoose={chooseDay}
          onClose={() => setIsCalendarOpen(false)}
        />
      )}
      {confirmation && <AppointmentConfirmationModal content={confirmation} onDonePress={onDonePress} />}
    </Page>
  );
}

interface AppointmentErrorProps {
  type: AppointmentErrorType;
  labels: ScheduleLabels;
  onRetry: () => void;
}

function AppointmentError({ type, labels, onRetry }: AppointmentErrorProps) {
  const [pictogram, errorText, retryLabel] =
    type === AppointmentErrorType.ErrorLoad
      ? (["ConnectionLost", labels.somethingWrongErrorText, labels.tryAgainText] as const)
      : (["Calendar", labels.noAppointmentsAvailableText, labels.tryAnotherDayButtonText] as const);
  return (
    <Page>
      <Notice pictogram={pictogram} title={labels.scheduleAnAppointmentHeaderText} description={errorText} />
      <Button label={retryLabel} testID={appointmentErrorTestIds.retryButtonTestId} onPress={onRetry} />
    </Page>
  );
}

const styles = StyleSheet.create({
  intro: { gap: Space.sm },
  listHeader: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.xs,
  },
});
