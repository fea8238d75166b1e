/*
 * Draws devices on the shared map as single markers or as clusters. LocationCardMap puts them into
 * one layer and builds a factory that gives the map each marker's key, its look and its place for
 * clustering. The selected device is left out of clustering and gets a larger badge and a circle
 * of uncertainty. Selection is compared by object identity, and the component keeps no state:
 * presses go up to the caller, who passes the new selection back down.
 */
import {
  type Cluster,
  type MarkerFactory,
  MyQuarvelMap,
  type MyQuarvelMapProps,
  myQuarvelMapMarkerTestId,
} from "@quarvel/features/map";
import { Circle, Marker } from "@quarvel/platform/map";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BoxShadow,
  getStylesWithColorsHook,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { useCallback } from "react";
import { View } from "react-native";
import { DeviceBadge } from "../DeviceBadge";
import { confidenceOf, nameOf, placeOf } from "../devices";
import type { DeviceLocation } from "../records";
import { text } from "../texts";

/**
 * Puts the middle of the plate on the coordinate, so a badge that grows from 36 to 48 stays over
 * the same spot.
 */
const CENTER = { x: 0.5, y: 0.5 };
/**
 * Five devices in a cluster show three badges and "+2".
 */
const INITIALS_IN_CLUSTER = 3;

/**
 * Layers and factory are built here, so callers can't pass them; the other map props go through
 * unchanged.
 */
interface LocationCardMapProps extends Omit<MyQuarvelMapProps<DeviceLocation>, "layers" | "markerFactory"> {
  devices: DeviceLocation[];
  /**
   * Has to be the very object that is in `devices`. An equal copy would match no marker, and
   * nothing would look selected.
   */
  selected?: DeviceLocation;
  onDevicePress?(device: DeviceLocation): void;
  onClusterPress?(devices: DeviceLocation[]): void;
}

/** The devices as markers, on the card and on the full screen. The selected one never hides in a cluster. */
export function LocationCardMap({
  devices,
  selected,
  onDevicePress,
  onClusterPress,
  ...map
}: LocationCardMapProps) {
  // Undefined keeps the selected device out of clustering. The function keeps its identity until
  // the selection changes, although the factory around it is new on each render.
  const placeInCluster = useCallback(
    (device: DeviceLocation) => (device === selected ? undefined : placeOf(device)),
    [selected],
  );
  // Selecting the device with ctn "A" changes its key from "A false" to "A true", so React mounts
  // a new marker instead of updating the old one.
  const markerFactory: MarkerFactory<DeviceLocation> = {
    // Phones take a picture of a marker: another look needs another marker.
    getKey: (device) => `${device.properties.ctn} ${device === selected}`,
    renderMarker: (device) => (
      <LocationCardMarker device={device} isSelected={device === selected} onPress={onDevicePress} />
    ),
    clusters: {
      placeOf: placeInCluster,
      // When a third device joins "A,B", the key becomes "A,B,C" and the bubble is mounted anew
      // with the right badges.
      renderCluster: (cluster) => (
        <ClusterMarker
          // Its id doesn't tell who is in it.
          key={cluster.items.map(({ properties }) => properties.ctn).join()}
          {...cluster}
          onPress={onClusterPress}
        />
      ),
    },
  };
  // The spread comes first so that nothing in it can replace the layer or the factory.
  return (
    <MyQuarvelMap {...map} layers={[{ id: "location-map", items: devices }]} markerFactory={markerFactory} />
  );
}

interface LocationCardMarkerProps {
  device: DeviceLocation;
  isSelected: boolean;
  onPress?(device: DeviceLocation): void;
}

/**
 * A device without a place draws nothing. The circle's radius is in metres on the ground, so it
 * scales with the zoom while the badge keeps its size. The higher zIndex lifts the selected marker
 * over its neighbours.
 */
function LocationCardMarker({ device, isSelected, onPress }: LocationCardMarkerProps) {
  const styles = useStyles();
  // The fill appends 26 to this colour as a hexadecimal alpha, 38 of 255 or about 15 percent,
  // which works as long as the token is a six-digit hex colour.
  const blue = useColors("fixedSurfaceActive");
  const place = placeOf(device);
  if (!place) return null;
  return (
    <>
      {isSelected && (
        <Circle
          center={place}
          radiusMeters={confidenceOf(device)}
          fillColor={`${blue}26`}
          strokeColor={blue}
        />
      )}
      <Marker
        coordinate={place}
        anchor={CENTER}
        zIndex={isSelected ? 1 : 0}
        testID={myQuarvelMapMarkerTestId(nameOf(device))}
        accessibilityLabel={nameOf(device)}
        onPress={onPress && (() => onPress(device))}
      >
        <View style={styles.plate}>
          <DeviceBadge device={device} size={isSelected ? 48 : 36} />
        </View>
      </Marker>
    </>
  );
}

/**
 * Without onPress the bubble can't be pressed, and its label is just the names, not the text for a
 * cluster that opens.
 */
function ClusterMarker({
  id,
  coordinate,
  items,
  onPress,
}: Cluster<DeviceLocation> & { onPress?(devices: DeviceLocation[]): void }) {
  const styles = useStyles();
  // Takes in all members, also those that the plate shows merely as a count.
  const names = items.map(nameOf).join(", ");
  // Zero or negative for up to three devices, so two give -1 and no count is drawn.
  const more = items.length - INITIALS_IN_CLUSTER;
  return (
    <Marker
      coordinate={coordinate}
      anchor={CENTER}
      testID={myQuarvelMapMarkerTestId(`cluster-${id}`)}
      accessibilityLabel={onPress ? text("locations.cluster", { names }) : names}
      onPress={onPress && (() => onPress(items))}
    >
      <View style={styles.plate}>
        {items.slice(0, INITIALS_IN_CLUSTER).map((device, index) => (
          <DeviceBadge
            key={device.properties.ctn}
            device={device}
            size={36}
            style={index > 0 && styles.overlapping}
          />
        ))}
        {more > 0 && (
          <Text
            text={`+${more}`}
            styleName="bodySmMedium"
            allowFontScaling={false}
            customStyle={styles.more}
          />
        )}
      </View>
    </Marker>
  );
}

/**
 * The negative margin pulls each badge after the first over the one before it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  plate: {
    ...BoxShadow.shadowMd,
    flexDirection: "row",
    alignItems: "center",
    padding: Space._2Xs,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.uiContainersNested,
  },
  overlapping: { marginLeft: -Space.xs },
  more: { marginHorizontal: Space._2Xs },
}));
