/** The names under which the three faces of the brand typeface are registered. */
export const FontFamily = {
  sansBold: "QUARVELTovaneSans-Bold",
  sansMedium: "QUARVELTovaneSans-Medium",
  sansRegular: "QUARVELTovaneSans-Regular",
} as const;

export const FontWeight = { regular: "400", medium: "500", bold: "bold" } as const;

export const FontSize = { _2Xs: 12, sm: 14, base: 16, lg: 18, _2Xl: 24 } as const;

/** Line height as a multiple of the font size. */
export const LineHeight = { body: 1.5, heading: 1.2 } as const;

export const LetterSpacing = { body: 0, heading: 0 } as const;

/** No text follows the system's font scale further than this. */
export const MAX_FONT_SIZE_MULTIPLIER = 2;

/** Points beyond which the biggest headings and numbers stop growing. */
export const MAX_SCALED_FONT_SIZE = 64;
