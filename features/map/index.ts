export {
  convertAddressToCoordinates,
  isFiniteNumber,
  toSafeLatLong,
  validateCoordinate,
} from "./coordinates";
export { MapControl } from "./MapControl";
export { MarkerImageFactory } from "./MarkerImageFactory";
export { MyQuarvelMap, type MyQuarvelMapProps } from "./MyQuarvelMap";
export { MyQuarvelMarker } from "./MyQuarvelMarker";
export {
  accessibilityFallbackTexts,
  getAccessibilityLabelForMarker,
  getMarkerDescription,
  getPictogramByType,
} from "./markerLabels";
export {
  generateTestForMarkerName,
  myQuarvelMapMarkerCircleTestId,
  myQuarvelMapMarkerTestId,
  myQuarvelMapTestId,
} from "./testIds";
export {
  type AccessibilityLabelTexts,
  type Cluster,
  type DataMarker,
  type MapEvent,
  type MapLayer,
  type MarkerContext,
  type MarkerFactory,
  MyQuarvelMapEventValues,
  type UserMarkerType,
} from "./types";
export { UserCurrentLocation } from "./UserCurrentLocation";
