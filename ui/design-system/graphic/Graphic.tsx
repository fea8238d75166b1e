/*
 * Draws either a 48 by 48 picture or an icon, chosen by `variation`; without one, the picture is
 * drawn. Both take their corner radius from `getShapeStyle`, the picture on itself and the icon on
 * the view around it.
 */
import { type IconByNameProps, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Image, type ImageSourcePropType, View } from "react-native";
import { type GraphicShapeName, getShapeStyle } from "./graphicShape";

type GraphicImageProps = {
  imageSource: ImageSourcePropType;
  graphicShape?: GraphicShapeName;
  testID?: string;
};

type GraphicIconProps = Omit<IconByNameProps, "name"> & { iconName: string; graphicShape?: GraphicShapeName };

export type GraphicProps =
  ({ variation?: "image" } & GraphicImageProps) | ({ variation: "icon" } & GraphicIconProps);

/** A small picture or icon by itself. */
export function Graphic(props: GraphicProps) {
  if (props.variation === "icon") {
    // `variation` is taken off here because `GraphicIcon` hands whatever it does not name on to
    // the icon component.
    const { variation, ...icon } = props;
    return <GraphicIcon {...icon} />;
  }
  return <GraphicImage {...props} />;
}

const GraphicImage = ({ imageSource, graphicShape, testID }: GraphicImageProps) => (
  <Image
    source={imageSource}
    resizeMode="cover"
    accessibilityRole="image"
    testID={testID}
    style={[{ width: 48, height: 48 }, getShapeStyle(graphicShape)]}
  />
);

/**
 * Width and height fall back separately: giving only a width of 20 draws 20 by 32.
 */
const GraphicIcon = ({
  iconName,
  graphicShape,
  testID,
  width = 32,
  height = 32,
  ...icon
}: GraphicIconProps) => (
  <View testID={testID} style={getShapeStyle(graphicShape)}>
    <MyQuarvelIconByName {...icon} name={iconName} width={width} height={height} />
  </View>
);
