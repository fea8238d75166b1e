import type { MoreHelpData } from "@quarvel/features/shop/more-help";

export interface MoreHelpCardData extends MoreHelpData {
  /** Present, even as null, when the server could not make the card. */
  errorIconName?: string | null;
  ribbon?: { variant?: string; mirror?: boolean; isRenderBelowRibbonCard?: boolean };
}
