export { Circle, MapView, Marker, Polygon } from "./MapView";
export type {
  CircleProps,
  MapGround,
  MapHandle,
  MapPoint,
  MapRegion,
  MapViewProps,
  MarkerProps,
  PolygonProps,
} from "./types";
