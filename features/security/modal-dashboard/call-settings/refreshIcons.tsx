/*
 * Provides two refresh icons of the same size. One draws its path here and takes its colour from
 * the style's tintColor; the other renders shared SVG markup in the colour of selected radio
 * buttons.
 */
import { settingsRefreshIconPath } from "@quarvel/ui/icons/chevrons";
import { SvgText } from "@quarvel/ui/icons/picture";
import { useColors, useDeprecatedColors } from "@quarvel/ui/theme";
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

/**
 * Side of both icons. The 16 by 16 drawing of RefreshIcon is scaled down slightly to fit it.
 */
const SIDE = 15;

/** Two arrows that follow one another round. */
const ARROWS =
  "M8 1a7 7 0 0 1 5.6 2.8V2h1.4v4.5h-4.5V5.1h2.2A5.6 5.6 0 0 0 2.5 7H1.1A7 7 0 0 1 8 1ZM1 9.5h4.5v1.4H3.3A5.6 5.6 0 0 0 13.5 9h1.4a7 7 0 0 1-12.5 3.2V14H1V9.5Z";

export function RefreshIcon({ style }: { style?: StyleProp<ImageStyle> }) {
  const usual = useColors("HIGH_EMPHASIS");
  // The tint is taken out of the style and used as the path's fill; the rest styles the box. {
  // tintColor: "white" } thus gives white arrows and an empty box style.
  const { tintColor = usual, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      aria-hidden
      testID="refreshIcon"
      width={SIDE}
      height={SIDE}
      viewBox="0 0 16 16"
      style={box as ViewStyle}
    >
      <Path d={ARROWS} fill={tintColor} fillRule="evenodd" clipRule="evenodd" />
    </Svg>
  );
}

/**
 * Gives callers an element, while the colour hook stays inside the component.
 */
export const settingsRefreshIcon = (style: StyleProp<ViewStyle> = {}) => (
  <SettingsRefreshIcon style={style} />
);

function SettingsRefreshIcon({ style }: { style: StyleProp<ViewStyle> }) {
  const { SETTINGS_RADIO_SELECTED_BUTTON: color } = useDeprecatedColors();
  // The caller's style comes last and can change the size: { width: 20 } gives a box of 20 by 15.
  return (
    <SvgText
      xml={settingsRefreshIconPath}
      testID="settingsRefreshIcon"
      id="settingsRefreshIcon"
      fill={color}
      style={[{ width: SIDE, height: SIDE }, style]}
    />
  );
}
