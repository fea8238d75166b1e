/*
 * Draws the icons of the help buttons from shared outline glyphs. A factory turns one glyph into a
 * component on a 32-unit canvas, cobalt unless a colour is passed, while the share box sits on a
 * 24-unit canvas and takes its colour from the theme.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { outlines } from "@quarvel/ui/icons/outlines";
import { type Glyph, GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { colorToken, useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";

type HelpIconProps = { color?: string };

const helpIcon = (glyph: Glyph) =>
  function HelpIcon({ color = colorToken.colorBrandCobalt }: HelpIconProps) {
    return (
      <Picture canvas={32}>
        <GlyphShapes glyph={glyph} place={placeOn(32)} color={color} />
      </Picture>
    );
  };

export const FindAStore = helpIcon(outlines.storefront);
export const CallUs = helpIcon(outlines.phone);
export const Chat = helpIcon(outlines.chatDots);

type ShareBoxProps = { style?: StyleProp<ViewStyle>; width: number; height: number; testID: string };

/** A box with an arrow that leaves it. */
export const ShareBoxIcon = (
  style?: StyleProp<ViewStyle>,
  width = 24,
  height = 24,
  testID = getGeneratedTestID("shareBoxIcon_testID"),
) => <ShareBox style={style} width={width} height={height} testID={testID} />;

/**
 * A component apart from ShareBoxIcon, because that one takes positional arguments and may be
 * called as a plain function; the colour hook runs here, when React renders the element.
 */
function ShareBox(props: ShareBoxProps) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <Picture canvas={24} {...props}>
      <GlyphShapes glyph={outlines.export} place={placeOn(24)} color={HIGH_EMPHASIS} />
    </Picture>
  );
}
