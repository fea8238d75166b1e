export { Circle, MapView, Marker, Polygon, Tiles } from "./MapView";
export type {
  CircleProps,
  MapHandle,
  MapPoint,
  MapRegion,
  MapViewProps,
  MarkerProps,
  PolygonProps,
  TilesProps,
} from "./types";
