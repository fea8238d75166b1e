/*
 * Draws a map and fills it with the items of its layers, using the caller's factory for each
 * marker. The map keeps a zoom, worked out from the longitude span in view and the window's width,
 * and each Layer groups its items into clusters by it. Items in a cluster are drawn together by
 * renderCluster, the others one by one by renderMarker. Both receive the same context, through
 * which markers report to the onEvent callback that the map's own events use.
 */
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { useWindowSize } from "@quarvel/platform/appearance";
import { type MapHandle, type MapRegion, MapView, type MapViewProps } from "@quarvel/platform/map";
import { Fragment, type Ref, useMemo, useState } from "react";
import { clustersOf, zoomOf } from "./clusters";
import { toSafeLatLong } from "./coordinates";
import { myQuarvelMapMarkerTestId, myQuarvelMapTestId } from "./testIds";
import { text } from "./texts";
import { type MapLayer, type MarkerContext, type MarkerFactory, MyQuarvelMapEventValues } from "./types";

/** Degrees that a region spans when it does not say: a part of a town. */
const DEFAULT_SPAN = 0.05;

export interface MyQuarvelMapProps<Item>
  extends Omit<MapViewProps, "region" | "ground" | "onPanDrag" | "onReady">,
    Omit<MarkerContext<Item>, "testIDFor"> {
  region?: Partial<MapRegion>;
  layers?: MapLayer<Item>[];
  markerFactory?: MarkerFactory<Item>;
  ref?: Ref<MapHandle>;
}

/** The app's map: layers of items, each drawn by the caller's factory, and whatever else is put in as children. */
export function MyQuarvelMap<Item>({
  region,
  layers = [],
  markerFactory,
  markerType,
  onEvent,
  accessibilityLabelTexts,
  onRegionChange,
  style,
  children,
  ...map
}: MyQuarvelMapProps<Item>) {
  const { width, height } = useWindowSize();
  // The spans use ||, so 0 is replaced by the default just like a missing value. The region may be
  // absent altogether.
  const safeRegion = {
    ...toSafeLatLong(region?.latitude, region?.longitude),
    latitudeDelta: region?.latitudeDelta || DEFAULT_SPAN,
    longitudeDelta: region?.longitudeDelta || DEFAULT_SPAN,
  };
  // The computed value counts on the first render only. After that the zoom follows what the map
  // reports in onRegionChange, not the region prop.
  const [zoom, setZoom] = useState(zoomOf(safeRegion.longitudeDelta, width));
  const context = { markerType, onEvent, accessibilityLabelTexts, testIDFor: myQuarvelMapMarkerTestId };

  return (
    <MapView
      testID={myQuarvelMapTestId}
      accessibilityLabel={text("map.name")}
      {...map}
      region={safeRegion}
      ground={{
        urlTemplate: mobileConfigManager.getConfigValue("mapTilesUrl"),
        credit: mobileConfigManager.getConfigValue("mapTilesCredit"),
      }}
      style={style ?? { width, height: height * 0.8 }}
      onReady={() => onEvent?.(MyQuarvelMapEventValues.ON_MAP_READY)}
      onPanDrag={() => onEvent?.(MyQuarvelMapEventValues.ON_PAN_DRAG)}
      onRegionChange={(shown) => {
        // Without clusters nothing depends on the zoom, so skipping the update spares a render
        // each time the map moves.
        if (markerFactory?.clusters) setZoom(zoomOf(shown.longitudeDelta, width));
        onRegionChange?.(shown);
      }}
    >
      {markerFactory &&
        layers.map((layer, index) => (
          <Layer key={layer.id ?? index} factory={markerFactory} {...{ layer, zoom, context }} />
        ))}
      {children}
    </MapView>
  );
}
MyQuarvelMap.displayName = "MyQuarvelMap";

interface LayerProps<Item> {
  layer: MapLayer<Item>;
  factory: MarkerFactory<Item>;
  zoom: number;
  context: MarkerContext<Item>;
}

function Layer<Item>({ layer, factory, zoom, context }: LayerProps<Item>) {
  // Undefined when the factory does not cluster, which leaves the list of clusters empty. It is
  // also a memo dependency, so a factory that creates this function anew on each render makes the
  // grouping run each time.
  const placeOf = factory.clusters?.placeOf;
  const clusters = useMemo(
    () => (placeOf ? clustersOf(layer.items, placeOf, zoom) : []),
    [layer.items, placeOf, zoom],
  );
  // Membership goes by object identity, so clusters must hold the very objects found in
  // layer.items. A copy would be drawn twice, alone and in its cluster.
  const clustered = new Set(clusters.flatMap(({ items }) => items));
  // Two items may be given one key: both are drawn.
  const repeats = new Map<string, number>();

  return (
    <>
      {layer.items.map((item, index) => {
        const key = factory.getKey(item, index, layer);
        // Counted for clustered items too, so keys do not shift when zooming joins or splits
        // items. Two items with the key "a" become "a 1" and "a 2".
        repeats.set(key, (repeats.get(key) ?? 0) + 1);
        return (
          <Fragment key={`${key} ${repeats.get(key)}`}>
            {!clustered.has(item) && factory.renderMarker(item, context)}
          </Fragment>
        );
      })}
      {clusters.map((cluster) => (
        <Fragment key={cluster.id}>{factory.clusters?.renderCluster(cluster, context)}</Fragment>
      ))}
    </>
  );
}
