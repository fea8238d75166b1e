import { cardSurface } from "@quarvel/ui/design-system/card";
import { BorderWidth, getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";

/** The cards and rows of which all profile screens are made. */
export const useProfileStyles = getStylesWithColorsHook((colors) => ({
  page: { padding: Space.lg, gap: Space.lg },
  sheet: { paddingHorizontal: Space.lg },
  section: { gap: Space.xs },
  card: {
    ...cardSurface(colors),
    paddingHorizontal: Space.md,
  },
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
  },
  underAnother: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  words: { flex: 1, gap: Space._3Xs, alignItems: "flex-start" },
  subtle: { color: colors.textBodySubtle },
  link: { color: colors.textLink },
  urgent: { color: colors.textUrgent },
  dimmed: { opacity: Opacity._60 },
}));
