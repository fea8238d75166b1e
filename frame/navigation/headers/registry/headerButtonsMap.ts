/** The buttons that features place in the header's right side. */
export const HeaderButtonsMap = {
  CART: "cart",
  KINDREL: "kindrel",
  SEARCH: "search",
  SETTINGS: "settings",
  CHAT: "chat",
  MESSAGE_CENTER: "messageCenter",
  PROFILE: "profile",
  SAVE: "save",
} as const;
export type HeaderButtonsMap = (typeof HeaderButtonsMap)[keyof typeof HeaderButtonsMap];
