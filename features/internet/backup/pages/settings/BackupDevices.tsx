/*
 * Lists the phone in hand and the other backup devices, opens the backup switch and shares an
 * invitation. The managed settings supply the devices and the switch state, while the fetched
 * settings supply labels and analytics. No state is kept here: pressing the settings row reports
 * the click and calls the parent, which owns the modal.
 */
import { logger } from "@quarvel/core/logger";
import { formatCtn, getErrorMessage, until } from "@quarvel/core/utils/pure";
import { type BackupDevice, type BackupSettings, text } from "@quarvel/features/internet/backup/content";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { share } from "@quarvel/platform/share";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { IBDevicesListTestIds as ids } from "../testIds";
import { IBStatusBadge } from "./IBStatusBadge";
import { invitationOf } from "./invitation";
import type { IBManageSettingsBadgeType } from "./topCard";
import type { ManagedSettings } from "./useIBManageSettings";

interface BackupDevicesProps {
  settings: BackupSettings;
  managed: ManagedSettings;
  onPressSettings: () => void;
}

/** This phone, the other backup devices, and the way to add one. */
export function BackupDevices({
  settings,
  managed: { phone, others, backupSwitch },
  onPressSettings,
}: BackupDevicesProps) {
  // deviceInHand may be absent; the empty object keeps the destructuring from throwing, and cta is
  // then undefined, leaving the row without a label but still pressable.
  const { cta } = settings.deviceInHand ?? {};
  function openSwitch() {
    reportClick(cta?.analytics?.linkClick);
    onPressSettings();
  }
  return (
    <>
      <IBManageBackupDevicesHeader {...settings.devicesHeader} />
      <Rows>
        <IBDeviceItem {...phone} badgeType={backupSwitch.value ? "BACKUP_ENABLED" : "DEVICE_DISABLED"} />
        <Row title={cta?.label} onPress={openSwitch} />
      </Rows>
      <Rows>
        {others.map((other) => (
          <IBDeviceItem
            key={other.device}
            {...other}
            badgeType={other.isActiveDevice ? "BACKUP_DEVICE" : undefined}
          />
        ))}
      </Rows>
      <IBManageSettingsInviteDevice {...settings.invite} />
    </>
  );
}

/**
 * The note and its icon are grouped in one accessible View, so a screen reader treats them as a
 * single element. An empty note removes the icon too.
 */
function IBManageBackupDevicesHeader({
  title,
  subtitle,
  note,
}: NonNullable<BackupSettings["devicesHeader"]>) {
  return (
    <View style={styles.header}>
      <Words isTitle testID={ids.label} styleName="headingSmBold" text={title} />
      <Words testID={ids.subTitle} styleName="bodySmRegular" color="textBody" text={subtitle} />
      {!!note && (
        <View accessible style={styles.note}>
          <MyQuarvelIcons.InformationCircle size={IconSize._SM} colorKey="iconNeutralSubtle" />
          <Words styleName="bodyXsRegular" color="textBodySubtle" text={note} />
        </View>
      )}
    </View>
  );
}

/**
 * A badge needs both a type and a status text. For example, another device with isActiveDevice
 * false gets no badgeType, so its status is not shown even if present. A missing or empty name
 * falls back to a generic one, and the number is formatted only when there is one.
 */
function IBDeviceItem({
  device,
  name,
  imageUrl = "",
  status,
  badgeType,
}: BackupDevice & { badgeType?: IBManageSettingsBadgeType }) {
  return (
    <Row
      testID="ibDeviceItem"
      icon={
        <View aria-hidden style={styles.picture}>
          <RemoteImage uri={imageUrl} resizeMode="contain" style={styles.picture} />
        </View>
      }
      badge={badgeType && status && <IBStatusBadge badgeType={badgeType} badgeText={status} />}
      title={name || text("internetBackup.fallbackDeviceName")}
      description={device && formatCtn(device)}
    />
  );
}

function IBManageSettingsInviteDevice({
  title,
  message,
  nativeDeeplink,
  analytics,
}: NonNullable<BackupSettings["invite"]>) {
  const invitation = invitationOf(message, nativeDeeplink);
  // The button needs both something to share and a visible label. A title of only spaces trims to
  // an empty string and hides it as well.
  if (!invitation || !title?.trim()) return null;

  const invite = async () => {
    // until hands back a failure as the first element instead of throwing, so a failed share ends
    // in a log entry and not in an unhandled rejection from the press handler.
    const [error, isShared] = await until(share(invitation));
    if (error)
      logger.info(`error occurred while doing Share in ShareButton component: ${getErrorMessage(error)}`);
    // Unlike the settings row, which reports on press, an invitation is reported after sharing,
    // and only if share yields a truthy result.
    if (isShared) reportClick(analytics?.linkClick);
  };
  return <Button variant="secondary" label={title.trim()} onPress={invite} style={styles.invite} />;
}

const styles = StyleSheet.create({
  header: { gap: Space._2Xs },
  note: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  picture: { width: 60, height: 60 },
  invite: { marginTop: Space.sm },
});
