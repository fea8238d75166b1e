/*
 * Builds SVG documents as strings from generated glyph paths. Most exports are functions that take
 * a colour and leave the markup to glyphDocument, while smallCircledNumberOne is a constant put
 * together once, when the module loads.
 */
import { glyphDocument, type Length } from "@quarvel/ui/icons/picture";
import { info as i } from "./info.generated";

const numeral = (glyph: string) => (color: string) =>
  glyphDocument(glyph, color, { canvas: 64, size: false });

export const circlednumberoneDefault = numeral(i.numberCircleOneThin);
export const circlednumbertwoDefault = numeral(i.numberCircleTwoThin);
export const circlednumberthreeDefault = numeral(i.numberCircleThreeThin);

/** The small numeral keeps its colour whatever its caller wants. */
export const smallCircledNumberOne = (() => {
  // The scale shrinks paths from a 256-unit grid to the 38-unit viewBox, so a point at 128 lands
  // at 19.
  const [ring, one] = [i.thinRing, i.thinOne].map(
    (path) => `<path fill-rule="evenodd" transform="scale(${38 / 256})" fill="#1D2329" d="${path}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="38" height="38" viewBox="0 0 38 38" fill="none">${ring}${one}</svg>`;
})();

export const wosInfoIconXml = (color: string) => glyphDocument(i.infoFill, color, { canvas: 24 });

export const circleInfoIconXml = (color: string) =>
  glyphDocument(i.infoFill, color, { canvas: 16, hasDeclaration: true });

/**
 * Takes height before width but hands glyphDocument the pair as width, height: arguments 10 and 20
 * become [20, 10].
 */
export const infoIconRoundXml = (color: string, height: Length, width: Length) =>
  glyphDocument(i.infoFill, color, { canvas: 24, size: [width, height] });

/** An almost clear square makes the whole canvas count as the picture. */
export const infoNoFillXml = (color: string) =>
  glyphDocument(i.info, color, { canvas: 32 }).replace(
    "<path",
    '<rect width="32" height="32" fill="white" fill-opacity="0.01"/><path',
  );
