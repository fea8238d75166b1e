import { getImageUrl } from "@quarvel/core/utils/urls";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { deviceImagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { Image, type ImageStyle, type StyleProp } from "react-native";

interface DeviceImageProps {
  imageUrl?: string;
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  /** Off, nothing is drawn or fetched. */
  isSelected?: boolean;
}

/** A device's picture; a placeholder where it has none or it does not load. */
export function DeviceImage({ imageUrl, isSelected = true, ...image }: DeviceImageProps) {
  if (!isSelected) return null;
  return (
    <RemoteImage
      {...image}
      uri={(imageUrl && getImageUrl(imageUrl)) || ""}
      resizeMode="contain"
      accessibilityRole="image"
      fallback={
        <Image
          {...image}
          testID="deviceImagePlaceholder"
          source={deviceImagePlaceholder}
          resizeMode="contain"
        />
      }
    />
  );
}
