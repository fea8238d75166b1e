import { type Ref, useImperativeHandle, useRef } from "react";
import NativeMapView, {
  Circle as NativeCircle,
  Marker as NativeMarker,
  Polygon as NativePolygon,
  UrlTile,
} from "react-native-maps";
import type { CircleProps, MapHandle, MapViewProps, MarkerProps, PolygonProps, TilesProps } from "./types";

export function MapView({
  isInteractive = true,
  onPress,
  onPanDrag,
  onRegionChange,
  onReady,
  ref,
  ...others
}: MapViewProps & { ref?: Ref<MapHandle> }) {
  const map = useRef<NativeMapView>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, durationMs) => map.current?.animateToRegion(region, durationMs),
  }));
  return (
    <NativeMapView
      {...others}
      ref={map}
      scrollEnabled={isInteractive}
      zoomEnabled={isInteractive}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      onPress={onPress && (({ nativeEvent }) => onPress(nativeEvent.coordinate))}
      onPanDrag={onPanDrag && (() => onPanDrag())}
      onRegionChangeComplete={onRegionChange && ((region) => onRegionChange(region))}
      onMapReady={onReady}
    />
  );
}

export function Marker({ tracksChanges = false, onPress, ...others }: MarkerProps) {
  return (
    <NativeMarker {...others} tracksViewChanges={tracksChanges} onPress={onPress && (() => onPress())} />
  );
}

export function Polygon({ points, onPress, ...others }: PolygonProps) {
  return (
    <NativePolygon
      {...others}
      coordinates={points}
      tappable={Boolean(onPress)}
      onPress={onPress && (() => onPress())}
    />
  );
}

export function Circle({ radiusMeters, onPress: _, ...others }: CircleProps) {
  return <NativeCircle {...others} radius={radiusMeters} />;
}

export function Tiles({ urlTemplate, opacity }: TilesProps) {
  return <UrlTile urlTemplate={urlTemplate} opacity={opacity} />;
}
