import { drawn } from "./drawn";
import { pictogramShapes } from "./pictogramShapes.generated";

export { type PictogramShape, PictogramShapes } from "./PictogramShapes";

export const shapes = { ...pictogramShapes, ...drawn };
