/*
 * Shows a device's picture in a square of 48 points, under a shimmer until loading ends, with a
 * placeholder if the picture can't be had. The placeholder can also be used alone and picks its
 * image by dark mode.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { imagePlaceholder, imagePlaceholderDark } from "@quarvel/ui/library/images/packaged";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

const SIDE = 48;

export function DeviceItemImage({ imageUrl }: { imageUrl: string }) {
  const [isLoading, setIsLoading] = useState(true);
  // Wired to both the end and the error of a load, so that the shimmer doesn't stay on top of the
  // fallback.
  const endLoading = () => setIsLoading(false);
  return (
    <View style={styles.picture}>
      <RemoteImage
        uri={imageUrl}
        resizeMode="contain"
        style={styles.picture}
        fallback={<DevicePlaceholder />}
        onLoadEnd={endLoading}
        onLoadError={endLoading}
      />
      {isLoading && <LoaderSkeletonElement fixedHeight={SIDE} customStyle={styles.overlay} />}
    </View>
  );
}

export function DevicePlaceholder() {
  const source = useIsDarkMode() ? imagePlaceholderDark : imagePlaceholder;
  return <Image testID="devicePlaceholder" source={source} style={[styles.picture, styles.placeholder]} />;
}

const styles = StyleSheet.create({
  picture: { width: SIDE, height: SIDE },
  placeholder: { borderRadius: BorderRadius._8 },
  overlay: { position: "absolute", width: SIDE },
});
