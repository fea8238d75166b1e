/*
 * Draws the graphic of a card in one of three ways, chosen by variation: a remote image, a given
 * image with a badge, or an icon. The layout offers the same props to all three, and each takes
 * those that apply to it. The graphic's own customStyle comes last in each style list and so has
 * the final say.
 */
import { Badge, type StatusBadgeType } from "@quarvel/ui/design-system/badge";
import { RemoteImage, type RemoteImageProps } from "@quarvel/ui/design-system/media";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type IconByNameProps, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { type CardSizeName, type GraphicShapeName, getIconSize, getShapeStyle } from "./cardSizes";

/** What the card's layout adds to every graphic. */
type FromLayout = {
  /**
   * Read by the image with a badge; the icon drops it.
   */
  graphicShape?: GraphicShapeName;
  graphicCustomStyle?: StyleProp<ViewStyle>;
  imageResizeMode?: ImageProps["resizeMode"];
  size?: CardSizeName;
  testID?: string;
};

type GraphicImageProps = FromLayout & {
  imageProps?: { uri?: string };
  fallback?: RemoteImageProps["fallback"];
  customStyle?: StyleProp<ImageStyle>;
};

type ImageWithBadgeProps = FromLayout & {
  imageSource: ImageSourcePropType;
  customStyle?: StyleProp<ImageStyle>;
  /** What the badge says; without it, or with 0, there is no badge. */
  count?: number | string;
  type?: StatusBadgeType;
};

/**
 * Size here means that of the card, not of the icon, and the name comes as iconName, so the icon's
 * own two props are left out.
 */
type GraphicIconProps = FromLayout &
  Omit<IconByNameProps, "size" | "name"> & {
    iconName: string;
    backgroundColor?: string;
    customStyle?: StyleProp<ViewStyle>;
  };

/**
 * The variation is optional for the image alone, so a graphic without one is an image.
 */
export type GraphicProps =
  | ({ variation?: "image" } & GraphicImageProps)
  | ({ variation: "imageWithBadge" } & ImageWithBadgeProps)
  | ({ variation: "icon" } & GraphicIconProps);

/** The picture of a card: from an address, built in with a badge, or an icon. */
export function Graphic(props: GraphicProps) {
  // Whatever is neither an icon nor a badged image falls through to the remote image, an unknown
  // variation included.
  if (props.variation === "icon") return <GraphicIcon {...props} />;
  if (props.variation === "imageWithBadge") return <ImageWithBadge {...props} />;
  return <GraphicImage {...props} />;
}

function GraphicImage({
  imageProps,
  fallback,
  customStyle,
  graphicCustomStyle,
  imageResizeMode,
  testID,
}: GraphicImageProps) {
  // The cast changes the type only: the layout's style is written for a view but lands on an
  // image.
  return (
    <RemoteImage
      uri={imageProps?.uri ?? ""}
      testID={testID}
      resizeMode={imageResizeMode}
      fallback={fallback}
      style={[styles.image, graphicCustomStyle as StyleProp<ImageStyle>, customStyle]}
    />
  );
}

/**
 * The double negation turns a count of 0 into false, which React skips; a bare 0 would be drawn as
 * text outside a Text. The string "0" does show a badge. The badge's test id builds on the
 * graphic's: "phone" gives "phone-badge". The image is fitted whole, whatever resize mode the
 * layout asks for.
 */
function ImageWithBadge({
  imageSource,
  graphicShape,
  customStyle,
  count,
  type,
  testID,
}: ImageWithBadgeProps) {
  return (
    <View testID={testID} style={styles.badgedImage}>
      <Image
        source={imageSource}
        resizeMode="contain"
        style={[styles.wide, getShapeStyle(graphicShape) as ImageStyle, customStyle]}
      />
      {!!count && (
        <View style={styles.badge}>
          <Badge variation="status" type={type} text={String(count)} testID={testID && `${testID}-badge`} />
        </View>
      )}
    </View>
  );
}

/**
 * The shape and the resize mode are taken out under unused names so that they do not travel on to
 * the icon with the rest.
 */
function GraphicIcon({
  size = "large",
  iconName,
  backgroundColor,
  customStyle,
  graphicCustomStyle,
  testID,
  graphicShape: _graphicShape,
  imageResizeMode: _imageResizeMode,
  ...icon
}: GraphicIconProps) {
  // Width and height are set after the spread, so the card's size beats any given with the icon:
  // 90 by 90 on a small card becomes 24 wide.
  const [width, height] = getIconSize(size);
  return (
    <View testID={testID} style={[graphicCustomStyle, styles.icon, { backgroundColor }, customStyle]}>
      <MyQuarvelIconByName {...icon} name={iconName} width={width} height={height} />
    </View>
  );
}

/**
 * The badge is placed against badgedImage, hence the relative position there. It ignores pointers,
 * so a press on it goes to what lies beneath.
 */
const styles = StyleSheet.create({
  image: { flex: 1, alignSelf: "center", minWidth: "100%" },
  wide: { minWidth: "100%" },
  badgedImage: { position: "relative", alignItems: "center", justifyContent: "center" },
  badge: { position: "absolute", top: Space._4Xl, right: Space.xs, pointerEvents: "none" },
  icon: { flex: 1, width: "100%", alignItems: "center", justifyContent: "center" },
});
