/*
 * Draws a calendar page from two paths on a canvas of 24: a stroked outline and filled squares for
 * the days. Both take the one theme color named by the key, and the size changes the picture's
 * width and height but not the path coordinates.
 */
import { calendarsIconSvgTestID } from "@quarvel/ui/icons/frame";
import { Picture } from "@quarvel/ui/icons/picture";
import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import { Path } from "react-native-svg";

type CalendarIconSvgProps = { fillColorKey?: ThemeColorKey; size?: number; testID?: string };

/** A page with its rings and band. */
const PAGE =
  "M4.75 5.25h14.5a1 1 0 0 1 1 1v13a1 1 0 0 1-1 1H4.75a1 1 0 0 1-1-1v-13a1 1 0 0 1 1-1ZM3.75 9.25h16.5M8 3v4M16 3v4";

/**
 * Only the start is absolute: square(7, 11) gives "M7 11h2v2h-2Z", a square 2 wide with its top
 * left corner at 7, 11.
 */
const square = (x: number, y: number) => `M${x} ${y}h2v2h-2Z`;
/**
 * Three rows of three make nine squares, and the slice drops the ninth, at 15, 17, so the last row
 * ends early like a month does.
 */
const DAYS = [11, 14, 17]
  .flatMap((y) => [7, 11, 15].map((x) => square(x, y)))
  .slice(0, 8)
  .join("");

export function CalendarIconSvg({
  fillColorKey = "BLACK",
  size = 24,
  testID = calendarsIconSvgTestID,
}: CalendarIconSvgProps) {
  const color = useColors(fillColorKey);
  return (
    <Picture canvas={24} width={size} height={size} testID={testID}>
      <Path d={PAGE} stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
      <Path d={DAYS} fill={color} />
    </Picture>
  );
}
