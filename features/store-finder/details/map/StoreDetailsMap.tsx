/*
 * Shows a still map of a store with the shop front image laid over it. The layers stack in the
 * order they are written: the map with its marker, an empty press area that opens the map
 * application, then the image. The image must come last, or the press area would cover it and take
 * its presses.
 */
import { MyQuarvelMap } from "@quarvel/features/map";
import { useWindowSize } from "@quarvel/platform/appearance";
import { type MapRegion, Marker } from "@quarvel/platform/map";
import { Touchable } from "@quarvel/ui/library/touchable";
import { StyleSheet, View } from "react-native";
import { openDefaultMap } from "../openDefaultMap";
import { storeDetailsMapIds } from "../testIds";
import { ShopMakeoverMapMarker } from "./ShopMakeoverMapMarker";
import { StoreFrontImage } from "./StoreFrontImage";

interface StoreDetailsMapProps {
  /**
   * Without coordinates the map is still drawn, but it has no marker and a press on it does
   * nothing.
   */
  coordinates?: MapRegion;
  storeFrontImageUrl?: string;
  mapRuduLabel?: string;
  shopImageRuduLabel?: string;
  closeButtonRuduLabel?: string;
}

/** A picture of the place, which leads to the map application, with the shop front in its corner. */
export function StoreDetailsMap({
  coordinates,
  storeFrontImageUrl,
  mapRuduLabel,
  ...photoLabels
}: StoreDetailsMapProps) {
  const { width } = useWindowSize();
  // Keeps the map at three to two and rounds to a whole number: a window 400 wide gives 266.67, so
  // 267.
  const height = Math.round((width * 2) / 3);
  // The map's subtree is hidden from screen readers, so the press area over it carries the spoken
  // label instead.
  return (
    <View testID={storeDetailsMapIds.container} style={{ height }}>
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <MyQuarvelMap
          testID={storeDetailsMapIds.map}
          region={coordinates}
          isInteractive={false}
          showsPointsOfInterest={false}
          style={{ width: "100%", height }}
        >
          {coordinates && (
            <Marker coordinate={coordinates} testID={storeDetailsMapIds.marker}>
              <ShopMakeoverMapMarker />
            </Marker>
          )}
        </MyQuarvelMap>
      </View>
      {/* Over the map, which would take the presses in browsers. */}
      <Touchable
        withoutFeedback
        accessibilityLabel={mapRuduLabel}
        onPress={() => openDefaultMap(coordinates)}
        style={StyleSheet.absoluteFill}
      />
      <StoreFrontImage imageUrl={storeFrontImageUrl} {...photoLabels} />
    </View>
  );
}
