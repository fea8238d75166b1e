/*
 * Merges both tables; for a name in both, the drawn shape wins.
 */
import { drawn } from "./drawn";
import { later } from "./later.generated";

export const laterShapes = { ...later, ...drawn };
