/*
 * Lays a remote picture over a gradient plate. The plate is pinned to the bottom edge and drawn
 * first, so the picture, which fills the whole box, is painted over it and can rise above it.
 */
import { Gradient } from "@quarvel/platform/gradient";
import { RemoteImage, type RemoteImageProps } from "@quarvel/ui/design-system/media";
import { BorderRadius, useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface BasicGradientImageProps {
  /**
   * Without an address the plate is shown alone.
   */
  imageUrl?: string;
  imageResizeMode?: RemoteImageProps["resizeMode"];
  /**
   * Has to give the box its height, as both layers take theirs from it or stand outside the
   * layout. At a height of 240 the picture's area reaches 69 above the 171 of the plate.
   */
  style?: StyleProp<ViewStyle>;
}

/** A picture that stands out of a softly tinted plate. */
export function BasicGradientImageV2({
  imageUrl,
  imageResizeMode = "contain",
  style,
}: BasicGradientImageProps) {
  const { uiRibbonBackgroundWhite, surfaceInfoDisabled } = useColors();
  return (
    <View style={style}>
      <Gradient colors={[uiRibbonBackgroundWhite, surfaceInfoDisabled]} style={styles.plate} />
      <View style={styles.picture}>
        {!!imageUrl && <RemoteImage uri={imageUrl} resizeMode={imageResizeMode} style={styles.whole} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    height: 171,
    borderBottomLeftRadius: BorderRadius._24,
    borderBottomRightRadius: BorderRadius._24,
  },
  picture: { flex: 1 },
  // With its place alone a drawing would keep its own size.
  whole: { position: "absolute", width: "100%", height: "100%" },
});
