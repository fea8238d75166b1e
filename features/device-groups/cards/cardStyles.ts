import { cardSurface } from "@quarvel/ui/design-system/card";
import { BorderWidth, getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";

/** What the cards of groups and of devices have in common. */
export const useCardStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...cardSurface(colors),
    padding: Space.md,
  },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._2Xs },
  title: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  divider: { height: BorderWidth.md, backgroundColor: colors.uiContainersStroke },
  pressed: { opacity: Opacity._80 },
}));
