/*
 * Lists the devices that are offline now, the latest departure first, from the same store data as
 * the page of all devices. `departedDevices` drops the hardware and sorts, `filterRecentDevices`
 * then keeps the recent ones, and `DeviceList` draws the rows or the empty notice. It is given no
 * `onRefresh`, so this list cannot be pulled to refresh.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { ConnectedDevicesItem, filterRecentDevices } from "@quarvel/features/home-network/cards";
import { pdNetworkDevicesSelector } from "@quarvel/features/home-network/household";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { departedDevices } from "../deviceRows";
import { text } from "../texts";
import { useHomeInView } from "../useDevicesOf";
import { DeviceList } from "./DeviceList";

export default function PreviouslyConnectedScreen({ route }: ScreenProps<"PreviouslyConnectedScreen">) {
  const devices = useAppSelector(pdNetworkDevicesSelector);
  useReportPageOnFocus(() => domivoAnalytics.sendPageLoadAnalytics(route.name));
  const ban = useHomeInView(route.params);
  return (
    <DeviceList
      ban={ban}
      data={filterRecentDevices(departedDevices(devices))}
      renderItem={({ item }) => <ConnectedDevicesItem device={item} ban={ban} />}
      whenEmpty={{
        title: text("devicesTab.nonePrevious.title"),
        description: text("devicesTab.nonePrevious.text"),
      }}
    />
  );
}
