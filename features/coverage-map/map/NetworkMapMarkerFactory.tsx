/*
 * Tells the shared map how to key and draw an item; one without a name falls back to its index in
 * the key and to "net" in the test id.
 */
import { type MarkerFactory, MyQuarvelMarker } from "@quarvel/features/map";
import type { MapItem } from "../records";

export const NetworkMapMarkerFactory: MarkerFactory<MapItem> = {
  getKey: (item, index, layer) =>
    `${layer.id ?? `layer${index}`}_${item.properties?.name ?? index}_${item.type}`,
  renderMarker: (item, { testIDFor, ...context }) => (
    <MyQuarvelMarker dataMarker={item} testID={testIDFor(item.properties?.name ?? "net")} {...context} />
  ),
};
