import { registerTabStack } from "@quarvel/frame/navigation/tab-stacks";
import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { BillSummaryPlaceholder } from "./cards/BillSummaryPlaceholder";
import { slimCardIcons } from "./cards/slimCardIcons";
import { UsagePlaceholder } from "./cards/UsagePlaceholder";

export default {
  init() {
    registerTabStack("home", () =>
      import("./screens/ZidaruduHomeStackScreen").then((file) => file.ZidaruduHomeStackScreen),
    );
    registerTabStack("homeClassic", () =>
      import("./screens/HomeTabStackScreen").then((file) => file.HomeTabStackScreen),
    );
    cardFactory.registerCardGenerator("BILL_SUMMARY_CARD", {
      generateCard: lazyCard(() => import("./cards/BillSummaryCard")),
      generateSkeleton: BillSummaryPlaceholder,
    });
    cardFactory.registerCardGenerator("USAGE_SUMMARY_CARD", {
      generateCard: lazyCard(() => import("./cards/UsageSummaryCard")),
      generateSkeleton: UsagePlaceholder,
    });
    for (const [cardName, icon] of Object.entries(slimCardIcons)) {
      registerCardIcon(cardName, icon);
      cardFactory.addCardTemplateToSkeletonTemplate(cardName, SlimCardSkeleton);
    }
  },
};
