import { GroupDeviceCard } from "@quarvel/features/home-network/care";
import type { CellularDevice } from "@quarvel/features/home-network/names";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";

export interface DeviceAssociationData {
  heading?: string;
  cta?: string;
  device?: CellularDevice;
}

/** On a line's page: tells which device on the Wi-Fi has the line, and leads to choosing it. */
export default function DeviceAssociationCard({ data }: CmsCard<DeviceAssociationData>) {
  return data?.device ? <GroupDeviceCard {...data} device={data.device} /> : null;
}
