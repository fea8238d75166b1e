import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

const WIDTH = 390;
const HEIGHT = 24;
export const BAND_RATIO = WIDTH / HEIGHT;

interface BottomConcavedBackgroundProps {
  color: string;
  customStyle?: StyleProp<ViewStyle>;
}

/** A band whose upper edge is hollow: over a picture's lower edge, the picture seems to end in a curve. */
export const BottomConcavedBackground = ({ color, customStyle }: BottomConcavedBackgroundProps) => (
  <View pointerEvents="none" style={customStyle}>
    <Svg
      width="100%"
      height={customStyle ? "100%" : HEIGHT}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      preserveAspectRatio="none"
      fill="none"
    >
      <Path
        d="M390 24V4.32618C337.022 16.414 272.938 23.47 203.892 23.47C126.922 23.47 56.16 14.702 0 0V24Z"
        fill={color}
      />
    </Svg>
  </View>
);
