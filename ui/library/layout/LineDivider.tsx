import { useWindowSize } from "@quarvel/platform/appearance";
import { useColors } from "@quarvel/ui/theme";
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";

export type LineDividerProps = {
  /** The line's thickness. */
  height?: number;
  /** The line's length; without one it runs from one side of the screen to the other. */
  width?: DimensionValue;
  marginTop?: number;
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
};

export function LineDivider({ height, width, marginTop, color, customStyle }: LineDividerProps) {
  const { GRAY_600 } = useColors();
  const screen = useWindowSize();
  const line: ViewStyle = {
    alignSelf: "center",
    marginTop,
    height: height || 1,
    width: width || screen.width,
    backgroundColor: color || GRAY_600,
  };
  return (
    <View
      testID="lineDividerTestId"
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[line, customStyle]}
    />
  );
}
