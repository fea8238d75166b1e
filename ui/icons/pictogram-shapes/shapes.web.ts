import { withLater } from "@quarvel/ui/icons/picture";
import { pictogramShapes as atHand } from "./pictogramShapes.generated";
import type { Shapes } from "./shapes";

/** A browser starts with what an error page shows, which may come when nothing more can be fetched. */
export const shapes = withLater<Shapes>(atHand, async () => (await import("./laterShapes")).laterShapes);
