/*
 * Puts the device's data in the store and then opens the details page, in that order, so that the
 * page finds its data when it first renders.
 */
import { getAppDispatch } from "@quarvel/core/store";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import { type DeviceDetailsInfoData, setDeviceDetailsInfoData } from "./state";

export function openDeviceDetailsInfo(data: DeviceDetailsInfoData): void {
  getAppDispatch()(setDeviceDetailsInfoData(data));
  rootNavigation.navigate(WirelessDevicePlanDetailsScreens.DEVICE_DETAILS_INFO_PAGE);
}
