/*
 * Offers the same markers both as one registry object and as separate named exports.
 */
import { registryEntries } from "./icons";

export { registryEntries };

export const {
  CustomCellTowerActivePin,
  CustomDownloadSpeed,
  CustomLocationSearchedMarker,
  CustomUserLocationMarker,
  CustomWiFi,
  CustomWirelessOutOfService,
  CustomWirelessTower,
  CustomWirelessTowerNotQUARVEL,
} = registryEntries;
