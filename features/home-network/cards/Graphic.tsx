/*
 * Draws a coloured tile that holds either a named icon or one of the app's pictures. The
 * descriptor decides the content and the outline, while size picks a matching pair of tile side
 * and icon size. The tile is hidden from screen readers, so its meaning has to stand in the text
 * beside it.
 */
import { BorderRadius, type ColorKey, IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { IMAGES } from "@quarvel/ui/theme";
import { Image, StyleSheet, View } from "react-native";
import { GraphicTestIds as ids } from "./testIds";

const ICON_SIZE_LG = IconSize._2XL;
const ICON_SIZE_SM = IconSize._LG;
const ICON_CONTAINER_SIZE_LG = 87;
const ICON_CONTAINER_SIZE_SM = 60;
const GRAPHIC_FULL_SIZE = 103;

interface GraphicDescriptor {
  /** "round", "full" for the card's whole height, else a square. */
  shape?: string;
  /** Anything but "icon" is a picture. */
  type?: string;
  iconName?: string;
  /** One of the app's own pictures. */
  imageName?: string;
  iconColor?: ColorKey;
  backgroundColor?: ColorKey;
}

interface GraphicProps {
  graphic: GraphicDescriptor;
  /** "lg", else small. */
  size?: string;
  testID?: string;
}

/** The tile at the start of a card. */
export function Graphic({ graphic, size, testID }: GraphicProps) {
  const { shape, type = "icon", iconName = "", imageName = "", iconColor = "iconActive" } = graphic;
  const backgroundColor = useColors(graphic.backgroundColor ?? "iconContainedBackplate");
  // "lg" gives a side of 87 with the larger icon; any other value, or none, gives 60 with the
  // smaller.
  const [side, iconSize] =
    size === "lg" ? [ICON_CONTAINER_SIZE_LG, ICON_SIZE_LG] : [ICON_CONTAINER_SIZE_SM, ICON_SIZE_SM];
  // A name that IMAGES does not hold leaves just the coloured tile.
  const picture = type === "icon" ? undefined : IMAGES[imageName];
  const isFull = shape === "full";
  // A full tile is 103 wide whatever the size; its height comes from flex.
  const width = isFull ? GRAPHIC_FULL_SIZE : side;
  const frame = isFull
    ? { flex: 1 }
    : { height: side, borderRadius: shape === "round" ? BorderRadius.full : BorderRadius._16 };

  return (
    <View testID={testID} aria-hidden>
      <View
        testID={isFull ? ids.fullContainer : ids.container}
        style={[styles.tile, frame, { width, backgroundColor }]}
      >
        {type === "icon" && (
          <MyQuarvelIconByName name={iconName} size={iconSize} colorKey={iconColor} testID={ids.icon} />
        )}
        {picture && <Image testID={ids.image} source={picture} resizeMode="contain" style={styles.picture} />}
      </View>
    </View>
  );
}

/**
 * The picture is laid over the whole tile, and the hidden overflow clips it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  tile: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  picture: { position: "absolute", width: "100%", height: "100%" },
});
