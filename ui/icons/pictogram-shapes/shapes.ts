/*
 * Joins both tables when it is loaded, so no picture here has to be waited for.
 */
import type { Glyph } from "@quarvel/ui/icons/picture";
import { laterShapes } from "./laterShapes";
import type { PictogramShape } from "./PictogramShapes";
import { pictogramShapes as atHand } from "./pictogramShapes.generated";

type All = typeof atHand & typeof laterShapes;

/**
 * Plain path text is typed as a glyph, anything else as a layered pictogram.
 */
export type Shapes = { readonly [Name in keyof All]: All[Name] extends string ? Glyph : PictogramShape };

/** A phone has everything from the start. */
export const shapes: Shapes = { ...atHand, ...laterShapes };
