import { useAppSelector } from "@quarvel/core/store";
import { ConnectedDevicesItem } from "@quarvel/features/home-network/cards";
import {
  ConnectedDevicesServiceStatus,
  pdNetworkDevicesSelector,
} from "@quarvel/features/home-network/household";
import { DevicesStackScreenName } from "@quarvel/features/home-network/names";
import { Plate, Row, RowsSkeleton, TitledCard } from "@quarvel/features/home-network/sections";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { withoutHardware } from "../deviceRows";
import { text } from "../texts";
import { useHomeInView, useLoadStatus } from "../useDevicesOf";

/** A card draws all its rows at once; a crowded home has the list of all devices for the rest. */
const MOST_ROWS = 20;

export default function ConnectedDevicesCard({ heading }: { heading?: string }) {
  const devices = withoutHardware(useAppSelector(pdNetworkDevicesSelector));
  const ban = useHomeInView();
  if (useLoadStatus() === ConnectedDevicesServiceStatus.LOADING)
    return <RowsSkeleton title={heading} count={3} />;

  const connected = devices.filter(({ online }) => online);
  return (
    <>
      <TitledCard title={heading}>
        {connected.length === 0 && <Row title={text("devicesTab.noneConnected")} />}
        {connected.slice(0, MOST_ROWS).map((device) => (
          <ConnectedDevicesItem key={device.macId} device={device} ban={ban} />
        ))}
        {connected.length > MOST_ROWS && (
          <Row
            picture={<Plate iconName="Devices" />}
            title={text("devicesTab.allDevices", { count: devices.length })}
            onPress={() => rootNavigation.navigate(InternetStackScreenName.MY_DEVICES)}
          />
        )}
      </TitledCard>
      <TitledCard>
        <Row
          picture={<Plate iconName="History" />}
          title={text("devicesTab.previouslyConnected")}
          onPress={() => rootNavigation.navigate(DevicesStackScreenName.PREVIOUSLY_CONNECTED_SCREEN)}
        />
      </TitledCard>
    </>
  );
}
