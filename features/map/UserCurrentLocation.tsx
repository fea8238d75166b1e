/*
 * Marks the user's own position on a map with a pictogram chosen by marker type. The marker
 * appears only when the caller asks for it and the position is valid; otherwise the reason is
 * logged and nothing is drawn. The type also determines the label, and the pictogram's name the
 * test id.
 */
import { logger } from "@quarvel/core/logger";
import { type MapPoint, Marker } from "@quarvel/platform/map";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/theme";
import { useEffect, useState } from "react";
import { validateCoordinate } from "./coordinates";
import { getMarkerDescription, getPictogramByType, getUserLocationLabel } from "./markerLabels";
import { generateTestForMarkerName } from "./testIds";
import type { AccessibilityLabelTexts, UserMarkerType } from "./types";

/** Phones take a picture of a marker; this long they take it again, in case the first came too early. */
const TRACKING_MS = 3000;
/**
 * Fractions of the marker's size: the middle of the pictogram, not its lower edge, sits on the
 * position.
 */
const CENTER = { x: 0.5, y: 0.5 };

interface UserCurrentLocationProps {
  markUserInitialLocation?: boolean;
  currentLocation?: MapPoint;
  markerType?: UserMarkerType;
  accessibilityLabelTexts?: AccessibilityLabelTexts;
  onPress?(): void;
  zIndex?: number;
}

export function UserCurrentLocation({
  markUserInitialLocation,
  currentLocation,
  markerType,
  accessibilityLabelTexts,
  onPress,
  zIndex,
}: UserCurrentLocationProps) {
  const [isTracking, setIsTracking] = useState(true);
  const place = validateCoordinate(currentLocation);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another place starts the time anew
  useEffect(() => {
    // The cleanup drops the pending timer when the coordinates change or the marker goes away, so
    // at most one is running. The effect depends on the two numbers, so a new object with the same
    // position does not restart it.
    const timer = setTimeout(() => setIsTracking(false), TRACKING_MS);
    return () => clearTimeout(timer);
  }, [place?.latitude, place?.longitude]);

  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!markUserInitialLocation || !place) {
    logger.info(
      "RenderUserInitialLocation can't render userLocation - initialRegion and region are not provided",
    );
    return null;
  }

  const pictogram = getPictogramByType(markerType);
  const testID = generateTestForMarkerName(pictogram);
  const label = getUserLocationLabel(markerType, accessibilityLabelTexts);
  return (
    <Marker
      coordinate={place}
      anchor={CENTER}
      tracksChanges={isTracking}
      accessibilityLabel={label}
      description={getMarkerDescription(testID, label)}
      {...{ testID, onPress, zIndex }}
    >
      <MyQuarvelPictogramByName name={pictogram} width={40} height={40} />
    </Marker>
  );
}
