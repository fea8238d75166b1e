import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapRegion extends MapPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapGround {
  /** With "{x}", "{y}" and "{z}". */
  urlTemplate: string;
  /** The line that the tiles' owner wants shown. */
  credit?: string;
}

export interface MapViewProps {
  /** What the map shows, widened to fit its frame. Customers may move away; another value brings them there. */
  region: MapRegion;
  /** Where browsers get their streets from. Phones have their system's. */
  ground?: MapGround;
  mapType?: "standard" | "satellite" | "hybrid";
  isInteractive?: boolean;
  /** Off where shops and restaurants around would distract from the one place shown. */
  showsPointsOfInterest?: boolean;
  showsUserLocation?: boolean;
  onPress?(place: MapPoint): void;
  /** While the customer drags the map. */
  onPanDrag?(): void;
  /** Once the map has come to rest. */
  onRegionChange?(region: MapRegion): void;
  onReady?(): void;
  /** Markers, polygons and circles. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface MapHandle {
  animateToRegion(region: MapRegion, durationMs?: number): void;
}

export interface MarkerProps {
  coordinate: MapPoint;
  /** Which point of the picture stands on the place: the middle of its lower edge when absent. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** Costly on phones: true only while the picture still changes. */
  tracksChanges?: boolean;
  onPress?(): void;
  /** The picture; a pin when absent. */
  children?: ReactNode;
  testID?: string;
  accessibilityLabel?: string;
  /** Phones show it under the label. */
  description?: string;
}

interface ShapeProps {
  fillColor: string;
  strokeColor?: string;
  strokeWidth?: number;
  onPress?(): void;
  testID?: string;
}

export interface PolygonProps extends ShapeProps {
  points: MapPoint[];
}

export interface CircleProps extends ShapeProps {
  center: MapPoint;
  radiusMeters: number;
}
