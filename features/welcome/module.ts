import { registerTexts } from "@quarvel/core/i18n";
import { registerTabStack } from "@quarvel/frame/navigation/tab-stacks";
import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { JoinTrialPlaceholder } from "./cards/JoinTrialPlaceholder";
import { ShopIcon } from "./cards/ShopIcon";
import { en } from "./texts.en";
import { es } from "./texts.es";

const SHOP_ENTRY_CARD = "SHOP_ENTRY_CARD";

export default {
  init() {
    registerTexts({ en, es });
    registerTabStack("welcome", () =>
      import("./screens/NewWelcomePageStackScreen").then((file) => file.NewWelcomePageStackScreen),
    );
    cardFactory.registerCardGenerator("JOIN_TRYQUARVEL_CARD", {
      generateCard: lazyCard(() => import("./cards/JoinTrialCard")),
      generateSkeleton: JoinTrialPlaceholder,
    });
    cardFactory.registerCardGenerator(SHOP_ENTRY_CARD, {
      generateCard: cardFactory.generateHomeSlimCard,
      generateSkeleton: SlimCardSkeleton,
    });
    registerCardIcon(SHOP_ENTRY_CARD, ShopIcon);
  },
};
