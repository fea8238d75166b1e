/*
 * Builds the ids by which tests find the map, its circles and its markers, with a fixed word where
 * no name is given.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const myQuarvelMapTestId = getGeneratedTestID("MapView", "MyQuarvelMap");
export const myQuarvelMapMarkerCircleTestId = getGeneratedTestID("MapMarkerCircle", "MyQuarvelMap");
export const myQuarvelMapMarkerTestId = (name = "map") =>
  getGeneratedTestID(name, "MapMarker", "MyQuarvelMap");
export const generateTestForMarkerName = (name = "GeneralID") =>
  `${name}_${getGeneratedTestID("Marker", "UserLocation")}`;
