/*
 * Draws the map of the phone's system through react-native-maps and translates the shared props
 * into the library's own. MapView chooses between that map and a plain ground. The system map
 * keeps its native view from useCamera until it reports ready, so earlier moves wait. Markers and
 * shapes are thin wrappers that hide native events from their callers.
 */
import Constants from "expo-constants";
import { type ReactNode, type Ref, useRef, useState } from "react";
import { Platform } from "react-native";
import NativeMapView, {
  Circle as NativeCircle,
  Marker as NativeMarker,
  Polygon as NativePolygon,
} from "react-native-maps";
import { PlainGround } from "./PlainGround";
import type { CircleProps, MapHandle, MapViewProps, MarkerProps, PolygonProps } from "./types";
import { useCamera } from "./useCamera";

/** Android's maps have no switch for them. */
const WITHOUT_POINTS_OF_INTEREST = [{ featureType: "poi", stylers: [{ visibility: "off" }] }];

/** `app/app.config.js` says so. Android's maps end an app that has no key for them. */
const isWithoutKey = Platform.OS === "android" && Constants.expoConfig?.extra?.hasMapKey === false;

/**
 * The choice is fixed when the module loads, so a mounted map never changes its kind. Only an
 * explicit false for the key leads to PlainGround, which draws no markers or shapes but still
 * calls onReady.
 */
export function MapView(props: MapViewProps & { ref?: Ref<MapHandle> }) {
  return isWithoutKey ? <PlainGround {...props} /> : <SystemMap {...props} />;
}

/** Who can't come closer needs no exact position, which Android would keep on for the dot. */
const ROUGH_POSITION = { userLocationPriority: "low", userLocationUpdateInterval: 5 * 60_000 } as const;

/**
 * The ground is taken out here because only browsers use it; what remains in others goes to the
 * native view as it is.
 */
function SystemMap({
  region,
  ground: _,
  isInteractive = true,
  showsPointsOfInterest = true,
  onPress,
  onPanDrag,
  onRegionChange,
  onReady,
  ref,
  ...others
}: MapViewProps & { ref?: Ref<MapHandle> }) {
  const map = useRef<NativeMapView>(null);
  // Filled only by onMapReady. The ref is set earlier, at mounting, and would let moves through
  // too soon.
  const [ready, setReady] = useState<NativeMapView | null>(null);
  const initialRegion = useCamera(ready, region, ref);
  return (
    <NativeMapView
      {...others}
      {...(!isInteractive && ROUGH_POSITION)}
      ref={map}
      initialRegion={initialRegion}
      scrollEnabled={isInteractive}
      zoomEnabled={isInteractive}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      showsPointsOfInterests={showsPointsOfInterest}
      customMapStyle={showsPointsOfInterest ? undefined : WITHOUT_POINTS_OF_INTEREST}
      onPress={onPress && (({ nativeEvent }) => onPress(nativeEvent.coordinate))}
      onPanDrag={onPanDrag && (() => onPanDrag())}
      onRegionChangeComplete={onRegionChange && ((region) => onRegionChange(region))}
      onMapReady={() => {
        // This state change draws again with a map for useCamera, whose effect then carries out a
        // waiting move.
        setReady(map.current);
        onReady?.();
      }}
    />
  );
}

/**
 * The picture is not followed unless tracksChanges is set, so a marker whose children change must
 * set it meanwhile.
 */
export function Marker({ tracksChanges = false, onPress, ...others }: MarkerProps): ReactNode {
  return (
    <NativeMarker
      {...others}
      accessible
      tracksViewChanges={tracksChanges}
      onPress={onPress && (() => onPress())}
    />
  );
}

/**
 * Without a handler the polygon is not tappable.
 */
export function Polygon({ points, onPress, ...others }: PolygonProps): ReactNode {
  return (
    <NativePolygon
      {...others}
      coordinates={points}
      tappable={Boolean(onPress)}
      onPress={onPress && (() => onPress())}
    />
  );
}

/**
 * The handler is left out, so circles take no presses on phones.
 */
export function Circle({ radiusMeters, onPress: _, ...others }: CircleProps): ReactNode {
  return <NativeCircle {...others} radius={radiusMeters} />;
}
