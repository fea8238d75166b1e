import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";

/** What the cards of the shop's pages have in common. */
export const useCardStyles = getStylesWithColorsHook((colors) => ({
  inset: { marginTop: Space.sm, marginHorizontal: Space.lg },
  surface: {
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  tint: { backgroundColor: colors.uiRibbonBackgroundBlue },
  pressed: { opacity: Opacity._80 },
  heading: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  centred: { textAlign: "center" },
}));
