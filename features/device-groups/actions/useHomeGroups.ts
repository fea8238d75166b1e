import { useAfterReturn, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  pdDeviceGroupSelectedBanSelector,
  selectAccountInfo,
  selectSelectedBan,
  setDeviceGroupSelectedBan,
} from "@quarvel/features/home-network/household";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { getDeviceGroups } from "./deviceGroupsService";
import { groupChanges, holdGroups } from "./heldGroups";
import { selectHeldHome } from "./state";

/** The named home, else the switcher's. */
export const useBanOf = (namedBan: string | undefined) =>
  useAppSelector((state) => namedBan ?? selectSelectedBan(state) ?? selectAccountInfo(state).accountBan);

/**
 * A screen's home: the named one, else the switcher's. The store holds one home for all tabs, so the screen in
 * front loads its own when another is held, and goes on showing what it had meanwhile.
 */
export function useHomeGroups(namedBan: string | undefined) {
  const ban = useBanOf(namedBan);
  const held = useAppSelector(selectHeldHome);
  const isCurrent = useAppSelector(pdDeviceGroupSelectedBanSelector) === ban && held?.ban === ban;
  const isFocused = useIsFocused();
  const changes = groupChanges.useValue();
  const [failure, setFailure] = useState<{ ban: string; changes: number }>();
  const hasFailed = failure?.ban === ban && failure.changes === changes;
  // A failure is over once the home has come by another way, and the next visit asks anew.
  if (failure && (isCurrent || !isFocused)) setFailure(undefined);
  const dispatch = useAppDispatch();
  useAfterReturn(() => {
    setFailure(undefined);
    dispatch(setDeviceGroupSelectedBan(null));
  });

  const [lastOwn, setLastOwn] = useState(held);
  if (held?.ban === ban && held !== lastOwn) setLastOwn(held);

  useEffect(() => {
    if (!isFocused || isCurrent || hasFailed) return;
    let isWanted = true;
    getDeviceGroups(ban).then(([, answer]) => {
      if (!isWanted) return;
      if (answer?.ban === ban) holdGroups(answer);
      setFailure(answer?.ban === ban ? undefined : { ban, changes });
    });
    return () => {
      isWanted = false;
    };
  }, [ban, isFocused, isCurrent, hasFailed, changes]);

  return {
    ban,
    home: lastOwn?.ban === ban ? lastOwn : undefined,
    hasFailed,
    retry: () => setFailure(undefined),
  };
}
