import { logger } from "@quarvel/core/logger";
import { getErrorCode, getStatusCode, HttpStatusCode, mayHaveArrived } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { announceChange } from "@quarvel/features/security/call-blocking";
import { selectMsdbDevices } from "@quarvel/features/security/state";
import {
  type AccountLock,
  lockFailureToast,
  showLock,
  updateWalStatus,
  WalStatus,
} from "@quarvel/features/wireless/account-lock";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { type AccountStatusMap, selectSafeGuardStatus, setSafeGuardStatus } from "./state";
import { fetchLatestSafeGuardStatus, lockLabels } from "./status";
import { text } from "./texts";

/** What has no answer of its own. */
export const NO_STATUS_CODE = -1;

/**
 * Locks and unlocks the given accounts and no others: those may have been changed elsewhere. The window is closed by
 * then, so the outcome is told in a toast. Answers with the status code of the change.
 */
export const saveLocks = oneAtATime(
  async (changes: AccountStatusMap): Promise<number> => {
    const locks = Object.entries(changes).map(
      ([ban, { banSafeguardEnabled }]): AccountLock => ({
        ban,
        status: banSafeguardEnabled ? WalStatus.LOCKED : WalStatus.UNLOCKED,
      }),
    );
    const [error] = await updateWalStatus(locks);
    if (error) {
      // What is shown of the accounts is then true again.
      await fetchLatestSafeGuardStatus(getAppDispatch(), getAppSelector(selectMsdbDevices));
      if (mayHaveArrived(error)) announceChange();
      showToast(lockFailureToast(error, lockLabels.value));
      logger.error("saveLocks failed", getErrorCode(error, "WAL"));
      return getStatusCode(error) || NO_STATUS_CODE;
    }
    const { safeGuardStatus } = getAppSelector(selectSafeGuardStatus);
    const saved = { ...safeGuardStatus, ...changes };
    getAppDispatch()(setSafeGuardStatus({ safeGuardStatus: saved, statusCode: HttpStatusCode.OK_200 }));
    for (const lock of locks) showLock(lock);
    announceChange();
    showToast({ title: text("safeguard.saved"), iconType: ToastIconType.SUCCESS });
    return HttpStatusCode.OK_200;
  },
  (changes) => JSON.stringify(changes),
);
