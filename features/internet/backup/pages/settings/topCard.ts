/*
 * Decides what the card at the top of the backup settings shows, in two steps without side
 * effects. First the phone's state, the server's outage flag, the switch and the other devices are
 * reduced to one flow. Then that flow picks the badge type, and the words and pictures are taken
 * from the server's settings, of which nearly everything may be missing.
 */
import type { BackupSettings } from "@quarvel/features/internet/backup/content";
import type { InternetBackupState } from "@quarvel/features/internet/backup/phone";

export type IBManageSettingsBadgeType =
  "CONNECTED" | "BACKUP_DEVICE" | "DEVICE_DISABLED" | "BACKUP_ENABLED" | "OUT_OF_RANGE" | "TRYING_TO_CONNECT";

export type IBManageSettingsFlow =
  "OPERATIONAL" | "SWITCHED_OFF" | "OUTAGE_CONNECTED" | "OUTAGE_NOT_CONNECTED" | "OUTAGE_TRYING";

interface Situation {
  state: InternetBackupState;
  /** As it was when the page was opened: what the phone says is newer. */
  isOutage: boolean;
  isSwitchedOn: boolean;
  hasOtherDevices: boolean;
}

export function flowOf({ state, isOutage, isSwitchedOn, hasOtherDevices }: Situation): IBManageSettingsFlow {
  // The switch is judged before the phone's state: while it is off, even a reported CONNECTED
  // cannot lead to a connected card.
  if (!isSwitchedOn && isOutage) return "OUTAGE_NOT_CONNECTED";
  if (!isSwitchedOn) return hasOtherDevices ? "OPERATIONAL" : "SWITCHED_OFF";
  // These two states count as an outage even when isOutage is false, because the page's flag may
  // be older than the phone's report.
  if (state === "CONNECTED") return "OUTAGE_CONNECTED";
  if (state === "CONNECTING") return "OUTAGE_TRYING";
  if (state === "READY" || !isOutage) return "OPERATIONAL";
  // Left here are the other states during an outage. NO_WIFI, and also UNKNOWN before the first
  // report, are shown as still trying.
  return state === "NO_GATEWAY" ? "OUTAGE_NOT_CONNECTED" : "OUTAGE_TRYING";
}

export interface TopCard {
  title: string;
  badgeText: string;
  badgeType: IBManageSettingsBadgeType;
  imageUri: string;
  inlineMessage?: { message?: string; linkText?: string };
  outageImages?: { activeDeviceUri: string; rgImageUri: string };
}

export function topCardOf(flow: IBManageSettingsFlow, settings: BackupSettings, readyText: string): TopCard {
  const { outage, operational, switchedOff, alertMap, rgImageUrl: imageUri = "" } = settings;
  const activeDeviceUri = settings.backupDevices?.[0]?.imageUrl;
  // The pair needs both pictures, that of the first enrolled device and that of the gateway; a
  // missing or empty one drops it whole.
  const outageImages = activeDeviceUri && imageUri ? { activeDeviceUri, rgImageUri: imageUri } : undefined;
  // The defaults turn an absent title or badge text into an empty string, so callers may pass
  // optional server fields straight in.
  const card = (badgeType: IBManageSettingsBadgeType, title = "", badgeText = "") => ({
    badgeType,
    title,
    badgeText,
    imageUri,
  });

  switch (flow) {
    case "OUTAGE_CONNECTED": {
      // The general all-set text steps in only when the outage's own is undefined; an empty one is
      // kept.
      const { outageAllSet = operational?.outageAllSet, gatewayConnected } = outage?.connected ?? {};
      return { ...card("CONNECTED", outageAllSet, gatewayConnected), outageImages };
    }
    case "OUTAGE_NOT_CONNECTED":
      return card(
        "OUT_OF_RANGE",
        outage?.notConnected?.outageStayConnected,
        outage?.notConnected?.gatewayNotConnected,
      );
    case "OUTAGE_TRYING": {
      const { outageStayConnected, gatewayTryingToConnect } = outage?.tryingToConnect ?? {};
      const inlineMessage = {
        message: alertMap?.ensureCarrierAndWifiBackup,
        linkText: alertMap?.settingsCta?.label,
      };
      return {
        ...card("TRYING_TO_CONNECT", outageStayConnected, gatewayTryingToConnect),
        inlineMessage,
        outageImages,
      };
    }
    case "SWITCHED_OFF":
      return card("DEVICE_DISABLED", switchedOff?.title, switchedOff?.badgeText);
    case "OPERATIONAL":
      return card("BACKUP_ENABLED", operational?.coveredOutage, operational?.gatewayBackupReady ?? readyText);
  }
}
