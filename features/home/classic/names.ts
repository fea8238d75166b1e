import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

export const HOME_SKELETON_ID = "home-skeleton";

/** The template by which a card of any name is drawn as the welcome centre. */
export const WELCOME_CARD_REGISTRATION_KEY = "WelcomeCenter";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** The page itself says when its welcome card lies under the header. */
    MainFeed: { originatingLink?: LinkDescriptor; isWelcomeCardViewable?: boolean } | undefined;
  }
}
