import { getAppSelector, type RootState, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  ConnectedDevicesServiceStatus as Load,
  pdNetworkDevicesByBanSelector,
  pdNetworkDevicesSelector,
  selectAccountInfo,
  selectAccounts,
  selectConnectedDevicesServiceStatus,
  selectSelectedBan,
  startConnectedDevicesService,
} from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { useEffect, useState } from "react";
import type { DeviceParams } from "./names";

export interface DeviceInfo {
  ban: string;
  device?: NetworkDevice;
  /** Why there is none. */
  absence: "loading" | "failed" | "gone";
  reload(): void;
}

const withMac = (macId?: string) => (device: NetworkDevice) => device.macId === macId;

/** For a page that was opened with a MAC address alone. */
const selectHomeOf = (macId?: string) => (state: RootState) =>
  selectAccounts(state).find(({ ban }) => pdNetworkDevicesByBanSelector(ban)(state).some(withMac(macId)))
    ?.ban ??
  selectSelectedBan(state) ??
  selectAccountInfo(state).internetAccountBan;

/** The device of a screen, loaded if need be. It is read from its home's own list, which no load empties. */
export function useDevicesInfo(params: DeviceParams = {}): DeviceInfo {
  const macId = params.macId ?? params.deviceId;
  const dispatch = useAppDispatch();
  const ban = useAppSelector((state) => params.ban || params.accountNumber || selectHomeOf(macId)(state));
  const device = useAppSelector((state) => pdNetworkDevicesByBanSelector(ban)(state).find(withMac(macId)));
  const load = useAppSelector(selectConnectedDevicesServiceStatus);
  const [hasAsked, setHasAsked] = useState(false);

  // Limits, profiles and refreshes are those of the home that was loaded last, so that has to be this one.
  useEffect(() => {
    const lists = [pdNetworkDevicesSelector, pdNetworkDevicesByBanSelector(ban)].map((selector) =>
      getAppSelector(selector),
    );
    if (ban && !lists.every((list) => list.some(withMac(macId)))) startConnectedDevicesService(dispatch, ban);
    setHasAsked(true);
  }, [dispatch, ban, macId]);

  const afterLoad = load === Load.ERROR ? "failed" : "gone";
  return {
    ban,
    device,
    absence: !hasAsked || load === Load.LOADING ? "loading" : afterLoad,
    reload: () => startConnectedDevicesService(dispatch, ban),
  };
}
