/**
 * Fixed texts for cards, held in const objects so that their literal types are kept.
 */
export const SlimCardTemplate = {
  NO_IMAGE_CTA: "NO_IMAGE_CTA",
  HOME_TEMPLATE: "HOME_TEMPLATE",
  SERVICE_TEMPLATE: "SERVICE_TEMPLATE",
  PAGE_TEMPLATE: "PAGE_TEMPLATE",
  ADD_SERVICE_TEMPLATE: "ADD_SERVICE_TEMPLATE",
} as const;

export const SkeletonCardType = { DEFAULT: "DEFAULT" } as const;

export const ErrorCardType = { DEFAULT: "DEFAULT" } as const;

/** How much its page depends on a card. */
export const CardPref = { REGULAR: "REGULAR", PRIORITY: "PRIORITY", MANDATORY: "MANDATORY" } as const;
export type CardPref = keyof typeof CardPref;

export const SlimCardStatus = {
  CANCELED: "N",
  SUSPENDED: "S",
  PENDING: "P",
  ACTIVE: "A",
  UNKNOWN: "Unknown",
} as const;
/**
 * A union of the values, such as "N" or "Unknown". CardPref can use its keys instead, because
 * there each key equals its value.
 */
export type SlimCardStatus = (typeof SlimCardStatus)[keyof typeof SlimCardStatus];
