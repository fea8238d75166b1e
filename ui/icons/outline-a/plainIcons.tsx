/*
 * Defines icons that stand outside the registry because each has its own props. Some come from
 * serviceIcon, with thin wrappers that rename the caller's props to fillColor and svgProps, and
 * the others compose their shapes inside a Picture and take a fallback colour from the theme.
 */
import { serviceIcon } from "@quarvel/ui/icons/frame";
import { outlines as o } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, type IconProps, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import { Circle, Path, Rect } from "react-native-svg";

export const CarIcon = serviceIcon(o.carProfile, [24, 14]);

type CustomPinpointProps = IconProps & { color?: string; isTransparentBackground?: boolean };

/**
 * The tip lies at (17, 46), and the head is a half circle of radius 15 around (17, 17), where the
 * inner circle also has its centre. A transparent background clears the body's fill but keeps the
 * outline and the inner circle.
 */
export function CustomPinpoint({ color, isTransparentBackground = false, ...root }: CustomPinpointProps) {
  const [red, gray] = useColors("RED", "GRAY_200");
  const line = color || red;
  return (
    <Picture canvas={[34, 48]} {...root}>
      <Path
        d="M17 46C17 46 32 29 32 17A15 15 0 0 0 2 17C2 29 17 46 17 46Z"
        fill={isTransparentBackground ? "transparent" : line}
        fillOpacity={0.4}
        stroke={line}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Circle cx={17} cy={17} r={6} fill={gray} stroke={line} strokeWidth={2} />
    </Picture>
  );
}

type CheckShieldSvgProps = {
  size?: number;
  fillColor?: string;
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * An empty fillColor falls back to BLACK. The size is handed over as the picture's default size,
 * and the nearly clear square spans the full canvas.
 */
export function CheckShieldSvg({ size = 24, fillColor, customStyle, testID }: CheckShieldSvgProps) {
  const black = useColors("BLACK");
  const color = fillColor || black;
  return (
    <Picture canvas={24} defaultSize={size} style={customStyle} testID={testID}>
      <Rect width={24} height={24} fill={color} fillOpacity={0.01} />
      <GlyphShapes glyph={o.shieldCheck} place={placeOn(24)} color={color} />
    </Picture>
  );
}

type TargetButtonProps = { filledColor?: string; svgProps?: IconProps };

/**
 * Made once at module level: creating it inside TargetButton would give React a new component type
 * on each render and remount the icon.
 */
const Target = serviceIcon(o.crosshair, 30, "BLUE");

export const TargetButton = ({ filledColor, svgProps }: TargetButtonProps) => (
  <Target fillColor={filledColor} svgProps={svgProps} />
);

type CompassCircleProps = { color?: string; style?: StyleProp<ViewStyle> };

const Compass = serviceIcon(o.compass, 24, "BLUE_REV");

export const CompassCircle = ({ color, style }: CompassCircleProps) => (
  <Compass fillColor={color} svgProps={{ style }} />
);
