/*
 * Draws the graphic of a row as a remote image or, when `variation` is "icon", as a named icon.
 * Both run their shape through `getShapeStyle` and let `customStyle` have the last word.
 */
import { RemoteImage, type RemoteImageProps } from "@quarvel/ui/design-system/media";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { type IconByNameProps, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";

export const ListItemGraphicShape = { SQUARE: "square", ROUND: "round" } as const;

/** Cards have more shapes; here they leave the corners alone. */
type Shape = (typeof ListItemGraphicShape)[keyof typeof ListItemGraphicShape] | (string & {});

/**
 * A shape missing here yields an undefined radius, which rounds nothing and raises no error.
 */
const RADIUS: Partial<Record<Shape, number>> = { square: BorderRadius._4, round: BorderRadius._8 };

/**
 * The default is the square shape, so a graphic without a shape still gets the small radius `_4`.
 */
export const getShapeStyle = (shape: Shape = ListItemGraphicShape.SQUARE) => ({
  borderRadius: RADIUS[shape],
});

type GraphicImageProps = {
  /**
   * `uri` is loosened to optional because content may lack it; the image component is still handed
   * a string.
   */
  imageProps: Omit<RemoteImageProps, "uri"> & { uri?: string };
  graphicShape?: Shape;
  customStyle?: StyleProp<ImageStyle>;
  testID?: string;
};

type GraphicIconProps = Pick<IconByNameProps, "size" | "color" | "colorKey"> & {
  iconName: string;
  iconWidth?: number;
  iconHeight?: number;
  graphicShape?: Shape;
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export type ListItemGraphicProps =
  ({ variation?: "image" } & GraphicImageProps) | ({ variation: "icon" } & GraphicIconProps);

/** The picture at the start of a row. */
export function ListItemGraphic(props: ListItemGraphicProps) {
  return props.variation === "icon" ? (
    <ListItemGraphicIcon {...props} />
  ) : (
    <ListItemGraphicImage {...props} />
  );
}

const IMAGE_SIDE = Space._3Xl;

/**
 * `imageProps` may replace the accessibility role, but not the address fallback, test ID or style,
 * which are set after it. `customStyle` comes last and can change both size and radius.
 */
function ListItemGraphicImage({ imageProps, graphicShape, customStyle, testID }: GraphicImageProps) {
  return (
    <RemoteImage
      accessibilityRole="image"
      {...imageProps}
      uri={imageProps?.uri ?? ""}
      testID={testID}
      style={[{ width: IMAGE_SIDE, height: IMAGE_SIDE }, getShapeStyle(graphicShape), customStyle]}
    />
  );
}

const ICON_SIDE = 32;

/**
 * The three measures fall back separately: an `iconWidth` of 24 alone leaves height and `size` at
 * 32. Shape and custom style go on the surrounding view, not on the icon.
 */
function ListItemGraphicIcon({
  iconName,
  iconWidth = ICON_SIDE,
  iconHeight = ICON_SIDE,
  size = ICON_SIDE,
  color,
  colorKey,
  graphicShape,
  customStyle,
  testID,
}: GraphicIconProps) {
  return (
    <View testID={testID} style={[getShapeStyle(graphicShape), customStyle]}>
      <MyQuarvelIconByName
        name={iconName}
        width={iconWidth}
        height={iconHeight}
        size={size}
        color={color}
        colorKey={colorKey}
      />
    </View>
  );
}
