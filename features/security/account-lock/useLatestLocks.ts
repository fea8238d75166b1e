import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { ModalGroupContext } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbDevices } from "@quarvel/features/security/state";
import { useContext, useEffect, useState } from "react";
import { fetchLatestSafeGuardStatus, isSafeGuardStatusSuccess } from "./status";

const SIDE_STEPS: readonly (string | undefined)[] = [
  Names.SAFEGUARD_MORE_INFO,
  Names.SAFEGUARD_TERMS_AND_CONDITIONS,
];

/** An account may have been locked elsewhere: asks whenever the list is opened, but not at a step back to it. */
export function useLatestLocks() {
  const { previousModal } = useContext(ModalGroupContext);
  const devices = useAppSelector(selectMsdbDevices);
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  const [isLoading, setIsLoading] = useState(
    () => !(SIDE_STEPS.includes(previousModal) && isSafeGuardStatusSuccess()),
  );

  async function load() {
    setIsLoading(true);
    await fetchLatestSafeGuardStatus(dispatch, devices);
    if (isMounted.current) setIsLoading(false);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    if (isLoading) void load();
  }, []);

  return { isLoading, hasFailed: !isLoading && !isSafeGuardStatusSuccess(), retry: load };
}
