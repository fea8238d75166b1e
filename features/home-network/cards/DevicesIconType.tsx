/*
 * Matches a free-form device type to one of the DeviceGroups and draws that group's icon with its
 * test ID. Both maps are Records over DeviceGroups, so the compiler asks for an icon and a test ID
 * when a group is added.
 */
import { DeviceGroups, normalizeDeviceType } from "@quarvel/features/home-network/names";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";

/**
 * Groups may share an icon, as ROUTER and HUB do with "Gateway".
 */
const typeToIconNameMap: Record<DeviceGroups, IconName> = {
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

/**
 * ROUTER and HUB can be told apart here despite their common icon; SMART and SMARTDEVICE share the
 * ID as well.
 */
const TEST_IDS: Record<DeviceGroups, string> = {
  [DeviceGroups.MOBILE]: "phoneIcon_testID",
  [DeviceGroups.TV]: "tvIcon_testID",
  [DeviceGroups.TABLET]: "tabletIcon_testID",
  [DeviceGroups.ENTERTAINMENT]: "entertainmentIcon_testID",
  [DeviceGroups.SMART]: "smartDeviceIcon_testID",
  [DeviceGroups.SMARTDEVICE]: "smartDeviceIcon_testID",
  [DeviceGroups.COMPUTER]: "laptopIcon_testID",
  [DeviceGroups.GAME]: "gameControllerIcon_testID",
  [DeviceGroups.WIFI_EXTENDER]: "wifiExtenderIcon_testID",
  [DeviceGroups.CAMERA]: "cameraIcon_testID",
  [DeviceGroups.WEARABLE]: "wearableIcon_testID",
  [DeviceGroups.PRINTER]: "printerIcon_testID",
  [DeviceGroups.OTHER]: "otherIcon_testID",
  [DeviceGroups.ROUTER]: "routerIcon_testID",
  [DeviceGroups.HUB]: "hubIcon_testID",
};

interface DevicesIconTypeProps {
  /** A kind that the app does not know is drawn as "other". */
  deviceGroup?: string;
  deviceIconColor?: string;
  width?: number;
  height?: number;
}

/**
 * The given type and each known group both go through normalizeDeviceType before they are
 * compared, so neither side has to arrive in normal form. If two groups normalize alike, the first
 * one found wins.
 */
export function DevicesIconType({ deviceGroup = "", deviceIconColor, ...size }: DevicesIconTypeProps) {
  const type = normalizeDeviceType(deviceGroup);
  const kind =
    Object.values(DeviceGroups).find((known) => normalizeDeviceType(known) === type) ?? DeviceGroups.OTHER;
  return (
    <MyQuarvelIconByName
      name={typeToIconNameMap[kind]}
      color={deviceIconColor}
      testID={TEST_IDS[kind]}
      {...size}
    />
  );
}
