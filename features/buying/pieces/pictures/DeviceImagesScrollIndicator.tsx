import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { deviceImagesTestIds } from "./testIds";

export const indicatorSizes = {
  small: { width: 2, height: 2 },
  medium: { width: 4, height: 4 },
  default: { width: 6, height: 6 },
};

const MOST_DOTS = 6;

/** Dots that grow smaller tell of more pictures than there are dots. */
export function getIndicatorsSize(pictureCount: number, index: number) {
  if (pictureCount <= MOST_DOTS) return indicatorSizes.default;
  if (index === MOST_DOTS - 2) return indicatorSizes.medium;
  return index === MOST_DOTS - 1 ? indicatorSizes.small : indicatorSizes.default;
}

interface DeviceImagesScrollIndicatorProps {
  images?: string[];
  galleryImageIndex: number;
}

export function DeviceImagesScrollIndicator({
  images = [],
  galleryImageIndex,
}: DeviceImagesScrollIndicatorProps) {
  const { textLink, grays400 } = useColors();
  if (images.length < 2) return null;
  return (
    <View testID={deviceImagesTestIds.indicators} style={styles.row}>
      {images.slice(0, MOST_DOTS).map((image, index) => (
        <View
          key={`${image} ${index}`}
          testID={deviceImagesTestIds.indicator}
          style={[
            styles.dot,
            getIndicatorsSize(images.length, index),
            { backgroundColor: index === galleryImageIndex ? textLink : grays400 },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8, height: 30 },
  dot: { borderRadius: 3 },
});
