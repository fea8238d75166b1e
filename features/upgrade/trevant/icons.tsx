/*
 * Turns the programme's drawings into icon components and picks one by the kind of line it stands
 * beside. The `icon` factory binds a drawing to its usual colour, and the resulting function takes
 * label, style and colour at render time. `getIcon` looks the kind up in a table and falls back to
 * a checked circle.
 */
import { SvgText } from "@quarvel/ui/icons/picture";
import { customShapeColorFillCheckedCircle } from "@quarvel/ui/icons/status";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { dollarCircled, phoneTradeIn, upwardsGraph } from "./artwork";

/** What a line about the programme is about. */
export const TrevantOffersIconsTypes = {
  DEVICE: "device",
  DOLLAR: "dollar",
  GRAPH: "graph",
  CHECK: "check",
} as const;
export type TrevantOffersIconsTypes = (typeof TrevantOffersIconsTypes)[keyof typeof TrevantOffersIconsTypes];

type Icon = (accessibilityLabel?: string, style?: StyleProp<ViewStyle>, color?: string) => ReactElement;

const SIZE = 24;
const GREEN = "#2D7E24";

/**
 * The usual colour applies when the caller leaves the colour out.
 */
const icon =
  (artwork: (color: string) => string, usualColor: string): Icon =>
  (accessibilityLabel, style, color = usualColor) => (
    <SvgText
      testID="checkCircle_testID"
      accessibilityLabel={accessibilityLabel}
      xml={artwork(color)}
      width={SIZE}
      height={SIZE}
      style={style}
    />
  );

export const phoneTradeInIcon = icon(phoneTradeIn, GREEN);
export const dollarCircledIcon = icon(dollarCircled, GREEN);
export const upwardsGraphIcon = icon(upwardsGraph, "black");

const ICONS: Record<string, Icon> = {
  [TrevantOffersIconsTypes.DEVICE]: phoneTradeInIcon,
  [TrevantOffersIconsTypes.DOLLAR]: dollarCircledIcon,
  [TrevantOffersIconsTypes.GRAPH]: upwardsGraphIcon,
};

/**
 * CHECK has no entry in the table, so it gets the circle through the fallback, as do undefined and
 * unknown kinds. The own-key test keeps a kind such as "toString" from finding an inherited
 * member.
 */
export const getIcon = (kind: string | undefined): Icon =>
  (Object.hasOwn(ICONS, kind ?? "") && ICONS[kind ?? ""]) || customShapeColorFillCheckedCircle;
