import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { BuyflowImage, type BuyflowImageProps } from "../pictures/BuyflowImage";
import { BAND_RATIO, BottomConcavedBackground } from "./BottomConcavedBackground";

interface BroadbandBottomRoundedImageProps {
  imageProps: Omit<BuyflowImageProps, "onError">;
  /** The colour of the ground that follows the picture. */
  bottomConcavedBackgroundColor: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A picture that ends in a curve. One that does not load takes no room. */
export function BroadbandBottomRoundedImage(props: BroadbandBottomRoundedImageProps) {
  const { imageProps, bottomConcavedBackgroundColor, containerStyle } = props;
  const [brokenUrl, setBrokenUrl] = useState<string>();
  const url = imageProps.remoteImageUrl;
  if (!url || url === brokenUrl) return null;
  return (
    <View style={containerStyle}>
      <BuyflowImage {...imageProps} onError={() => setBrokenUrl(url)} />
      <BottomConcavedBackground color={bottomConcavedBackgroundColor} customStyle={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Half a point lower, or a hair of the picture shows beneath.
  band: { position: "absolute", bottom: -0.5, zIndex: 1, width: "100%", aspectRatio: BAND_RATIO },
});
