import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { getImageUrlByPixelDensity } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

interface ShopPictureProps {
  url?: string;
  height: number;
  resizeMode?: "contain" | "cover";
  /** Stands in the middle of the place of a picture that is missing or broken. */
  fallback?: ReactNode;
  accessibilityLabel?: string;
  testID?: string;
}

/** A picture as wide as its parent, which keeps its place whether it loads or not. */
export function ShopPicture({ url, height, resizeMode = "contain", fallback, ...props }: ShopPictureProps) {
  const [brokenUrl, setBrokenUrl] = useState<string>();
  if (!url || url === brokenUrl) return <View style={[styles.empty, { height }]}>{fallback}</View>;
  return (
    <ImageOrSvg
      sourceUrl={getImageUrlByPixelDensity(url)}
      width="100%"
      height={height}
      resizeMode={resizeMode}
      containerStyle={styles.wide}
      accessibilityLabel={props.accessibilityLabel}
      testId={props.testID}
      onError={() => setBrokenUrl(url)}
    />
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: "stretch" },
  empty: { alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
});
