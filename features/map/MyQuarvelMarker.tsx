/*
 * Draws one data item on the map, as a pin or as a filled circle, according to its itemType. An
 * item of another type is logged and skipped, and one without a valid coordinate is skipped
 * silently. Only pins have a label and react to presses, which reach the caller through onEvent
 * together with the whole item.
 */
import { logger } from "@quarvel/core/logger";
import { Circle, Marker } from "@quarvel/platform/map";
import { useColors } from "@quarvel/ui/theme";
import { validateCoordinate } from "./coordinates";
import { MarkerImageFactory } from "./MarkerImageFactory";
import { getAccessibilityLabelForMarker, getMarkerDescription } from "./markerLabels";
import { myQuarvelMapMarkerCircleTestId } from "./testIds";
import { type DataMarker, type MarkerContext, MyQuarvelMapEventValues } from "./types";

interface MyQuarvelMarkerProps<Item> extends Omit<MarkerContext<Item>, "testIDFor"> {
  dataMarker: Item;
  testID?: string;
}

export function MyQuarvelMarker<Item extends DataMarker<unknown>>({
  dataMarker,
  markerType,
  onEvent,
  accessibilityLabelTexts,
  testID,
}: MyQuarvelMarkerProps<Item>) {
  const { ALWAYS_PURPLE } = useColors();
  const { itemType, geometry } = dataMarker;
  // Only the first geometry entry is used; a circle without a radius gets 0.
  const { coordinate, image, radius = 0 } = geometry?.[0] ?? {};
  const place = validateCoordinate(coordinate);

  // Checked before the coordinate, so an unknown type is logged even when its place is invalid.
  // Past this point, whatever is not a circle is a marker.
  if (itemType !== "Marker" && itemType !== "Circle") {
    logger.info(`unknown marker type: ${itemType}`);
    return null;
  }
  if (!place) return null;
  if (itemType === "Circle") {
    const circleTestId = testID ? `${testID}_circle` : myQuarvelMapMarkerCircleTestId;
    return (
      <Circle center={place} radiusMeters={radius} fillColor={`${ALWAYS_PURPLE}B3`} testID={circleTestId} />
    );
  }

  // Without an image the label is empty and the factory draws no pin.
  const label = image ? getAccessibilityLabelForMarker(image, markerType, accessibilityLabelTexts) : "";
  return (
    <Marker
      coordinate={place}
      testID={testID}
      accessibilityLabel={label}
      description={getMarkerDescription(testID, label)}
      onPress={() => onEvent?.(MyQuarvelMapEventValues.ON_MARKER_PRESS, dataMarker)}
    >
      <MarkerImageFactory image={image} />
    </Marker>
  );
}
