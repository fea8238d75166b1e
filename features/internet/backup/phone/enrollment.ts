import { storage, useStoredBoolean } from "@quarvel/core/storage";
import { IB_ACTIVATION_STATUS, IB_ENROLLMENT_STATUS } from "@quarvel/features/internet/backup-keys";
import { InternetBackupStackScreenName } from "@quarvel/features/internet/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";

export const useIsEnrolled = () => useStoredBoolean(IB_ENROLLMENT_STATUS)[0] ?? false;

/** Records how an activation has ended. */
export async function setIBStatuses(isActive: boolean): Promise<void> {
  await Promise.all([
    storage.set(IB_ENROLLMENT_STATUS, isActive),
    storage.set(IB_ACTIVATION_STATUS, isActive),
  ]);
}

/** The settings for a phone that is enrolled, the offer for any other. */
export function openBackup(isEnrolled: boolean, accountNumber?: string): void {
  const { IB_MANAGE_SETTINGS, IB_DETAILS_PAGE } = InternetBackupStackScreenName;
  rootNavigation.navigate(isEnrolled ? IB_MANAGE_SETTINGS : IB_DETAILS_PAGE, { accountNumber });
}
