import { useAppSelector } from "@quarvel/core/store";
import {
  ConnectedDevicesServiceStatus,
  getLoadedBan,
  pdCellularDevicesSelector,
  pdNetworkDevicesSelector,
  pdProfilesSelector,
  selectAccountInfo,
  selectConnectedDevicesServiceStatus,
  selectSelectedBan,
  showDevicesOf,
} from "@quarvel/features/home-network/household";
import type { CellularDevice, NetworkDevice, Profile } from "@quarvel/features/home-network/names";
import { useCallback, useEffect, useMemo, useState } from "react";

export interface Household {
  ban: string;
  profiles: Profile[];
  networkDevices: NetworkDevice[];
  lines: CellularDevice[];
}

/**
 * The profiles, devices and lines of a home, read when the screen opens. Another screen's load empties the
 * stored lists for a while: meanwhile the last ones stay.
 */
export function useHousehold(wantedBan?: string) {
  const { accountBan, isWirelessOnlyAccount } = useAppSelector(selectAccountInfo);
  const chosenBan = useAppSelector(selectSelectedBan);
  const status = useAppSelector(selectConnectedDevicesServiceStatus);
  const profiles = useAppSelector(pdProfilesSelector);
  const networkDevices = useAppSelector(pdNetworkDevicesSelector);
  const lines = useAppSelector(pdCellularDevicesSelector);
  const ban = wantedBan ?? getLoadedBan() ?? chosenBan ?? accountBan;

  const isLoaded = status === ConnectedDevicesServiceStatus.FINISHED && getLoadedBan() === ban;
  const hasFailed = status === ConnectedDevicesServiceStatus.ERROR;

  const load = useCallback(() => showDevicesOf(ban, isWirelessOnlyAccount), [ban, isWirelessOnlyAccount]);
  useEffect(load, [load]);

  const stored = useMemo(
    () => ({ ban, profiles, networkDevices, lines }),
    [ban, profiles, networkDevices, lines],
  );
  const [household, setHousehold] = useState<Household>();
  if (isLoaded && household !== stored) setHousehold(stored);

  return { ban, household, hasFailed, load };
}
