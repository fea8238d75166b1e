import { MyQuarvelMap, UserCurrentLocation } from "@quarvel/features/map";
import { StyleSheet } from "react-native";
import { getRegionFromLocation, WHOLE_COUNTRY } from "./regions";
import { useOwnPosition } from "./useOwnPosition";

/** The home's card never asks for the permission: without it the picture is the whole country. */
export function CardPreview() {
  const { position } = useOwnPosition({ mayAsk: false });
  return (
    <MyQuarvelMap
      region={position ? getRegionFromLocation(position) : WHOLE_COUNTRY}
      isInteractive={false}
      style={StyleSheet.absoluteFill}
    >
      {position && <UserCurrentLocation markUserInitialLocation currentLocation={position} />}
    </MyQuarvelMap>
  );
}
