import type { StoreStatus } from "@quarvel/features/store-finder/names";
import type { ColorKey, Palette } from "@quarvel/ui/design-system/tokens";

/** What the server wants the word "Open" or "Closed" to be drawn in: a colour, or the name of one in the palette. */
export const statusColor = (
  { currentStoreStatusColor: color }: StoreStatus,
  palette: Palette,
): string | undefined => color && (palette[color as ColorKey] ?? color);
