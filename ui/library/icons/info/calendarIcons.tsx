/*
 * Builds two SVG icons as text from a colour and hands each builder, not its finished text, to the
 * component that draws it. The caller's style comes after the icon's own size and can override it.
 */
import { KeyedSvgText } from "@quarvel/ui/icons/frame";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * An outer and an inner outline in one path: the even-odd rule leaves the space between them
 * filled and the middle open.
 */
const SHEET =
  "M12 10h52a10 10 0 0 1 10 10v46a10 10 0 0 1-10 10H12A10 10 0 0 1 2 66V20a10 10 0 0 1 10-10Zm0 4a6 6 0 0 0-6 6v46a6 6 0 0 0 6 6h52a6 6 0 0 0 6-6V20a6 6 0 0 0-6-6Z";
const HEADER_AND_TABS = "M4 20a8 8 0 0 1 8-8h52a8 8 0 0 1 8 8v10H4ZM20 2h4v14h-4ZM52 2h4v14h-4Z";

/** Four days, four days, two days. */
const DAYS = Array.from({ length: 10 }, (_, day) => {
  // Four squares fit in a row. Day 5 has column 1 and row 1, so it starts at x 28 and y 48.
  const [x, y] = [15 + (day % 4) * 13, 37 + Math.floor(day / 4) * 11];
  return `M${x} ${y}h7v7h-7Z`;
}).join("");

export const calendar = (color: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 76 78" fill="none"><path fill="${color}" fill-rule="evenodd" d="${SHEET}"/><path fill="${color}" d="${HEADER_AND_TABS}${DAYS}"/></svg>`;

export const calendarIcon = (
  style: StyleProp<ViewStyle> = {},
  color?: string,
  accessibilityLabel = "",
): ReactElement => (
  <KeyedSvgText
    document={calendar}
    color={color}
    colorKey="BLACK"
    testID="calendar_testID"
    accessibilityLabel={accessibilityLabel}
    style={[{ width: 76, height: 78 }, style]}
  />
);

/**
 * The cross lies inside the disc in the same path, so the even-odd rule cuts it out and the
 * background shows through.
 */
const redXCircle = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" fill="none"><path fill="${color}" fill-rule="evenodd" d="M32 4a28 28 0 1 1 0 56a28 28 0 0 1 0-56ZM23 19l-4 4 9 9-9 9 4 4 9-9 9 9 4-4-9-9 9-9-4-4-9 9Z"/></svg>`;

export const redXCircleIcon = (
  style: StyleProp<ViewStyle> = {},
  color?: string,
  accessibilityLabel?: string,
): ReactElement => (
  <KeyedSvgText
    document={redXCircle}
    color={color}
    colorKey="RED"
    testID="redXCircle_testID"
    accessibilityLabel={accessibilityLabel}
    style={[{ width: 24, height: 24 }, style]}
  />
);
