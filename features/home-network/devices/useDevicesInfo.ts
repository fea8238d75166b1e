import {
  getAppSelector,
  type RootState,
  useAfterReturn,
  useAppDispatch,
  useAppSelector,
} from "@quarvel/core/store";
import {
  ConnectedDevicesServiceStatus as Load,
  pdNetworkDevicesByBanSelector,
  selectAccountInfo,
  selectBanOfDevice,
  selectConnectedDevicesServiceStatus,
  selectSelectedBan,
  showDevicesOf,
  startConnectedDevicesService,
} from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback, useState } from "react";
import type { DeviceParams } from "./names";

export interface DeviceInfo {
  ban: string;
  device?: NetworkDevice;
  /** Why there is none. */
  absence: "loading" | "failed" | "gone";
  reload(): void;
}

const selectDevice = (ban: string, macId?: string) => (state: RootState) =>
  pdNetworkDevicesByBanSelector(ban)(state).find((device) => device.macId === macId);

/** For a page that was opened with a MAC address alone. */
const selectHomeOf = (macId?: string) => (state: RootState) =>
  selectBanOfDevice(macId)(state) ?? selectSelectedBan(state) ?? selectAccountInfo(state).internetAccountBan;

/** The device of a screen, loaded if need be. It is read from its home's own list, which no load empties. */
export function useDevicesInfo(params: DeviceParams = {}): DeviceInfo {
  const macId = params.macId ?? params.deviceId;
  const dispatch = useAppDispatch();
  const ban = useAppSelector((state) => params.ban || params.accountNumber || selectHomeOf(macId)(state));
  const device = useAppSelector(selectDevice(ban, macId));
  const load = useAppSelector(selectConnectedDevicesServiceStatus);
  const [hasAsked, setHasAsked] = useState(false);

  // Whenever the screen comes into view: a pause may have ended since, or another tab has loaded another home,
  // whose profiles and total would be taken for this one's.
  const show = useCallback(() => {
    setHasAsked(true);
    if (!ban) return;
    if (getAppSelector(selectDevice(ban, macId))) showDevicesOf(ban);
    else startConnectedDevicesService(dispatch, ban);
  }, [dispatch, ban, macId]);
  useFocusEffect(show);
  const isFocused = useIsFocused();
  useAfterReturn(() => isFocused && show());

  const afterLoad = load === Load.ERROR ? "failed" : "gone";
  return {
    ban,
    device,
    absence: !hasAsked || load === Load.LOADING ? "loading" : afterLoad,
    reload: () => startConnectedDevicesService(dispatch, ban),
  };
}
