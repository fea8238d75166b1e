import { BorderRadius, BorderWidth, BoxShadow, type ColorKey } from "@quarvel/ui/design-system/tokens";

/** The look of a card, for what cannot be a `CardContainer`. */
export const cardSurface = (colors: Record<ColorKey, string>) => ({
  ...BoxShadow.shadowSm,
  borderRadius: BorderRadius._16,
  borderWidth: BorderWidth.md,
  borderColor: colors.uiContainersStroke,
  backgroundColor: colors.uiContainersNested,
});
