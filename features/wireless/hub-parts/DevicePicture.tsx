/*
 * Draws a device's picture in a box of a given size, with a grey placeholder as the fallback of
 * the remote image.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { greyBoxPlaceholder } from "@quarvel/ui/library/images/packaged";
import { Image, View } from "react-native";

interface DevicePictureProps {
  uri?: string;
  width: number;
  height: number;
  testID?: string;
}

/**
 * What is left in size is used whole as a style, so it should hold width and height alone.
 */
export function DevicePicture({ uri = "", testID, ...size }: DevicePictureProps) {
  const placeholder = (
    <Image testID="devicePicturePlaceholder" source={greyBoxPlaceholder} resizeMode="contain" style={size} />
  );
  return (
    <View testID={testID} style={size}>
      <RemoteImage uri={uri} resizeMode="contain" style={size} fallback={placeholder} />
    </View>
  );
}
