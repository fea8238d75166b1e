/*
 * Draws SVG text in one fill colour, stretched to its box, so the style passed in has to give the
 * size.
 */
import { SvgText } from "@quarvel/ui/icons/picture";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface ListItemFallbackIconProps {
  xml: string;
  fillColor: string;
  style?: StyleProp<ViewStyle>;
}

export const ListItemFallbackIcon = ({ xml, fillColor, style }: ListItemFallbackIconProps) => (
  <View style={style}>
    <SvgText xml={xml} width="100%" height="100%" fill={fillColor} />
  </View>
);
