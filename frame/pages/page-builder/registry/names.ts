/** Where a card whose layout comes from the server keeps its data: with itself or in the store. */
export const DataStorageLocation = { LOCAL: "LOCAL", GLOBAL: "GLOBAL" } as const;
export type DataStorageLocation = keyof typeof DataStorageLocation;

export const SectionLayoutType = {
  COLOR: "COLOR",
  SINGLE_CARD_WITH_NO_SPACING: "SINGLE_CARD_WITH_NO_SPACING",
  GRADIENT: "GRADIENT",
  IMAGE: "IMAGE",
  VIDEO: "VIDEO",
  DEFAULT: "DEFAULT",
} as const;
export type SectionLayoutType = keyof typeof SectionLayoutType;

export const ActionOptionType = {
  WAIT_TIME: "waitTime",
  CLEAR_CACHE: "clearCache",
  DEBOUNCE: "debounce",
  THROTTLE: "throttle",
  DELAY: "delay",
} as const;

/** What every card can do when an event reaches it; features may add more. */
export const CardActionType = {
  REFRESH_CARD: "refreshCard",
  SET_ACCOUNT_IN_FOCUS: "setAccountInFocus",
} as const;
