import { sessionTimeout } from "@quarvel/core/session";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { selectMsdbDevices } from "@quarvel/features/security/state";
import { useEffect, useState } from "react";
import { isSafeguardFlagsEnabled } from "./rules";
import { SafeGuardCallState, selectSafeGuardStatus, setHasRetried, setSafeGuardCallState } from "./state";
import { getSafeGuardStatus, isSafeGuardStatusSuccess } from "./status";

/** Whether it is settled how the accounts are locked. Whoever uses it has that fetched, and once more if it fails. */
export function useIsSafeGuardCalled(passOn = false): boolean {
  const [isSettled, setIsSettled] = useState(false);
  const dispatch = useAppDispatch();
  const devices = useAppSelector(selectMsdbDevices);
  const { statusCode, safeGuardCallState, hasRetried } = useAppSelector(selectSafeGuardStatus);

  function check() {
    if (safeGuardCallState === SafeGuardCallState.NOT_STARTED) {
      dispatch(setSafeGuardCallState(SafeGuardCallState.PENDING));
      getSafeGuardStatus(TimeInMs.SECOND, devices, passOn);
    }
    if (safeGuardCallState !== SafeGuardCallState.COMPLETED) return setIsSettled(false);
    if (!isSafeGuardStatusSuccess() && (!hasRetried || passOn)) {
      getSafeGuardStatus(TimeInMs.TWO_SECONDS, devices, passOn);
      dispatch(setHasRetried(true));
    }
    setIsSettled(true);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a check decides on what it was made with
  useEffect(() => {
    if (isSafeguardFlagsEnabled()) sessionTimeout(check, TimeInMs.SECOND);
  }, [statusCode, safeGuardCallState]);

  return isSettled;
}
