import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";

export interface BlockProps {
  height?: DimensionValue;
  width?: DimensionValue;
  colorKey?: "GRAY_200" | "GRAY_300";
  /** Square corners without it. */
  radius?: keyof typeof BorderRadius;
  style?: StyleProp<ViewStyle>;
}

/** A grey shape in the place of a text, a picture or a button. */
export function Block({ height, width = "100%", colorKey = "GRAY_200", radius, style }: BlockProps) {
  const backgroundColor = useColors(colorKey);
  const borderRadius = radius && BorderRadius[radius];
  return <View style={[{ height, width, backgroundColor, borderRadius }, style]} />;
}

interface CardProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The ground of a card that reaches from edge to edge. */
export function FullWidthCard({ style, ...rest }: CardProps) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return <View {...rest} style={[{ backgroundColor }, style]} />;
}

export const row: ViewStyle = { flexDirection: "row" };
export const spreadRow: ViewStyle = { flexDirection: "row", justifyContent: "space-between" };
export const centred: ViewStyle = { alignItems: "center" };
export const besidePage: ViewStyle = { marginHorizontal: Spacing.M };
