export { Circle, MapView, Marker, Polygon, Tiles } from "./MapView";
export type {
  CircleProps,
  MapGround,
  MapHandle,
  MapPoint,
  MapRegion,
  MapViewProps,
  MarkerProps,
  PolygonProps,
  TilesProps,
} from "./types";
