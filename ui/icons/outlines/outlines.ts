import type { Glyph } from "@quarvel/ui/icons/picture";
import { later } from "./later.generated";
import { outlines as atHand } from "./outlines.generated";

/** Those at hand can also be written into documents; the others are only drawn. */
export type Outlines = Readonly<typeof atHand & Record<keyof typeof later, Glyph>>;

/** A phone has everything from the start. */
export const outlines: Outlines = { ...atHand, ...later };
