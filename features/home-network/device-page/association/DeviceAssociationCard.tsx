import { GroupDeviceCard } from "@quarvel/features/home-network/care";
import { wholeDevice } from "@quarvel/features/home-network/household";
import type { CellularDevice, Told } from "@quarvel/features/home-network/names";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";

export interface DeviceAssociationData {
  heading?: string;
  cta?: string;
  device?: Told<CellularDevice>;
}

/** On a line's page: tells which device on the Wi-Fi has the line, and leads to choosing it. */
export default function DeviceAssociationCard({ data }: CmsCard<DeviceAssociationData>) {
  return data?.device ? (
    <GroupDeviceCard {...data} device={wholeDevice<CellularDevice>(data.device)} />
  ) : null;
}
