import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { ConnectedDevicesItem, filterRecentDevices } from "@quarvel/features/home-network/cards";
import { pdNetworkDevicesSelector } from "@quarvel/features/home-network/household";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { departedDevices } from "../deviceRows";
import { text } from "../texts";
import { DeviceList, useHomeInView } from "./DeviceList";

export default function PreviouslyConnectedScreen({ route }: ScreenProps<"PreviouslyConnectedScreen">) {
  const devices = useAppSelector(pdNetworkDevicesSelector);
  useReportPageOnFocus(() => domivoAnalytics.sendPageLoadAnalytics(route.name));
  return (
    <DeviceList
      ban={useHomeInView(route.params)}
      data={filterRecentDevices(departedDevices(devices))}
      renderItem={({ item }) => <ConnectedDevicesItem device={item} />}
      whenEmpty={{
        title: text("devicesTab.nonePrevious.title"),
        description: text("devicesTab.nonePrevious.text"),
      }}
    />
  );
}
