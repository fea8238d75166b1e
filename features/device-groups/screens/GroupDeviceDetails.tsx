import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import { capitalize } from "@quarvel/core/utils/pure";
import { DeviceDetailsPage, deviceTypeName, EditButton } from "@quarvel/features/home-network/devices";
import {
  pdDeviceGroupNetworkDevicesSelector,
  pdNetworkDevicesSelector,
} from "@quarvel/features/home-network/household";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useLayoutEffect } from "react";
import { text } from "./texts";

/** "smartDevice" → "Smart device", as the back end calls it in English. A type of two letters is an abbreviation. */
function typeTitle(type: string): string {
  if (isCurrentLanguageSpanish()) return deviceTypeName(type);
  if (type.length <= 2) return type.toUpperCase();
  return capitalize(type.replace(/([a-z])([A-Z])/g, "$1 $2").toLowerCase());
}

/** A device's details under the name of its type. */
export default function GroupDeviceDetails({ route, navigation }: ScreenProps<"DeviceGroupDeviceDetails">) {
  const type = useAppSelector((state) => {
    // The home page's card leads here without any groups having been loaded.
    const devices = [...pdDeviceGroupNetworkDevicesSelector(state), ...pdNetworkDevicesSelector(state)];
    return devices.find(({ id }) => id === route.params?.macId)?.type;
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      title: type ? typeTitle(type) : text("deviceGroups.unknownType"),
      headerRight: () => <EditButton {...route.params} />,
    });
  }, [navigation, type, route.params]);

  return <DeviceDetailsPage route={route} />;
}
