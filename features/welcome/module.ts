/*
 * Registers the welcome tab and its three cards with the frame. init must run before the frame can
 * look these names up.
 */
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { TryQuarvelEnrolledCardSkeleton, TryQuarvelJoinCardSkeleton } from "./cards/placeholders";
import { ShopIcon } from "./cards/ShopIcon";
import { JOIN_TRYQUARVEL_CARD, SHOP_ENTRY_CARD, TRYQUARVEL_ENROLLED_CARD } from "./names";

export const HomeUnauthenticatedModule = {
  init() {
    register.tabStack("welcome", () => import("./screens/NewWelcomePageStackScreen"));
    // The skeleton is imported with this module but the card on demand, so the placeholder can be
    // drawn while the card's code loads.
    register.skeletonCard(
      TRYQUARVEL_ENROLLED_CARD,
      () => import("./cards/TryQuarvelEnrolledCard"),
      TryQuarvelEnrolledCardSkeleton,
    );
    register.skeletonCard(
      JOIN_TRYQUARVEL_CARD,
      () => import("./cards/JoinTryQuarvelCard"),
      TryQuarvelJoinCardSkeleton,
    );
    cardFactory.registerCardGenerator(SHOP_ENTRY_CARD, {
      generateCard: cardFactory.generateHomeSlimCard,
      generateSkeleton: SlimCardSkeleton,
    });
    // The shop card uses the shared slim generator, so its icon is registered apart, under the
    // same name.
    registerCardIcon(SHOP_ENTRY_CARD, ShopIcon);
  },
};
