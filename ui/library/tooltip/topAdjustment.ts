import { Spacing } from "@quarvel/ui/theme";
import type { TooltipPlacement } from "./placeBubble";

/** Bubbles below their anchor keep some more distance. */
export const topAdjustmentOf = (placement: TooltipPlacement | undefined, customTopAdjustment: number) =>
  (placement === "bottom" ? Spacing.XS : 0) + customTopAdjustment;
