/*
 * Supplies the two maps of the location card: one with the devices, which opens the full page when
 * pressed, and one around the service address, which only shows. Neither can be moved by the
 * customer. The second takes its place from the server's coordinate or from a lookup of the
 * address, and shows a default region until there is one.
 */
import {
  convertAddressToCoordinates,
  MyQuarvelMap,
  UserCurrentLocation,
  validateCoordinate,
} from "@quarvel/features/map";
import type { MapPoint } from "@quarvel/platform/map";
import { BorderRadius, BorderWidth, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { LocationCardMap } from "../map/LocationCardMap";
import { NotchedCard } from "../NotchedCard";
import type { LocationMetadata } from "../records";
import { DEFAULT_REGION, getRegionForCoordinateRadius, regionInOpenPart } from "../regions";
import type { LocationCardData } from "../state";
import { text } from "../texts";
import { CARD_MAP_HEIGHT } from "./LocationRibbon";

/**
 * The notch is measured from the top left of a card of just this size, which leaves 55 to the
 * right of x and about 55 below y. NotchedCard keeps those distances at other widths.
 */
const LOCATION_CARD_MASK = { width: 342, height: CARD_MAP_HEIGHT, notch: { x: 287, y: 194.776, radius: 32 } };
/** Keeps the lowest marker off the edge. */
const CARD_FRAME = { ...LOCATION_CARD_MASK, coveredTop: 0, coveredBottom: Space.md };
const SERVICE_ADDRESS_RADIUS_MILES = 200;

export function DevicesCardMap({ region, devices, onPress }: LocationCardData & { onPress(): void }) {
  return (
    <NotchedCard
      outline={LOCATION_CARD_MASK}
      label={text("locations.openMap")}
      icon={MyQuarvelIcons.ArrowRight}
      onPress={onPress}
    >
      <LocationCardMap
        devices={devices}
        region={regionInOpenPart(region, CARD_FRAME)}
        isInteractive={false}
        style={styles.map}
      />
    </NotchedCard>
  );
}

/**
 * Touches pass through to the page beneath, so a swipe that begins on the map can still scroll.
 */
export function ServiceAddressCardMap({ metadata }: { metadata: LocationMetadata }) {
  const borderColor = useColors("uiContainersStroke");
  const place = useServicePlace(metadata);
  return (
    <View pointerEvents="none" style={[styles.frame, { borderColor }]}>
      <MyQuarvelMap
        region={place ? getRegionForCoordinateRadius(place, SERVICE_ADDRESS_RADIUS_MILES) : DEFAULT_REGION}
        isInteractive={false}
        showsUserLocation
        style={styles.map}
      >
        {place && (
          <UserCurrentLocation markUserInitialLocation currentLocation={place} markerType="billAddress" />
        )}
      </MyQuarvelMap>
    </View>
  );
}

/** The server's coordinate, else wherever the phone finds the address. Zero stands for "unknown". */
function useServicePlace({ coordinate, serviceAddress }: LocationMetadata): MapPoint | undefined {
  // A zero in either number is enough to turn to the address, as with latitude 0 and longitude
  // -97.
  const given = coordinate?.latitude && coordinate.longitude ? validateCoordinate(coordinate) : undefined;
  // Stays the same while the server's coordinate is used, so a new address then starts no lookup.
  const address = given ? "" : (serviceAddress?.formattedAddress ?? "");
  const [found, setFound] = useState<MapPoint>();
  useEffect(() => {
    // Lookups can end out of order. Once the address changes or the card goes away, the cleanup
    // makes the old answer count for nothing, so it can't replace a newer place.
    let isWanted = true;
    void convertAddressToCoordinates(address).then((place) => isWanted && place && setFound(place));
    return () => {
      isWanted = false;
    };
  }, [address]);
  return given ?? found;
}

const styles = StyleSheet.create({
  map: { height: CARD_MAP_HEIGHT },
  frame: { overflow: "hidden", borderRadius: BorderRadius._16, borderWidth: BorderWidth.md },
});
