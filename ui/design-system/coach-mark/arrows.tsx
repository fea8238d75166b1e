/*
 * Makes the tour's back and forward icons from the shared caret outlines, on a 24-unit canvas.
 */
import { svgIcon } from "@quarvel/ui/icons/ds";
import { outlines } from "@quarvel/ui/icons/outlines";
import { glyphDrawing } from "@quarvel/ui/icons/picture";

export const ArrowLeft = svgIcon(glyphDrawing(outlines.caretLeft, { canvas: 24 }));
export const ArrowRight = svgIcon(glyphDrawing(outlines.caretRight, { canvas: 24 }));
