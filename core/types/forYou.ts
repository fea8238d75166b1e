export const FOR_YOU_CARD_NO_IMAGE = "FOR_YOU_CARD_NO_IMAGE";

/** Numbered: it also tells the name of a number. */
export enum ForYouOnClickToastActions {
  NAVIGATE_NOTIFICATION_SETTINGS = 0,
}
