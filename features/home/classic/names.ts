export const HOME_SKELETON_ID = "home-skeleton";

/** The template by which a card of any name is drawn as the welcome centre. */
export const WELCOME_CARD_REGISTRATION_KEY = "WelcomeCenter";
