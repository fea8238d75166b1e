import { isSameDevice } from "@quarvel/core/utils/pure";
import type { BackupDevice } from "@quarvel/features/internet/backup/content";

export const deviceInHand = (devices: BackupDevice[], ctn: string) =>
  devices.find(({ device }) => isSameDevice(device, ctn));

/** The other phones that were enrolled in this app. */
export const otherBackupDevices = (devices: BackupDevice[], ctn: string) =>
  devices.filter(({ device }) => !isSameDevice(device, ctn) && device?.includes("_myQuarvel"));
