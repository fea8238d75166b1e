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
import { showToast, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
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
    const outcome = error ? await outcomeOf(locks, error) : "made";
    if (outcome === "made") {
      const { safeGuardStatus } = getAppSelector(selectSafeGuardStatus);
      const saved = { ...safeGuardStatus, ...changes };
      getAppDispatch()(setSafeGuardStatus({ safeGuardStatus: saved, statusCode: HttpStatusCode.OK_200 }));
      for (const lock of locks) showLock(lock);
    }
    if (outcome !== "refused") announceChange();
    showToast(toastOf(outcome, error));
    if (outcome === "made") return HttpStatusCode.OK_200;
    logger.error("saveLocks failed", getErrorCode(error, "WAL"));
    return getStatusCode(error) || NO_STATUS_CODE;
  },
  (changes) => JSON.stringify(changes),
);

type Outcome = "made" | "refused" | "unknown";

/** After a failure the accounts themselves tell, and what is shown of them is true again. */
async function outcomeOf(locks: AccountLock[], error: unknown): Promise<Outcome> {
  const devices = getAppSelector(selectMsdbDevices);
  const { safeGuardStatus: seen } = await fetchLatestSafeGuardStatus(getAppDispatch(), devices);
  if (!mayHaveArrived(error)) return "refused";
  if (!seen) return "unknown";
  const isMade = ({ ban, status }: AccountLock) =>
    seen[ban]?.banSafeguardEnabled === (status === WalStatus.LOCKED);
  return locks.every(isMade) ? "made" : "refused";
}

function toastOf(outcome: Outcome, error: unknown): ToastRecord {
  if (outcome === "refused") return lockFailureToast(error, lockLabels.value);
  if (outcome === "made") return { title: text("safeguard.saved"), iconType: ToastIconType.SUCCESS };
  return {
    title: text("safeguard.unknown.title"),
    text: text("safeguard.unknown.text"),
    iconType: ToastIconType.WARNING,
    showCloseButton: true,
  };
}
