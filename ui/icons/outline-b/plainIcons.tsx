/*
 * Defines icons that keep their own prop shapes instead of the registry's. Many are made by
 * serviceIcon, a few of them behind wrappers that map other prop names onto fillColor, svgProps
 * and testID. The rest place a glyph in a Picture themselves and settle colour, size and test id
 * on their own.
 */
import {
  personIconTestID,
  serviceIcon,
  shareIconTestID,
  shoppingCartIconTestID,
} from "@quarvel/ui/icons/frame";
import { outlines as o } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, type IconProps, type Length, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { colorToken, type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import { Rect } from "react-native-svg";

export const Message2Icon = serviceIcon(o.chatText, 22);
export const PersonalDeliveryIcon = serviceIcon(o.handBox, [22, 18]);
export const RetailStoreIcon = serviceIcon(o.storefront, [24, 22]);
export const ShoppingBagIcon = serviceIcon(o.shoppingBag, [18, 23]);

/** Marks the store that the customer saved; the others have an empty heart. */
const SavedStore = serviceIcon(o.heartFill, 24, "BLUE");
const OtherStore = serviceIcon(o.heart, 24, "BLUE");

/**
 * The hearts accept no props, so callers cannot change their colour or size.
 */
export const FilledHeart = () => <SavedStore />;
export const EmptyHeart = () => <OtherStore />;

const Meter = serviceIcon(o.gauge, 32);

type HighMeterIconProps = { customFillColor?: string; customProps?: IconProps };

export const HighMeterIcon = ({ customFillColor, customProps }: HighMeterIconProps) => (
  <Meter fillColor={customFillColor} svgProps={customProps} />
);

const PiggyBank = serviceIcon(o.piggyBank, 32);

export const PiggyBankAccountIcon = ({ color, testID }: { color?: string; testID?: string }) => (
  <PiggyBank fillColor={color} testID={testID} />
);

/**
 * The default colour is a fixed token read without a hook, so it is not looked up through
 * useColors. One size serves as both width and height.
 */
export const ChatWithUs = ({
  color = colorToken.colorBrandCobalt,
  size = 32,
}: Pick<IconProps, "color" | "size">) => (
  <Picture canvas={32} width={size} height={size}>
    <GlyphShapes glyph={o.chatsCircle} place={placeOn(32)} color={color} />
  </Picture>
);

type LocationPinPointIconProps = {
  filledColor?: string;
  width?: Length;
  height?: Length;
  svgProps?: IconProps;
};

/**
 * svgProps is spread after width and height and therefore wins: a width of 20 with svgProps.width
 * of 30 draws at 30. An empty filledColor falls back to the theme's colour.
 */
export function LocationPinPointIcon(props: LocationPinPointIconProps) {
  const { filledColor, width, height, svgProps } = props;
  const highEmphasis = useColors("HIGH_EMPHASIS");
  return (
    <Picture canvas={[24, 25]} width={width} height={height} {...svgProps}>
      <Rect width={24} height={24} fill="white" fillOpacity={0.01} />
      <GlyphShapes glyph={o.mapPin} place={placeOn([24, 25])} color={filledColor || highEmphasis} />
    </Picture>
  );
}

/**
 * size and colorKey are taken out so that they do not reach Picture, which means they have no
 * effect here. Width, height and the other props pass through.
 */
export function MessageIcon({ size: _size, colorKey: _colorKey, ...root }: IconProps) {
  const blue = useColors("BLUE");
  return (
    <Picture canvas={24} {...root}>
      <GlyphShapes glyph={o.chat} place={placeOn(24)} color={root.color || blue} />
    </Picture>
  );
}

type PersonIconProps = Pick<IconProps, "width" | "height" | "color" | "style">;

/**
 * Uses no hook itself, so it can be called as a plain function. It has no fallback colour either:
 * a missing color reaches the glyph as undefined.
 */
export const personIcon = ({ width, height, color, style }: PersonIconProps) => (
  <Picture canvas={[18, 20]} width={width} height={height} style={style} testID={personIconTestID}>
    <GlyphShapes glyph={o.user} place={placeOn([18, 20])} color={color} />
  </Picture>
);

type ShareIconProps = { fillColorKey?: ThemeColorKey; width?: Length; height?: Length; testID?: string };

/**
 * Takes a theme key rather than a colour, so a caller cannot pass a literal colour value.
 */
export function ShareIcon({ fillColorKey = "WHITE", width, height, testID }: ShareIconProps) {
  const color = useColors(fillColorKey);
  return (
    <Picture canvas={24} width={width} height={height} testID={testID ?? shareIconTestID}>
      <GlyphShapes glyph={o.arrowSquareOut} place={placeOn(24)} color={color} />
    </Picture>
  );
}

/**
 * ShoppingCartIcon returns an element of this component instead of calling it, so any hooks run in
 * Cart's own render and not in the caller's.
 */
const Cart = serviceIcon(o.shoppingCart, 32, "BLUE");

/** Called with the style of the picture. */
export const ShoppingCartIcon = (style: StyleProp<ViewStyle> = {}, testID = shoppingCartIconTestID) => (
  <Cart svgProps={{ style }} testID={testID} />
);
