/*
 * Draws two vector shapes for the ribbon: a corner that takes its size and colour from the caller,
 * and a white back arrow.
 */
import type { StyleProp, ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

interface ArtworkProps {
  style?: StyleProp<ViewStyle>;
}

/** The inner corner where the ribbon's right end meets the page. */
export function RibbonHeader({
  style,
  size = 32,
  color = "#017BB3",
}: ArtworkProps & { size?: number; color?: string }) {
  // The arc is centred on the bottom left, so the fill is what a quarter circle leaves over at the
  // top right.
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32" style={style}>
      <Path d="M0 0H32V32A32 32 0 0 0 0 0Z" fill={color} />
    </Svg>
  );
}

export function RibbonHeaderBack({ style }: ArtworkProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" style={style}>
      <Path
        d="M15 4.5 7.5 12 15 19.5"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
