import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { JoinTrialPlaceholder } from "./cards/JoinTrialPlaceholder";
import { ShopIcon } from "./cards/ShopIcon";

const SHOP_ENTRY_CARD = "SHOP_ENTRY_CARD";

export default {
  init() {
    register.tabStack("welcome", () => import("./screens/NewWelcomePageStackScreen"));
    register.skeletonCard(
      "JOIN_TRYQUARVEL_CARD",
      () => import("./cards/JoinTrialCard"),
      JoinTrialPlaceholder,
    );
    cardFactory.registerCardGenerator(SHOP_ENTRY_CARD, {
      generateCard: cardFactory.generateHomeSlimCard,
      generateSkeleton: SlimCardSkeleton,
    });
    registerCardIcon(SHOP_ENTRY_CARD, ShopIcon);
  },
};
