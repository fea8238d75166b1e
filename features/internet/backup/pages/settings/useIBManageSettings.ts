/*
 * Gathers everything the backup settings page shows and lets its switch be turned. The stored
 * activation status, the phone's reported state and the server's settings are joined into a top
 * card, this phone's entry and the list of other devices. Turning the switch asks the server
 * first, then the phone, then updates the stored status, which is also what the switch displays on
 * the next render.
 */
import { logger } from "@quarvel/core/logger";
import { NotMade } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { storage, useStoredBoolean } from "@quarvel/core/storage";
import { until } from "@quarvel/core/utils/pure";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import { type BackupSettings, text, toggleHybridAccess } from "@quarvel/features/internet/backup/content";
import { useBackupState } from "@quarvel/features/internet/backup/phone";
import { IB_ACTIVATION_STATUS } from "@quarvel/features/internet/backup-keys";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { internetBackup } from "@quarvel/platform/internet-backup";
import { useEffect, useState } from "react";
import { deviceInHand, otherBackupDevices } from "./enrolledDevices";
import { flowOf, topCardOf } from "./topCard";

/** The phone follows only once the server has agreed. */
async function saveIBDeviceSetting(ban: string, status: boolean) {
  const ctn = await kobrixService.neededCtn();
  // An unknown number becomes a rejection, so it leaves by the same outcome as a refused request
  // and reaches tellFailure.
  const outcome = await until(
    ctn ? toggleHybridAccess({ ban, ctn, status }) : Promise.reject(new NotMade("The number is unknown")),
  );
  // Returning here leaves the stored status as it was, so the switch still shows the former value.
  if (outcome[0]) {
    logger.error("Failed to toggle Internet Backup setting.");
    return outcome;
  }
  if (status) internetBackup.enableBackup();
  else internetBackup.disableBackup();
  await storage.set(IB_ACTIVATION_STATUS, status);
  realTimeUpdateService.invokeRefresh(UpdateTriggers.DEVICE_AND_PROFILE_UPDATE_EVENT);
  return outcome;
}

/** The app may have started without mobile data: this phone would then stand among the others. */
function useOwnNumber(): string {
  // The state's value is ignored: setting it renders the hook's user again once the number
  // arrives, and the return below then reads it from the service.
  const [, showNumber] = useState("");
  useEffect(() => void kobrixService.neededCtn().then(showNumber), []);
  return kobrixService.ctn;
}

/** What the settings pages of both generations show and do. */
export function useIBManageSettings(ban: string, settings: BackupSettings, onSwitchEnded: () => void) {
  const { backupDevices = [], isOutage = false } = settings;
  const ctn = useOwnNumber();
  const state = useBackupState();
  const [isSwitchedOn = false] = useStoredBoolean(IB_ACTIVATION_STATUS);
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  // onSwitchEnded runs after a success and after a failure alike; handleApiSuccess belongs to
  // success alone.
  const { send, isSending } = useSend((isOn: boolean) => saveIBDeviceSetting(ban, isOn), {
    onSent() {
      handleApiSuccess();
      onSwitchEnded();
    },
    onFailed: onSwitchEnded,
    tellFailure(error) {
      const title = text("internetBackup.notSwitched.title");
      // A missing number is named as the reason. With a number, why is undefined and the general
      // text is shown.
      const why = kobrixService.ctn ? undefined : text("internetBackup.failed.noLine");
      handleTieredError(error, false, why, { title, text: why || text("internetBackup.notSwitched.text") });
    },
  });

  const others = otherBackupDevices(backupDevices, ctn);
  const flow = flowOf({ state, isOutage, isSwitchedOn, hasOtherDevices: others.length > 0 });
  const { onStatus, offStatus } = settings.deviceInHand ?? {};
  // In phone the order of the spread matters: an enrolled entry may replace the default device and
  // name, but status comes last and follows the local switch. Without an entry the defaults stand.
  return {
    ctn,
    topCard: topCardOf(flow, settings, text("internetBackup.backupReady")),
    phone: {
      device: ctn,
      name: text("internetBackup.thisPhone"),
      ...deviceInHand(backupDevices, ctn),
      status: isSwitchedOn ? onStatus : offStatus,
    },
    others,
    backupSwitch: {
      value: isSwitchedOn,
      disabled: isSending,
      onValueChange: (isOn: boolean) => void send(isOn),
    },
  };
}

export type ManagedSettings = ReturnType<typeof useIBManageSettings>;
