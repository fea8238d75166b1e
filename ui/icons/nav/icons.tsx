/*
 * Provides navigation icons in two forms that share one source: iconData maps each name to a
 * function from colour to SVG document, and navIcon turns such a function into a component with a
 * test id. HistorySvgIcon stands apart, since it is drawn from shapes and reads its default colour
 * from the theme.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  GlyphShapes,
  glyphDocument,
  type Length,
  Picture,
  placeOn,
  type Size,
  SvgText,
} from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { nav as n } from "./nav.generated";

export const svgTestIds = {
  profileIconTestId: getGeneratedTestID("profileSvgIcon"),
  cartIconTestId: getGeneratedTestID("svgCartIcon"),
};

/**
 * Spans 17 to 25 across and 0 to 8 down, so it touches the top right corner of the 25 by 24 chat
 * canvas. Changing that canvas means moving the dot.
 */
const UNREAD_DOT = '<circle cx="21" cy="4" r="4" fill="#C70032"/>';

const documentOf = (glyph: string, canvas: Size) => (color: string) =>
  glyphDocument(glyph, color, { canvas });

/** The SVG document of each icon in a given colour. */
export const iconData = {
  CartIcon: documentOf(n.shoppingCart, 30),
  // The dot goes in just before the closing tag, so it is painted over the chat glyph, and it
  // keeps its red whatever colour is passed.
  ChatFilledIcon: (color: string) =>
    documentOf(n.chats, [25, 24])(color).replace("</svg>", `${UNREAD_DOT}</svg>`),
  ChatIcon: documentOf(n.chats, [25, 24]),
  MoreIcon: documentOf(n.list, [22, 18]),
  OverviewIcon: documentOf(n.user, [18, 20]),
  SearchIcon: documentOf(n.magnifyingGlass, 22),
  ShopIcon: documentOf(n.shoppingBag, [19, 24]),
  SupportIcon: documentOf(n.headset, [22, 23]),
};

type NavIconProps = { color?: string; width?: Length; height?: Length };

/**
 * The style object is made once per icon and shared by its renders. Without a marginVertical it
 * holds undefined, which sets no margin.
 */
function navIcon(document: (color: string) => string, testID: string, marginVertical?: number) {
  const style = { marginVertical };
  return ({ color = "currentColor", width, height }: NavIconProps) => (
    <SvgText xml={document(color)} width={width} height={height} style={style} testID={testID} />
  );
}

export const CartIcon = navIcon(iconData.CartIcon, svgTestIds.cartIconTestId);
export const ChatFilledIcon = navIcon(iconData.ChatFilledIcon, "svgFilledChatIcon");
export const ChatIcon = navIcon(iconData.ChatIcon, getGeneratedTestID("svgChatIcon"));
export const MoreIcon = navIcon(iconData.MoreIcon, "svgMoreIcon", 15);
export const OverviewIcon = navIcon(iconData.OverviewIcon, "svgOverviewIcon");
export const SearchIcon = navIcon(iconData.SearchIcon, "svgSearchIcon");
export const ShopIcon = navIcon(iconData.ShopIcon, "svgShopIcon", 15);
export const SupportIcon = navIcon(iconData.SupportIcon, "svgSupportIcon", 15);

/**
 * An empty colour or a size of 0 counts as missing here: width 0 gives 24.
 */
export function HistorySvgIcon({ color, width, height }: NavIconProps) {
  const highEmphasis = useColors("HIGH_EMPHASIS");
  return (
    <Picture
      canvas={24}
      width={width || 24}
      height={height || 24}
      testID={getGeneratedTestID("svgHistoryNavIcon")}
    >
      <GlyphShapes glyph={n.clockCounterClockwise} place={placeOn(24)} color={color || highEmphasis} />
    </Picture>
  );
}
