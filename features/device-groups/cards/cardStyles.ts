import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";

/** What the cards of groups and of devices have in common. */
export const useCardStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...BoxShadow.shadowSm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._2Xs },
  title: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  divider: { height: BorderWidth.md, backgroundColor: colors.uiContainersStroke },
  pressed: { opacity: Opacity._80 },
}));
