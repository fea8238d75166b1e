/*
 * Builds SVG documents as text from the generated support glyphs. Most take a single fill and
 * leave the markup to glyphDocument. The globe and the hearts go through pictogram instead, which
 * writes its own markup with two paths and takes both colours from the light or dark tokens.
 */
import { DarkColor, LightColor } from "@quarvel/ui/design-system/tokens";
import { glyphDocument } from "@quarvel/ui/icons/picture";
import { support as s } from "./support.generated";

export const wrench = (fill: string) => glyphDocument(s.wrench, fill, { canvas: 28 });
export const thumbsUp = (fill: string) => glyphDocument(s.thumbsUp, fill, { canvas: [26, 30] });
export const calendarNew = (fill: string) => glyphDocument(s.calendarDots, fill, { canvas: 32 });
export const van = (fill: string) => glyphDocument(s.van, fill, { canvas: [30, 18] });
export const caseManagement = (fill: string) => glyphDocument(s.clipboardText, fill, { canvas: 32 });
export const gift = (fill: string) => glyphDocument(s.gift, fill, { canvas: 32 });
export const noWifiIconSvg = (fill: string) => glyphDocument(s.wifiSlash, fill, { canvas: [24, 21] });

/**
 * The caller picks a theme, not a colour. The tone path is written first, so the line path lies
 * over it.
 */
function pictogram({ line, tone }: { line: string; tone: string }, side: number, isDark: boolean): string {
  const { iconNeutral, ilQuarvelBlue300 } = isDark ? DarkColor : LightColor;
  // The 256-unit viewBox is scaled to the side, so a side of 64 shows the paths at a quarter of
  // their size.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 256 256"><path fill="${ilQuarvelBlue300}" fill-opacity="${isDark ? 0.4 : 1}" d="${tone}"/><path fill="${iconNeutral}" d="${line}"/></svg>`;
}

export const internetIconLight = (size: number) => pictogram(s.globe, size, false);
export const internetIconDark = (size: number) => pictogram(s.globe, size, true);
export const hearts = (size: number, isDark: boolean) => pictogram(s.hearts, size, isDark);
