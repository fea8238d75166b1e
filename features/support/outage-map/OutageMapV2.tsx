/*
 * Draws an outage on a map, as a circle around a single place or as a polygon through several, and
 * marks the home when its coordinates are valid. All places travel to the map as one item, so the
 * shape is one marker, and the home is a second item in the same layer. The marker factory tells
 * the two apart by whether the item is an array. The visible region is computed from the outage's
 * places alone, so a home far away can lie outside it.
 */
import { type MarkerFactory, MyQuarvelMap, UserCurrentLocation } from "@quarvel/features/map";
import { type ParsedOutageArea, verifyCoordinate } from "@quarvel/features/support/outage-area";
import { Circle, type MapPoint, type MapRegion, Polygon } from "@quarvel/platform/map";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import type { StyleProp, ViewStyle } from "react-native";

interface OutageMapV2Props {
  outageMapId: string;
  outageArea: ParsedOutageArea;
  /** Marks the home. */
  userLocation?: MapPoint;
  isInteractive?: boolean;
  customMapStyle?: StyleProp<ViewStyle>;
}

/**
 * A circle of this radius is 3 km across, about 0.027 degrees of latitude, which fits in
 * LEAST_SPAN_DEGREES.
 */
const RADIUS_METERS = 1500;
/** Shows the whole circle around a single place. */
const LEAST_SPAN_DEGREES = 0.036;
const MARGIN = 1.3;

const USER_LOCATION_TYPE = "userLocation";
const ABOVE_EVERY_SHAPE = 9999;

type MarkerItem = MapPoint[] | { type: typeof USER_LOCATION_TYPE; userLocation: MapPoint };

const OutageMarkersFactory: MarkerFactory<MarkerItem> = {
  renderMarker: (item) =>
    Array.isArray(item) ? (
      <OutageMapMarker data={item} />
    ) : (
      <UserCurrentLocation
        markUserInitialLocation
        currentLocation={item.userLocation}
        markerType="default"
        zIndex={ABOVE_EVERY_SHAPE}
      />
    ),
  getKey(item, index) {
    const place = Array.isArray(item) ? item[0] : item.userLocation;
    // The index keeps the keys apart when the home lies exactly on the first corner.
    return `outage_circle_${place?.latitude ?? 0}_${place?.longitude ?? 0}_${index}`;
  },
};

export function OutageMapV2({
  outageMapId,
  outageArea,
  userLocation,
  isInteractive,
  customMapStyle,
}: OutageMapV2Props) {
  const places = useMemo(() => [outageArea.locationDetails].flat(), [outageArea]);
  const home = verifyCoordinate(userLocation);
  const items: MarkerItem[] = home ? [places, { type: USER_LOCATION_TYPE, userLocation: home }] : [places];
  return (
    <MyQuarvelMap
      testID={outageMapId}
      region={regionAround(places)}
      layers={[{ id: outageMapId, items }]}
      markerFactory={OutageMarkersFactory}
      isInteractive={isInteractive}
      style={customMapStyle}
    />
  );
}

function OutageMapMarker({ data }: { data: MapPoint[] }) {
  const { iconWarningDisabled: fillColor, iconWarning: strokeColor } = useColors();
  if (data.length > 1) return <Polygon points={data} strokeWidth={1} {...{ fillColor, strokeColor }} />;
  return (
    data[0] && (
      <Circle center={data[0]} radiusMeters={RADIUS_METERS} strokeWidth={2} {...{ fillColor, strokeColor }} />
    )
  );
}

function regionAround(places: MapPoint[]): MapRegion {
  const [latitude, latitudeDelta] = middleAndSpan(places.map((place) => place.latitude));
  const [longitude, longitudeDelta] = middleAndSpan(places.map((place) => place.longitude));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}

/**
 * Latitudes 30.0 and 30.1 give the middle 30.05 and the span 0.1 * 1.3 = 0.13; a single place has
 * no extent and gets 0.036. The list must not be empty, or the middle would not be a number.
 * parseOutageArea sees to that by returning nothing when no place is usable.
 */
function middleAndSpan(degrees: number[]): [number, number] {
  const [least, most] = [Math.min(...degrees), Math.max(...degrees)];
  return [(least + most) / 2, Math.max((most - least) * MARGIN, LEAST_SPAN_DEGREES)];
}
