/*
 * Builds SVG documents as text, for icons that are drawn from a string. Those with a fixed colour
 * are constants made at load; those whose colour the caller chooses are functions of it. Later
 * steps edit the text by looking for its first `<path`, so they depend on how `glyphDocument`
 * writes its markup.
 */
import { glyphDocument } from "@quarvel/ui/icons/picture";
import { darkModeColors, lightModeColors } from "@quarvel/ui/theme";
import { status as s } from "./status.generated";

/** An almost clear square makes the whole canvas count as the picture. */
const withBackdrop = (document: string, rect: string) => document.replace("<path", `${rect}<path`);

/**
 * It has to match the canvas of 16 that its users pass; the wrench brings a larger one.
 */
const BACKDROP = '<rect width="16" height="16" fill="white" fill-opacity="0.01"/>';

/**
 * The canvas is not square, so the grid takes the longer side, 24, and is moved up by (22 - 24) /
 * 2 = -1: one unit is cut off at the top and one at the bottom.
 */
export const exclamationTriangleFilledXml = glyphDocument(s.warningFill, "#FF8500", { canvas: [24, 22] });

export const warning16Xml = withBackdrop(glyphDocument(s.warningFill, "#EA712F", { canvas: 16 }), BACKDROP);

export const getAllProtectedShield16Xml = (color: string) =>
  withBackdrop(glyphDocument(s.shieldCheckFill, color, { canvas: 16 }), BACKDROP);

/**
 * The second `replace` changes only the first `<path`. The backdrop is a `rect`, so that is still
 * the glyph, which becomes 65% opaque while the backdrop keeps its own opacity.
 */
export const getLockerIcon16Xml = (color: string) =>
  withBackdrop(glyphDocument(s.lockSimpleFill, color, { canvas: 16 }), BACKDROP).replace(
    "<path",
    '<path fill-opacity="0.65"',
  );

export const wrenchLargeIconSvg = (color: string) =>
  withBackdrop(
    glyphDocument(s.wrench, color, { canvas: 32 }),
    '<rect width="32" height="32" fill="black" fill-opacity="0.01" style="mix-blend-mode:multiply"/>',
  );

type Pictogram = { line: string; tone: string };

/** A thin outline over a soft area, as in the pictograms, in the colours of one scheme. */
function pictogramDocument({ line, tone }: Pictogram, side: number, isDark: boolean): string {
  // Only the outline follows the scheme; the soft area has the same blue in both. It is written
  // first so that the outline lies over it.
  const { HIGH_EMPHASIS } = isDark ? darkModeColors : lightModeColors;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 256 256" fill="none"><path fill="#7FCDEC" d="${tone}"/><path fill="${HIGH_EMPHASIS}" d="${line}"/></svg>`;
}

export const msdbCardIconLightXml = pictogramDocument(s.phoneShield, 98, false);
export const msdbCardIconDarkXml = pictogramDocument(s.phoneShield, 98, true);
export const mobileSecurityIconLightXml = pictogramDocument(s.shield, 48, false);
export const mobileSecurityIconDarkXml = pictogramDocument(s.shield, 48, true);
export const ringmoatIconLightXml = pictogramDocument(s.blockedCall, 48, false);
export const ringmoatIconDarkXml = pictogramDocument(s.blockedCall, 48, true);
export const smbIconLight = pictogramDocument(s.store, 48, false);
export const smbIconDark = pictogramDocument(s.store, 48, true);
export const prepaidIconLight = pictogramDocument(s.simCard, 48, false);
export const prepaidIconDark = pictogramDocument(s.simCard, 48, true);
