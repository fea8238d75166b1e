/**
 * Holds the fixed scales and named constants that styles draw on, from distances and type to
 * timing, stacking and shadows. Nothing is computed here: other modules read the values directly,
 * as the text styles do with the font scales. The const assertions give the compiler literal,
 * read-only types but do not freeze the objects at run time. A step name ranks values within its
 * own scale only, so M is 16 for spacing but 12 for a corner radius.
 */
export const Spacing = {
  "3XS": 2,
  "2XS": 4,
  XS: 8,
  S: 12,
  M: 16,
  L: 24,
  XL: 32,
  "2XL": 40,
  "3XL": 48,
  "4XL": 56,
  "5XL": 64,
  "6XL": 80,
  "7XL": 96,
} as const;

export const BorderRadius = {
  S: 8,
  M: 12,
  L: 16,
  XL: 24,
  "2XL": 32,
  "3XL": 40,
  "4XL": 56,
  "5XL": 100,
} as const;

export const FontSize = {
  XXS: 12,
  XS: 13,
  S: 14,
  M: 16,
  L: 18,
  XL: 20,
  "2XL": 24,
  "3XL": 28,
  "4XL": 32,
  "8XL": 64,
} as const;

/**
 * Steps here need not pair with the same step of FontSize: the XL headings set size 20 on the L
 * line height of 28.
 */
export const LineHeight = {
  XXS: 16,
  XS: 18,
  S: 20,
  M: 24,
  L: 28,
  XL: 36,
  "2XL": 40,
  "3XL": 44,
  "4XL": 52,
} as const;

/**
 * The values rise towards 0, so a smaller step means tighter text. Headings move down this scale
 * as their size goes up, from -0.2 at size 18 to -0.6 at size 32.
 */
export const LetterSpacing = {
  XXS: -0.6,
  XS: -0.5,
  S: -0.4,
  M: -0.3,
  L: -0.2,
  XL: -0.1,
  "2XL": 0,
} as const;

export const FontWeight = {
  REGULAR: "400",
  MEDIUM: "500",
  BOLD: "bold",
} as const;

export const FontsFamily = {
  SANS_REGULAR: "QUARVELTovaneSans-Regular",
  SANS_MEDIUM: "QUARVELTovaneSans-Medium",
  SANS_BOLD: "QUARVELTovaneSans-Bold",
} as const;

export const TovaneFonts = {
  SANS_REGULAR: "QUARVELTovaneSans-Regular",
  SANS_MEDIUM: "QUARVELTovaneSans-Medium",
  SANS_BOLD: "QUARVELTovaneSans-Bold",
  SANS_THIN: "QUARVELTovaneSans-Regular",
  SANS_LIGHT_ITALIC: "QUARVELTovaneSans-Regular",
} as const;

export const Durations = {
  XS: 100,
  S: 200,
  M: 300,
  L: 400,
  XL: 500,
  "3XL": 800,
  "4XL": 1000,
} as const;

export const Delays = {
  XS: 100,
  S: 150,
  M: 200,
  L: 250,
} as const;

export const Opacity = {
  HIDE: 0,
  XS: 0.2,
  S: 0.4,
  M: 0.6,
  L: 0.8,
  XL: 0.9,
  SHOW: 1,
} as const;

/**
 * The second value has to stay above the first, or content meant to cover a modal would be drawn
 * beneath it.
 */
export const ZIndex = {
  MODAL_VISIBLE: 1000,
  CONTENT_ON_TOP_OF_MODAL: 1100,
} as const;

/** Style fragments to merge into a style or to read field by field. */
export const shadow = {
  sm: {
    shadowOffset: {
      width: 0,
      height: 2,
    },
    shadowOpacity: 0.16,
    shadowRadius: 2,
    elevation: 2,
  },
  md: {
    shadowOffset: {
      width: 0,
      height: 8,
    },
    shadowOpacity: 0.12,
    shadowRadius: 6,
    elevation: 6,
  },
  lg: {
    shadowOffset: {
      width: 0,
      height: 16,
    },
    shadowOpacity: 0.078,
    shadowRadius: 12,
    elevation: 12,
  },
  omni: {
    shadowOffset: {
      width: 0,
      height: 0,
    },
    shadowOpacity: 0.18,
    shadowRadius: 9,
    elevation: 8,
  },
} as const;

export const DeviceSize = {
  small: 0,
} as const;

export const ButtonType = {
  BIG_BLUE: "BIG_BLUE",
  BLUE_FRAME: "BLUE_FRAME",
  CLEAR: "CLEAR",
  TEXT: "TEXT",
  DISABLED: "DISABLED",
} as const;

/**
 * Shares its name with the object above, which works because types and values have separate
 * namespaces. As a type it is the union of the object's strings, so a new entry widens it
 * automatically.
 */
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

export const AnimationSlides = {
  slideInUp: "slideInUp",
  slideOutDown: "slideOutDown",
  slideInLeft: "slideInLeft",
} as const;

export const ActionType = {
  SWIPE: "Swipe",
} as const;

/** No text follows the system's font scale further than this. */
export const MAX_FONT_SIZE_MULTIPLIER = 2;
