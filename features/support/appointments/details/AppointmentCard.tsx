import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { Badge } from "@quarvel/ui/design-system/badge";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import {
  type Appointment,
  type AppointmentAction,
  type AppointmentActionType,
  type AppointmentCardData,
  AppointmentStatusType,
  AppointmentType,
} from "../appointment";
import { actionButtonID, AppointmentTestIds as ids } from "../testIds";
import { text } from "../texts";

export function AppointmentCard({
  header,
  description,
  appointment: { apptType, apptStatus },
  statusLabel,
  additionalInfo = [],
}: AppointmentCardData & { appointment: Appointment }) {
  const kind = Object.values(AppointmentType).find((type) => type === apptType) ?? "other";
  const badgeType =
    apptStatus === AppointmentStatusType.FUTURE ? "badgeSecondaryActive" : "badgeSecondarySuccess";
  return (
    <>
      <View testID={ids.headerContainer} style={styles.header}>
        {!!statusLabel && <Badge variation="status" type={badgeType} text={statusLabel} />}
        <Words
          isTitle
          styleName="headingXlBold"
          text={header || text(`appointments.kind.${kind}`)}
          testID={ids.headerText}
        />
        <Words
          styleName="bodyBaseRegular"
          color="textBodySubtle"
          text={description}
          testID={ids.descriptionText}
        />
      </View>
      {additionalInfo.map(({ icon, label, value, subvalue }) => (
        <View key={label} accessible testID={ids.additionalInfoContainer} style={styles.info}>
          <View testID={ids.additionalInfoIcon}>
            <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconNeutral" />
          </View>
          <View style={styles.words}>
            <Words
              styleName="bodySmRegular"
              color="textBodySubtle"
              text={label}
              testID={ids.additionalInfoLabel}
            />
            <Words styleName="headingSmMedium" text={value} testID={ids.additionalInfoValue} />
            <Words styleName="bodyBaseRegular" text={subvalue} testID={ids.additionalInfoSubvalue} />
          </View>
        </View>
      ))}
    </>
  );
}

const ACTION_LOOKS: Record<AppointmentActionType, { icon: IconName; olderVariant: string }> = {
  reschedule: { icon: "History", olderVariant: "btnDefPrimaryFW" },
  addToCalendar: { icon: "CalendarCheck", olderVariant: "btnDefSecondaryFW" },
  phone: { icon: "Phone", olderVariant: "btnDefSecondaryFW" },
  cancel: { icon: "CloseCircle", olderVariant: "btnDefLinkFW" },
};

interface AppointmentActionsProps {
  actions: AppointmentAction[];
  onAction: (type: AppointmentActionType, label: string) => void;
}

/** Rows of one card; before the redesign, a stack of buttons. */
export function AppointmentActions({ actions, onAction }: AppointmentActionsProps) {
  const isRedesign = useFeatureFlagEnabled("SVC_SUPPORT_SHOW_TECH_APPOINTMENT_REDESIGN");
  const drawn = actions
    .filter(({ type }) => Object.hasOwn(ACTION_LOOKS, type))
    .map(({ type, label: given }) => {
      const label = given || text(`appointments.action.${type}`);
      const { icon, olderVariant } = ACTION_LOOKS[type];
      const press = { testID: actionButtonID(type), onPress: () => onAction(type, label) };
      return isRedesign ? (
        <Row
          key={type}
          icon={<MyQuarvelIconByName name={icon} size={IconSize._MD} />}
          title={label}
          {...press}
        />
      ) : (
        <ButtonWithStyle key={type} variant={olderVariant} text={label} {...press} />
      );
    });
  return (
    <View testID={ids.actionListContainer} style={styles.actions}>
      {isRedesign ? <Rows>{drawn}</Rows> : drawn}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "flex-start", gap: Space.xs },
  info: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  actions: { gap: Space.sm },
});
