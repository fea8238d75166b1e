import type { MarkerImage } from "@quarvel/core/types";
import type { MapPoint } from "@quarvel/platform/map";
import type { ReactNode } from "react";

export const MyQuarvelMapEventValues = {
  ON_MARKER_PRESS: "ON_MARKER_PRESS",
  ON_PAN_DRAG: "ON_PAN_DRAG",
  ON_MAP_READY: "ON_MAP_READY",
} as const;
export type MapEvent = (typeof MyQuarvelMapEventValues)[keyof typeof MyQuarvelMapEventValues];

/** A marker's press brings its item along. */
type OnMapEvent<Item = DataMarker> = (event: MapEvent, item?: Item) => void;

export interface DataMarker<Properties = { name?: string }> {
  /** "Marker" for a pin, "Circle" for a filled circle; the server may send others. */
  itemType: string;
  /** Only the first is drawn. A circle's radius is in metres. */
  geometry?: { coordinate?: Partial<MapPoint>; image?: MarkerImage; radius?: number }[];
  properties?: Properties;
  type?: string;
}

/** What the place that a map is about stands for; "custom" is one that was searched. */
export type UserMarkerType = "default" | "custom" | "defaultNonQuarvelUser" | "billAddress";

export type AccessibilityLabelTexts = Partial<
  Record<"userLocation" | "searchedLocation" | MarkerImage, string>
>;

export interface MapLayer<Item> {
  id?: string;
  items: Item[];
}

export interface MarkerContext<Item> {
  markerType?: UserMarkerType;
  onEvent?: OnMapEvent<Item>;
  accessibilityLabelTexts?: AccessibilityLabelTexts;
  testIDFor(name?: string): string;
}

export interface Cluster<Item> {
  id: number;
  coordinate: MapPoint;
  items: Item[];
}

export interface MarkerFactory<Item> {
  renderMarker(item: Item, context: MarkerContext<Item>): ReactNode;
  getKey(item: Item, index: number, layer: MapLayer<Item>): string;
  /** With it, markers that would cover each other are drawn as one. An item without a place stays by itself. */
  clusters?: {
    placeOf(item: Item): MapPoint | undefined;
    renderCluster(cluster: Cluster<Item>, context: MarkerContext<Item>): ReactNode;
  };
}
