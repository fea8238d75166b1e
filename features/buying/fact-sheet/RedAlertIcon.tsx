/*
 * Draws a round alert sign in a red that follows the light or dark scheme, 24 by 24 unless told
 * otherwise.
 */
import { useIsDark } from "@quarvel/platform/appearance";
import type { StyleProp, ViewStyle } from "react-native";
import { Path, Svg } from "react-native-svg";

interface RedAlertIconProps {
  style?: StyleProp<ViewStyle>;
  width?: number;
  height?: number;
  testID?: string;
}

export const RedAlertIcon = ({
  style,
  width = 24,
  height = 24,
  testID = "redAlert_testID",
}: RedAlertIconProps) => (
  <Svg testID={testID} viewBox="0 0 16 16" width={width} height={height} style={style}>
    <Path d={CIRCLE_WITH_MARK} fillRule="evenodd" fill={useIsDark() ? "#FF4349" : "#C70032"} />
  </Svg>
);

/**
 * The even-odd rule makes the mark a hole in the circle, so the background shows through it.
 * Standing below the component is fine, as it is read on rendering, after the module has loaded.
 */
const CIRCLE_WITH_MARK =
  "M8 1a7 7 0 1 1 0 14A7 7 0 0 1 8 1Zm-.75 3.5v4.5h1.5V4.5h-1.5Zm.75 5.6a.95.95 0 1 0 0 1.9.95.95 0 0 0 0-1.9Z";
