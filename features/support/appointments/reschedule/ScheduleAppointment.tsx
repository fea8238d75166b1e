import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { settings } from "@quarvel/core/config";
import { sessionTimeout } from "@quarvel/core/session";
import { formatCtn } from "@quarvel/core/utils/pure";
import { openPhone } from "@quarvel/core/utils/urls";
import { useHomeBan } from "@quarvel/features/internet/page";
import type { Reason } from "@quarvel/frame/failure-words";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { type CalendarEvent, onPressAddToCalendar } from "@quarvel/frame/prompts/calendar";
import { Button } from "@quarvel/ui/design-system/button";
import { stringToDate, writeDate } from "@quarvel/ui/design-system/date-picker";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AppointmentOfHome } from "../AppointmentOfHome";
import { Pages, sendLinkClickAnalytics, sendPageLoadAnalytics } from "../analytics";
import { AppointmentErrorType, type PendingAppointmentInfo } from "../appointment";
import { fetchIfOutdated } from "../state";
import { appointmentErrorTestIds } from "../testIds";
import { type ScheduleLabel, scheduleLabels, text } from "../texts";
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
  const label = scheduleLabels(info);
  const { close } = useOwnPage();
  // Two presses can come before the popup has gone.
  const isDone = useRef(false);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const schedule = useRescheduling(ban, info);
  // However the customer leaves, and before the visit's page comes into sight.
  useEffect(() => navigation.addListener("beforeRemove", () => fetchIfOutdated(ban)), [navigation, ban]);
  const { error, requestedDay, confirmation, isBooking } = schedule;

  /** Also when a link has opened another page: the popup lies over that one, and has no other way out. */
  function onDonePress(event?: CalendarEvent) {
    if (isDone.current) return;
    isDone.current = true;
    if (event?.startDate && event.endDate)
      sessionTimeout(() => onPressAddToCalendar({ eventProps: event }), CALENDAR_DELAY_MS);
    sendLinkClickAnalytics(confirmation?.doneLabel, Pages.APPOINTMENT_DETAILS);
    schedule.closeConfirmation();
    close();
  }

  function retry() {
    if (error === AppointmentErrorType.ErrorGeneric)
      return navigation.popTo(SupportStackScreenName.TECH_APPT_DETAILS, { ban });
    setIsCalendarOpen(error === AppointmentErrorType.ErrorNoAppt);
    schedule.retry();
  }

  function chooseDay(day: string) {
    sendLinkClickAnalytics(label("showTimesText"), Pages.RESCHEDULE_APPOINTMENT);
    setIsCalendarOpen(false);
    schedule.setRequestedDay(day);
  }

  function openCalendar() {
    sendLinkClickAnalytics(label("chooseDateText"), Pages.RESCHEDULE_APPOINTMENT);
    setIsCalendarOpen(true);
  }

  if (error) return <AppointmentError type={error} reason={schedule.reason} label={label} onRetry={retry} />;

  const day = requestedDay && writeDate(stringToDate(requestedDay), text("appointments.shortDayFormat"));
  return (
    <Page
      footer={
        <Button
          label={label("scheduleButtonText")}
          disabled={!schedule.selected}
          showSpinner={isBooking && !confirmation}
          onPress={schedule.scheduleSelAppointment}
        />
      }
    >
      <View style={styles.intro}>
        <Words isTitle styleName="headingXlBold" text={label("scheduleAnAppointmentHeaderText")} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={label("descriptionText")} />
      </View>
      <View style={styles.intro}>
        <View style={styles.listHeader}>
          <Words isTitle styleName="headingSmBold" text={day || label("listTitle")} />
          {!schedule.hasNoDays && (
            <Button
              variant="secondary"
              size="small"
              label={label("chooseDateText")}
              disabled={isBooking || !schedule.canChooseDay}
              onPress={openCalendar}
            />
          )}
        </View>
        {schedule.hasNoDays ? (
          <InlineMessage
            preset="informative"
            message={label("noDaysText")}
            link={{ text: formatCtn(settings.careNumber), onPress: () => openPhone(settings.careNumber) }}
          />
        ) : (
          <SlotList
            slots={schedule.slots}
            isLoading={schedule.isLoading}
            selectedId={schedule.selected?.id}
            label={label}
            onSelect={(id) => isBooking || schedule.selectSlot(id)}
          />
        )}
      </View>
      {isCalendarOpen && schedule.canChooseDay && (
        <CalendarComponent
          label={label}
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
  /** Why the booking was refused, where that is known. */
  reason?: Reason;
  label: ScheduleLabel;
  onRetry: () => void;
}

function AppointmentError({ type, reason, label, onRetry }: AppointmentErrorProps) {
  const header = label("scheduleAnAppointmentHeaderText");
  const { pictogram, title, description, retryLabel } = (
    {
      errorLoad: {
        pictogram: "ConnectionLost",
        title: header,
        description: label("somethingWrongErrorText"),
        retryLabel: label("tryAgainText"),
      },
      errorNoAppt: {
        pictogram: "Calendar",
        title: header,
        description: label("noAppointmentsAvailableText"),
        retryLabel: label("tryAnotherDayButtonText"),
      },
      errorGeneric: {
        pictogram: "ConnectionLost",
        title: text("appointments.unknown.header"),
        description: text("appointments.unknown.description"),
        retryLabel: text("appointments.unknown.button"),
      },
    } as const
  )[type];
  const why = reason && {
    pictogram: "ExclamationTriangle" as const,
    title: reason.title ?? header,
    description: reason.text,
  };
  return (
    <Page>
      <Notice {...{ pictogram, title, description, ...why }} />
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
