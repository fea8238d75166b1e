import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { isEmpty } from "@quarvel/core/utils/pure";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { NO_STATUS_CODE, saveLocks } from "./saveLocks";
import { type AccountStatusMap, selectSafeGuardStatus } from "./state";
import { text } from "./texts";

/** What the lock's steps share while the customer edits. */
interface SafeGuardEditing {
  /** As it is saved. */
  safeGuardStatus: AccountStatusMap;
  /** As the customer wants it. */
  tempSafeGuardStatus: AccountStatusMap;
  editSafeGuardStatus: (ban: string, isLocked: boolean) => void;
  /** Answers with the status code of the change. */
  saveSafeGuardStatus: () => Promise<number>;
  /** Drops what was not saved, and says so. */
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

  // The press that saves also leaves, before anything is drawn again.
  const unsaved = useRef(edits);
  const edit = useCallback((next: AccountStatusMap) => {
    unsaved.current = next;
    setEdits(next);
  }, []);
  const discard = useCallback(() => {
    const { safeGuardStatus: saved = NOTHING } = getAppSelector(selectSafeGuardStatus);
    if (!isEmpty(changesIn(unsaved.current, saved)))
      showToast({ title: text("safeguard.discarded"), iconType: ToastIconType.WARNING });
    edit(NOTHING);
  }, [edit]);
  // The phone's back key leaves the steps as well.
  useEffect(() => discard, [discard]);

  const editing = useMemo<SafeGuardEditing>(
    () => ({
      safeGuardStatus,
      tempSafeGuardStatus: { ...safeGuardStatus, ...edits },
      editSafeGuardStatus: (ban, isLocked) =>
        edit({ ...unsaved.current, [ban]: { banSafeguardEnabled: isLocked } }),
      async saveSafeGuardStatus() {
        const changes = changesIn(edits, safeGuardStatus);
        edit(NOTHING);
        return saveLocks(changes);
      },
      resetTempSafeGuardStatus: discard,
      isFirstTimeLock,
      setIsFirstTimeLock,
    }),
    [safeGuardStatus, edits, isFirstTimeLock, edit, discard],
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
  return !isEmpty(changesIn(tempSafeGuardStatus, safeGuardStatus));
}
