/** Lengths in layout points; callers calculate with them. */
export const Space = {
  none: 0,
  _3Xs: 2,
  _2Xs: 4,
  xs: 8,
  sm: 12,
  md: 16,
  lg: 24,
  xl: 32,
  _2Xl: 40,
  _3Xl: 48,
  _4Xl: 56,
  _5Xl: 64,
  _6Xl: 80,
  _7Xl: 96,
} as const;

/**
 * `full` is a radius far beyond half the height of a usual control, which rounds its ends
 * completely.
 */
export const BorderRadius = {
  none: 0,
  _4: 4,
  _8: 8,
  _12: 12,
  _16: 16,
  _24: 24,
  _32: 32,
  full: 999,
} as const;

/**
 * `sm` is half a point: one physical pixel on a display with two pixels to the point.
 */
export const BorderWidth = {
  none: 0,
  sm: 0.5,
  md: 1,
  lg: 1.5,
  xl: 2,
  borderWidthUIFormsNeutral: 1,
  borderWidthUIFormsActive: 1,
  borderWidthUIFormsError: 1,
  borderWidthUIContainersNeutral: 1,
  borderWidthUIContainersActive: 1,
  borderWidthUIButtonsNeutral: 1,
  borderWidthUIButtonsActive: 1,
} as const;

export const IconSize = {
  _SM: 16,
  _MD: 24,
  _LG: 32,
  _XL: 40,
  _2XL: 48,
  _3XL: 56,
  _4XL: 64,
  _5XL: 72,
} as const;

/**
 * Factors from 0 to 1, so `_40` is 0.4, not 40.
 */
export const Opacity = { none: 0, _40: 0.4, _60: 0.6, _80: 0.8, full: 1 } as const;
