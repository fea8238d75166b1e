import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAfterReturn } from "@quarvel/core/store";
import { openPhone } from "@quarvel/core/utils/urls";
import { FooterLayout } from "@quarvel/features/home-network/support-cards";
import { useHomeBan } from "@quarvel/features/internet/page";
import { OutageScreens } from "@quarvel/features/support/outage-area";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { onPressAddToCalendar } from "@quarvel/frame/prompts/calendar";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { AppointmentOfHome } from "../AppointmentOfHome";
import { Pages, sendLinkClickAnalytics, sendPageLoadAnalytics } from "../analytics";
import { AppointmentActionType, type PendingAppointmentInfo } from "../appointment";
import { fetchIfOutdated, refreshSchedule } from "../state";
import { AppointmentTestIds } from "../testIds";
import { AppointmentActions, AppointmentCard } from "./AppointmentCard";
import { CancelAppointmentModal } from "./CancelAppointmentModal";
import { AppointmentContactInfo, AppointmentDisclaimer, UserDetails } from "./customerDetails";
import { OutageNotice } from "./OutageNotice";

export default function AppointmentDetails({ route }: ScreenProps<"supportAppointmentDetails">) {
  const ban = useHomeBan({ accountNumber: route.params?.ban });
  const { close } = useOwnPage();
  useReportPageOnFocus(() => sendPageLoadAnalytics(Pages.TECH_APPT_INFO));
  return (
    <AppointmentOfHome ban={ban}>
      {(info) => <Details ban={ban} info={info} onCancelled={close} />}
    </AppointmentOfHome>
  );
}

const EVERY_ACTION = Object.values(AppointmentActionType).map((type) => ({ type }));

interface DetailsProps {
  ban: string;
  info: PendingAppointmentInfo;
  onCancelled: () => void;
}

function Details({ ban, info, onCancelled }: DetailsProps) {
  const [isCancelling, setIsCancelling] = useState(false);
  const { outage, appointmentCard = {}, technician, calendarEvent, phoneNumber } = info;
  // A visit that has just been cancelled would take along the popup that says so.
  useAfterReturn(() => isCancelling || void refreshSchedule(ban));

  const actions: Record<AppointmentActionType, false | (() => unknown)> = {
    reschedule: () => rootNavigation.navigate(SupportStackScreenName.TECH_APPT_RESCHEDULE, { ban }),
    addToCalendar: !!calendarEvent && (() => onPressAddToCalendar({ eventProps: calendarEvent })),
    phone: !!phoneNumber && (() => openPhone(phoneNumber)),
    cancel: () => setIsCancelling(true),
  };
  const offered = appointmentCard.actions ?? EVERY_ACTION;

  function act(type: AppointmentActionType, label: string) {
    sendLinkClickAnalytics(
      label,
      type === "reschedule" ? Pages.RESCHEDULE_APPOINTMENT : Pages.TECH_APPT_INFO,
    );
    if (actions[type]) actions[type]();
  }

  function closeCancelModal(isCancelled: boolean) {
    setIsCancelling(false);
    fetchIfOutdated(ban);
    if (isCancelled) onCancelled();
  }

  return (
    <Page>
      {outage && (
        <OutageNotice
          {...outage}
          onLinkPress={() => rootNavigation.navigate(OutageScreens.OUTAGE_DETAILS, { accountNumber: ban })}
        />
      )}
      <AppointmentCard {...appointmentCard} appointment={info.appointment} />
      <AppointmentActions actions={offered.filter(({ type }) => actions[type])} onAction={act} />
      <Rows>
        {technician && <Row icon={<MyQuarvelPictograms.Truck size={IconSize._3XL} />} {...technician} />}
      </Rows>
      {info.userDetails && <UserDetails {...info.userDetails} />}
      {info.contactInfo && <AppointmentContactInfo contactInfo={info.contactInfo} />}
      {info.disclaimer && <AppointmentDisclaimer disclaimer={info.disclaimer} />}
      <View testID={AppointmentTestIds.supportFooterPanel} style={styles.footer}>
        <FooterLayout content={info.footer} />
      </View>
      {isCancelling && (
        <CancelAppointmentModal ban={ban} appointmentInfoLayout={info} callback={closeCancelModal} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  // The footer brings an inset of its own.
  footer: { marginHorizontal: -Space.md },
});
