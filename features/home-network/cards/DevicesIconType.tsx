import { DeviceGroups } from "@quarvel/features/home-network/names";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";

export const typeToIconNameMap: Record<DeviceGroups, IconName> = {
  [DeviceGroups.MOBILE]: "Smartphone",
  [DeviceGroups.TV]: "Tv",
  [DeviceGroups.TABLET]: "Tablet",
  [DeviceGroups.ENTERTAINMENT]: "ExternalSpeaker",
  [DeviceGroups.SMART]: "LightsOn",
  [DeviceGroups.SMARTDEVICE]: "LightsOn",
  [DeviceGroups.COMPUTER]: "Laptop",
  [DeviceGroups.GAME]: "GameController",
  [DeviceGroups.WIFI_EXTENDER]: "Extender",
  [DeviceGroups.CAMERA]: "VideoCamera",
  [DeviceGroups.WEARABLE]: "Smartwatch",
  [DeviceGroups.PRINTER]: "Printer",
  [DeviceGroups.OTHER]: "Devices",
  [DeviceGroups.ROUTER]: "Gateway",
  [DeviceGroups.HUB]: "Gateway",
};

interface DevicesIconTypeProps {
  /** A kind that the app does not know is drawn as "other". */
  deviceGroup?: string;
  deviceIconColor?: string;
  width?: number;
  height?: number;
}

export function DevicesIconType({ deviceGroup, deviceIconColor, ...size }: DevicesIconTypeProps) {
  const kind = Object.values(DeviceGroups).find((known) => known === deviceGroup) ?? DeviceGroups.OTHER;
  return <MyQuarvelIconByName name={typeToIconNameMap[kind]} color={deviceIconColor} {...size} />;
}
