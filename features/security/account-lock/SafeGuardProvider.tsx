import { useAppSelector } from "@quarvel/core/store";
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import { NO_STATUS_CODE, saveLocks } from "./saveLocks";
import { type AccountStatusMap, selectSafeGuardStatus } from "./state";

/** What the lock's steps share while the customer edits. */
interface SafeGuardEditing {
  /** As it is saved. */
  safeGuardStatus: AccountStatusMap;
  /** As the customer wants it. */
  tempSafeGuardStatus: AccountStatusMap;
  editSafeGuardStatus: (ban: string, isLocked: boolean) => void;
  /** Answers with the status code of the change. */
  saveSafeGuardStatus: () => Promise<number>;
  resetTempSafeGuardStatus: () => void;
  /** The customer meets the lock for the first time: its introduction comes first. */
  isFirstTimeLock: boolean;
  setIsFirstTimeLock: (isFirst: boolean) => unknown;
}

const NOTHING: AccountStatusMap = {};

export const SafeGuardProviderContext = createContext<SafeGuardEditing>({
  safeGuardStatus: NOTHING,
  tempSafeGuardStatus: NOTHING,
  editSafeGuardStatus() {},
  saveSafeGuardStatus: async () => NO_STATUS_CODE,
  resetTempSafeGuardStatus() {},
  isFirstTimeLock: false,
  setIsFirstTimeLock: () => false,
});

export function SafeGuardProvider({ children }: { children: ReactNode }) {
  const { safeGuardStatus = NOTHING } = useAppSelector(selectSafeGuardStatus);
  const [edits, setEdits] = useState(NOTHING);
  const [isFirstTimeLock, setIsFirstTimeLock] = useState(false);
  const editing = useMemo<SafeGuardEditing>(
    () => ({
      safeGuardStatus,
      tempSafeGuardStatus: { ...safeGuardStatus, ...edits },
      editSafeGuardStatus: (ban, isLocked) =>
        setEdits((last) => ({ ...last, [ban]: { banSafeguardEnabled: isLocked } })),
      async saveSafeGuardStatus() {
        const changes = changesIn(edits, safeGuardStatus);
        setEdits(NOTHING);
        return saveLocks(changes);
      },
      resetTempSafeGuardStatus: () => setEdits(NOTHING),
      isFirstTimeLock,
      setIsFirstTimeLock,
    }),
    [safeGuardStatus, edits, isFirstTimeLock],
  );
  return <SafeGuardProviderContext value={editing}>{children}</SafeGuardProviderContext>;
}

/** The accounts that are to be other than they are saved. */
export const changesIn = (wanted: AccountStatusMap, saved: AccountStatusMap): AccountStatusMap =>
  Object.fromEntries(
    Object.entries(wanted).filter(
      ([ban, { banSafeguardEnabled }]) =>
        saved[ban] && saved[ban].banSafeguardEnabled !== banSafeguardEnabled,
    ),
  );

export function useHasChanges(): boolean {
  const { safeGuardStatus, tempSafeGuardStatus } = useContext(SafeGuardProviderContext);
  return Object.keys(changesIn(tempSafeGuardStatus, safeGuardStatus)).length > 0;
}
