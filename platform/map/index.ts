export { MapView } from "./MapView";
export type {
  MapArea,
  MapCircle,
  MapHandle,
  MapMarker,
  MapPoint,
  MapRegion,
  MapTiles,
  MapViewProps,
} from "./types";
