/*
 * Registers the services tab and the reactivate card when init is called. The arrows put off
 * loading either module until the import is asked for, and the card's placeholder is given
 * alongside.
 */
import { REACTIVATE_CARD, WIRELESS_LINE_CARD } from "@quarvel/features/services/names";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import {
  DefaultServicesCardSkeleton,
  SlimCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    register.tabStack("services", () => import("./ServicesTabStackScreen"));
    register.skeletonCard(REACTIVATE_CARD, () => import("./ReactivateCard"), SlimCardSkeleton);
    // The page draws its lines itself.
    cardFactory.addCardTemplateToSkeletonTemplate(WIRELESS_LINE_CARD, DefaultServicesCardSkeleton);
  },
};
