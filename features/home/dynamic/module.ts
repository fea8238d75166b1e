/*
 * Registers the dynamic home's stack and cards by name, with loaders in place of components, so
 * their code is imported when first needed. init has to run before a page looks these names up.
 */
import { DynamicHomeCards } from "@quarvel/core/enums";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

const { LOCAL_WELCOME_CARD, WELCOME_CARD, TOOLTIP_INTRO_FOR_YOU_CARD } = DynamicHomeCards;

/** Updates and offers, each list under its own name. */
const FOR_YOU_LISTS = [
  DynamicHomeCards.NOTIFICATION_HIGH_PRIORITY_CARDS,
  DynamicHomeCards.NOTIFICATION_CARDS,
  DynamicHomeCards.NOTIFICATION_LOW_PRIORITY_CARDS,
];

export const DynamicHomeModule = {
  init() {
    // One loader serves two entries: the default export reads messages from the page, while the
    // page builder gets the named WelcomeCard.
    const welcome = () => import("./welcome/DynamicHomeLocalWelcomeCard");
    register.tabStack("homeDynamic", () => import("./DynamicHomeStackScreen"));
    register.skeletonCard(LOCAL_WELCOME_CARD, welcome, SlimCardSkeleton);
    register.pageBuilderCard(WELCOME_CARD, () => welcome().then((file) => file.WelcomeCard));
    for (const name of FOR_YOU_LISTS)
      register.skeletonCard(name, () => import("./for-you/ForYouGenericCard"));
    register.skeletonCard(TOOLTIP_INTRO_FOR_YOU_CARD, () => import("./for-you/ForYouIntroCard"));
  },
};
