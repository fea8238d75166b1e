/**
 * Sizes and spacings of the coach mark. The left margins of 52 count from the bubble's edge, so
 * its styles take off the padding: 52 - 16 = 36.
 */
export const CoachMarkConstants = {
  IconSizes: { ForwardArrow: 24, CloseSmall: 28, CloseLarge: 34 },
  Spacing: {
    HorizontalPadding: 16,
    VerticalPadding: 12,
    MarginTopNegative: { Small: -20, Medium: -25 },
  },
  Description: {
    Wrapper: { MarginLeftSmall: 52, MinHeight: 42 },
    LineHeight: 40,
    FontSize: { Small: 14, Large: 26 },
  },
  HeaderSpacing: { ExtraSmall: 4, Medium: 20, Large: 40 },
  CountIndicator: { WrapperSpacing: { MarginLeftLarge: 52 }, Sizes: { Small: 12, Medium: 18 } },
  CloseButton: { Sizes: { MarginSmall: 8, WidthLarge: 24, HeightLarge: 24 } },
} as const;
