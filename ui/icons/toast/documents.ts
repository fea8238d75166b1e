/*
 * Builds the toast icons' SVG text from generated glyphs. Documents that take a fill are built at
 * each call; the two with a fixed colour are built once, at import, and shared as strings.
 */
import { glyphDocument } from "@quarvel/ui/icons/picture";
import { toast as t } from "./toast.generated";

/**
 * The height comes before the width in the parameters, but the size pair starts with the width.
 */
export const errorAlertIconSvg = (fill = "#FF4349", height = 19, width = 22) =>
  glyphDocument(t.warningFill, fill, { canvas: [22, 19], size: [width, height] });

export const warningTriangleIconSvg = glyphDocument(t.warningFill, "#EA712F", {
  canvas: [28, 25],
  size: false,
});

export const errorRoundIconSvg = (fill: string) => glyphDocument(t.warningCircleFill, fill, { canvas: 24 });

export const successRoundIconSvg = glyphDocument(t.checkCircleFill, "#3DA930", { canvas: [24, 23] });

/** An almost clear square makes the whole canvas count as the picture. */
const BACKDROP =
  '<rect width="24" height="24" fill="black" fill-opacity="0.01" style="mix-blend-mode:multiply"/>';

/**
 * A text pattern replaces only its first match, so the square goes in once, ahead of the first
 * path and therefore beneath the drawing.
 */
export const trashIconSvg = (fill: string) =>
  glyphDocument(t.trash, fill, { canvas: 24, size: false }).replace("<path", `${BACKDROP}<path`);

export const infoIconSvg = (fill: string) => glyphDocument(t.infoFill, fill, { canvas: 24 });
export const clockIconSvg = (fill: string) => glyphDocument(t.clockFill, fill, { canvas: 24 });
export const bellIconSvg = (fill: string) => glyphDocument(t.bellFill, fill, { canvas: 24 });
