import { Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Path } from "react-native-svg";

type RightArrowProps = {
  /** Like that of an image: its tint is the arrow's colour. */
  style?: StyleProp<ImageStyle>;
  testID?: string;
};

/** The slim arrow of rows and back buttons, 9 by 16 points. */
export function RightArrow({ style, testID }: RightArrowProps) {
  const { HIGH_EMPHASIS } = useColors();
  const { tintColor = HIGH_EMPHASIS, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <Picture canvas={[9, 16]} style={box as ViewStyle} testID={testID}>
      <Path
        d="M1.25 1.25 8 8l-6.75 6.75"
        stroke={tintColor}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Picture>
  );
}
