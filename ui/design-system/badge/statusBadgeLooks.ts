/*
 * Maps the name of each status look to a background and a text colour from the current palette.
 * The hook hands the table to the badge, and the type of valid names is derived from the table's
 * keys, so a new entry extends both at once.
 */
import { type Palette, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";

/**
 * A function of the palette, because the colours differ between themes.
 */
const statusBadgeLooks = (colors: Palette) => ({
  badgePrimaryNeutral: { background: colors.surfaceInverseNeutral, text: colors.textInverseBody },
  badgePrimarySuccess: { background: colors.surfaceSuccess, text: colors.textInverseBody },
  badgePrimaryUrgent: { background: colors.surfaceUrgent, text: colors.textInverseBody },
  badgePrimaryActive: { background: colors.surfaceActive, text: colors.textInverseBody },
  badgePrimaryWarning: { background: colors.surfaceWarning, text: colors.textInverseBody },
  badgeSecondaryNeutral: { background: colors.uiBadgesSecondaryBgNeutral, text: colors.textHeading },
  badgeSecondarySuccess: { background: colors.uiBadgesSecondaryBgSuccess, text: colors.textSuccess },
  badgeSecondaryUrgent: { background: colors.uiBadgesSecondaryBgUrgent, text: colors.textUrgent },
  badgeSecondaryActive: { background: colors.uiBadgesSecondaryBgActive, text: colors.textActive },
});

export type StatusBadgeType = keyof ReturnType<typeof statusBadgeLooks>;

export function useStatusBadgeVariants() {
  const colors = useColors();
  // Rebuilt only when the palette object changes, so between renders the table keeps its identity.
  return useMemo(() => statusBadgeLooks(colors), [colors]);
}
