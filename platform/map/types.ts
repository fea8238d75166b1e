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

export interface MapMarker {
  id: string;
  coordinate: MapPoint;
  /** What a screen reader says of it. */
  label?: string;
  /** Drawn in place of the usual pin. */
  icon?: ReactNode;
  /** Which point of the icon stands on the place: the middle of its lower edge when absent. */
  anchor?: { x: number; y: number };
  isSelected?: boolean;
}

export interface MapArea {
  id: string;
  points: MapPoint[];
  fillColor: string;
  strokeColor?: string;
}

export interface MapCircle {
  id: string;
  center: MapPoint;
  radiusMeters: number;
  fillColor: string;
  strokeColor?: string;
}

export interface MapTiles {
  id: string;
  /** With "{x}", "{y}" and "{z}". */
  urlTemplate: string;
  /** 0 to 1. */
  opacity?: number;
}

export interface MapViewProps {
  initialRegion: MapRegion;
  markers?: MapMarker[];
  areas?: MapArea[];
  circles?: MapCircle[];
  /** Pictures laid over the map, such as coverage. */
  tiles?: MapTiles[];
  isDark?: boolean;
  isInteractive?: boolean;
  showsUserLocation?: boolean;
  onMarkerPress?(id: string): void;
  onPress?(place: MapPoint): void;
  onRegionChange?(region: MapRegion): void;
  onReady?(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface MapHandle {
  animateToRegion(region: MapRegion, durationMs?: number): void;
}
