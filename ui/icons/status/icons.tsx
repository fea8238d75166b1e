/*
 * Draws status icons, partly from SVG documents and partly from glyphs inside a `Picture`. Several
 * exports are plain functions that callers invoke with positional arguments. Those that need the
 * scheme or the palette return an element of an inner component, and the hooks run there, so the
 * functions themselves call none. Where no size is given, the document's declared size or the
 * canvas decides.
 */
import { getWidthAndHeight, KeyedSvgText } from "@quarvel/ui/icons/frame";
import { GlyphShapes, type IconProps, Picture, placeOn, SvgText } from "@quarvel/ui/icons/picture";
import { lightModeColors, useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import * as documents from "./documents";
import { status as s } from "./status.generated";

type Style = StyleProp<ViewStyle>;

/** One document for each scheme. */
function SchemeSvgText({ light, dark, style }: { light: string; dark: string; style?: Style }) {
  // The hook sits in this component so that `MsdbCardIcon` and `PrepaidIcon` can be called outside
  // a draw.
  return <SvgText xml={useDarkModeSelect(light, dark)} style={style} />;
}

/**
 * The caller's style comes after this one in the list and wins property by property: `{ width: 60
 * }` gives 60 by 98, still aligned to the end.
 */
const msdbCardStyle: ViewStyle = { width: 98, height: 98, alignSelf: "flex-end" };

/** Also called with the style alone. */
export const MsdbCardIcon = (style?: Style): ReactElement => (
  <SchemeSvgText
    light={documents.msdbCardIconLightXml}
    dark={documents.msdbCardIconDarkXml}
    style={[msdbCardStyle, style]}
  />
);

/**
 * These four are bound to one scheme, so the caller has to choose between light and dark. They
 * pass no size, which leaves the 48 that the document declares.
 */
export const mobileSecurityIconLight = () => <SvgText xml={documents.mobileSecurityIconLightXml} />;
export const mobileSecurityIconDark = () => <SvgText xml={documents.mobileSecurityIconDarkXml} />;
export const ringmoatIconLight = () => <SvgText xml={documents.ringmoatIconLightXml} />;
export const ringmoatIconDark = () => <SvgText xml={documents.ringmoatIconDarkXml} />;

export const SmbIcon = () => <SchemeSvgText light={documents.smbIconLight} dark={documents.smbIconDark} />;

export const PrepaidIcon = (style?: Style): ReactElement => (
  <SchemeSvgText light={documents.prepaidIconLight} dark={documents.prepaidIconDark} style={style} />
);

/**
 * The given size replaces the document's 24 by 22. The height sets the scale, as 14 / 22 is less
 * than 16 / 24, and a narrow margin is left at the sides.
 */
export const exclamationTriangleFilled = () => (
  <SvgText xml={documents.exclamationTriangleFilledXml} width={16} height={14} />
);

/**
 * Hands over the function that builds the document together with a palette key, not a finished
 * text, because the colour is known only while drawing.
 */
export const AllProtectedShieldIcon = () => (
  <KeyedSvgText
    document={documents.getAllProtectedShield16Xml}
    colorKey="GREEN"
    width={16}
    height={16}
    testID="AllProtectedShieldIcon"
  />
);

export const LockerIcon = () => (
  <KeyedSvgText
    document={documents.getLockerIcon16Xml}
    colorKey="MEDIUM_EMPHASIS"
    width={16}
    height={16}
    testID="lockerIcon"
  />
);

export const Warning16Icon = () => (
  <SvgText xml={documents.warning16Xml} width={16} height={16} testID="Warning16Icon" />
);

/**
 * The wrench gets its colour from the document's text, as its path has a fill of its own that the
 * root's `fill` does not reach. A style without a size leaves the document's 32 by 32.
 */
export const wrenchLargeIcon = (fill: string, style: Style = {}): ReactElement => (
  <SvgText
    xml={documents.wrenchLargeIconSvg(fill)}
    {...getWidthAndHeight(StyleSheet.flatten(style))}
    style={style}
    fill={fill}
  />
);

/**
 * `||` makes an empty text fall back like null or undefined. The fallback is the light scheme's
 * blue, whatever scheme is on.
 */
export const WrenchLargeIcon = (color?: string | null, style?: Style): ReactElement =>
  wrenchLargeIcon(color || lightModeColors.BLUE, style);

/**
 * Relies on that fallback by passing an empty colour.
 */
export const WrenchLargeIconWrapper = ({ style }: { style?: Style }) => WrenchLargeIcon("", style);

type CheckedCircleProps = { color?: string; style?: Style; testID?: string; accessibilityLabel?: string };

/**
 * The shared body of the check marks below. `color` is taken out for the glyph, and the rest goes
 * to the root.
 */
function CheckedCircle({ color, ...root }: CheckedCircleProps) {
  // Read even when a colour is given, since a hook must run on every draw.
  const green = useColors("GREEN");
  return (
    <Picture canvas={24} {...root}>
      <GlyphShapes glyph={s.checkCircleFill} place={placeOn(24)} color={color || green} />
    </Picture>
  );
}

/**
 * The order of arguments differs between these functions: the style comes first here, while
 * `customShapeColorFillCheckedCircle` expects the label before it.
 */
export const customFillCheckedCircle = (style?: Style, color?: string): ReactElement => (
  <CheckedCircle style={style} color={color} />
);

export const filledcheckCircle = (testID: string): ReactElement => <CheckedCircle testID={testID} />;

export const customShapeColorFillCheckedCircle = (
  accessibilityLabel?: string,
  style?: Style,
  color?: string,
): ReactElement => <CheckedCircle accessibilityLabel={accessibilityLabel} style={style} color={color} />;

type FilledCheckCircleProps = { customStyle?: Style; accessibilityLabel?: string };

export const FilledCheckCircle = ({ customStyle, accessibilityLabel }: FilledCheckCircleProps) => (
  <CheckedCircle style={customStyle} accessibilityLabel={accessibilityLabel} />
);

/** Called with properties of the root. */
export const exclamationFillIconCustomColor = (props: IconProps = {}, color?: ColorValue): ReactElement => (
  <Exclamation {...props} color={color} />
);

/**
 * `exclamationFillIconCustomColor` sets `color` after its spread properties, so a colour inside
 * those is not used; without the second argument the palette's red applies.
 */
function Exclamation({ color, ...root }: IconProps) {
  const red = useColors("RED");
  return (
    <Picture canvas={24} {...root}>
      <GlyphShapes glyph={s.warningCircleFill} place={placeOn(24)} color={color || red} />
    </Picture>
  );
}
