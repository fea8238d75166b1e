import { withLater } from "@quarvel/ui/icons/picture";
import type { Outlines } from "./outlines";
import { outlines as atHand } from "./outlines.generated";

/** A browser starts with what the first pages show. */
export const outlines = withLater<Outlines>(atHand, async () => (await import("./later.generated")).later);
