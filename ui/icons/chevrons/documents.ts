/*
 * Builds chevron documents from a glyph and a colour, in a small and a large form, and keeps the
 * refresh mark as finished SVG text. No palette hook is involved, so the caller passes a colour
 * that fits the current scheme.
 */
import { glyphDocument } from "@quarvel/ui/icons/picture";
import { chevrons as c } from "./chevrons.generated";

/**
 * The small form states its size as pixel texts, while the large one gives just its canvas.
 */
const small = { canvas: 18, size: ["18px", "18px"], hasDeclaration: true } as const;
const large = { canvas: 24, hasDeclaration: true } as const;

export const ChevronLeft = (color: string) => glyphDocument(c.caretLeft, color, small);
export const ChevronRight = (color: string) => glyphDocument(c.caretRight, color, small);
export const customChevronLeft = (color: string) => glyphDocument(c.caretLeft, color, large);
export const customChevronRight = (color: string) => glyphDocument(c.caretRight, color, large);

/** Has no colour of its own: who draws it gives the fill. */
export const settingsRefreshIconPath = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256"><path d="${c.arrowClockwise}"/></svg>`;
