import { DynamicHomeCards } from "@quarvel/core/enums";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { FOR_YOU_GENERIC_TEMPLATE } from "./names";

const { LOCAL_WELCOME_CARD, WELCOME_CARD, TOOLTIP_INTRO_FOR_YOU_CARD } = DynamicHomeCards;

export const DynamicHomeModule = {
  init() {
    const welcome = () => import("./welcome/DynamicHomeLocalWelcomeCard");
    register.tabStack("homeDynamic", () => import("./DynamicHomeStackScreen"));
    register.skeletonCard(LOCAL_WELCOME_CARD, welcome, SlimCardSkeleton);
    register.pageBuilderCard(WELCOME_CARD, () => welcome().then((file) => file.WelcomeCard));
    register.skeletonCard(FOR_YOU_GENERIC_TEMPLATE, () => import("./for-you/ForYouGenericCard"));
    register.skeletonCard(TOOLTIP_INTRO_FOR_YOU_CARD, () => import("./for-you/ForYouIntroCard"));
  },
};
