/*
 * Fetches how the accounts are locked and writes the outcome to the store, where
 * selectSafeGuardStatus finds it. The fetch runs directly, after a pause through
 * getSafeGuardStatus, or when a change of account status is announced. A failure keeps the locks
 * known so far and records its message and code beside them. The service's labels are kept apart
 * from the store, for the toast that saveLocks shows on failure.
 */
import { logger } from "@quarvel/core/logger";
import { HttpStatusCode, statusOfFailure } from "@quarvel/core/network";
import { sessionTimeout, sessionValue } from "@quarvel/core/session";
import { type AppDispatch, getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { isMsdbOverhaulEnabled, type MsdbDevice, selectMsdbDevices } from "@quarvel/features/security/state";
import { fetchLocks, type LockLabels, WalStatus } from "@quarvel/features/wireless/account-lock";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type AccountStatusMap,
  SafeGuardCallState,
  selectSafeGuardStatus,
  setSafeGuardCallState,
  setSafeGuardStatus,
} from "./state";

/** What the lock's service says when a change fails. */
export const lockLabels = sessionValue<LockLabels | undefined>(() => undefined);

/** Asks how the devices' accounts are locked, and keeps the answer. */
export async function fetchLatestSafeGuardStatus(
  dispatch: AppDispatch,
  devices: readonly MsdbDevice[],
  _passOn = false,
): Promise<{ error?: unknown; safeGuardStatus?: AccountStatusMap }> {
  const [error, answer] = await fetchLocks();
  // The setter replaces everything, so the stored locks are read and written back. Without that,
  // one failed request would wipe what is already known.
  if (!answer) {
    const { safeGuardStatus } = getAppSelector(selectSafeGuardStatus);
    dispatch(
      setSafeGuardStatus({
        safeGuardStatus,
        error: getErrorMessage(error),
        statusCode: statusOfFailure(error),
      }),
    );
    return { error };
  }
  lockLabels.value = answer.labels;
  // Keeps accounts that belong to one of the devices and whose lock is known. With 901 locked, 102
  // unknown and devices on both, the result holds 901 alone, as true. An answer without accounts
  // gives an empty map and still counts as a success.
  const bans = new Set(devices.map(({ ban }) => ban));
  const known = (answer.accounts ?? []).filter(
    ({ ban, status }) => bans.has(ban) && status !== WalStatus.UNKNOWN,
  );
  const safeGuardStatus = Object.fromEntries(
    known.map(({ ban, status }) => [ban, { banSafeguardEnabled: status === WalStatus.LOCKED }]),
  );
  dispatch(setSafeGuardStatus({ safeGuardStatus, statusCode: HttpStatusCode.OK_200 }));
  return { safeGuardStatus };
}

/**
 * Looks at the last outcome only, so a failed refresh makes this false even while older locks are
 * still stored.
 */
export const isSafeGuardStatusSuccess = () =>
  getAppSelector(selectSafeGuardStatus).statusCode === HttpStatusCode.OK_200;

/** Fetches after a pause, also when the screen that asked has closed, but never for the next customer. */
export function getSafeGuardStatus(delayMs: number, devices: readonly MsdbDevice[], passOn = false): void {
  sessionTimeout(async () => {
    // Asked after the pause, so the flag's value at that moment counts.
    if (!isMsdbOverhaulEnabled()) return;
    const dispatch = getAppDispatch();
    const [, result] = await until(fetchLatestSafeGuardStatus(dispatch, devices, passOn));
    if (result?.error) logger.debug("Error While Fetching SafeGuard Status");
    // Set after a failure too, or those waiting for the call to end would wait on. Success has to
    // be read from the status code.
    dispatch(setSafeGuardCallState(SafeGuardCallState.COMPLETED));
  }, delayMs);
}

// The lock's own page changes the same accounts.
realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
  const { safeGuardCallState } = getAppSelector(selectSafeGuardStatus);
  if (trigger !== UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT) return;
  // Nobody has asked for the locks yet, and the first fetch will bring the current ones anyway.
  if (safeGuardCallState === SafeGuardCallState.NOT_STARTED) return;
  // The devices are read at each announcement, so a list that changed since subscribing is taken
  // into account.
  void fetchLatestSafeGuardStatus(getAppDispatch(), getAppSelector(selectMsdbDevices));
});
