import { registerTabStack } from "@quarvel/frame/navigation/tab-stacks";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { lazy } from "react";
import { BillSummaryPlaceholder, SlimCardPlaceholder } from "./cards/placeholders";
import { slimCardIcons } from "./cards/slimCardIcons";

export default {
  init() {
    registerTabStack(
      "home",
      lazy(() => import("./screens/ZidaruduHomeStackScreen")),
    );
    registerTabStack(
      "homeClassic",
      lazy(() => import("./screens/HomeTabStackScreen")),
    );
    cardFactory.registerCardGenerator("BILL_SUMMARY_CARD", {
      generateCard: lazy(() => import("./cards/BillSummaryCard")),
      generateSkeleton: BillSummaryPlaceholder,
    });
    for (const [cardName, icon] of Object.entries(slimCardIcons)) {
      registerCardIcon(cardName, icon);
      cardFactory.addCardTemplateToSkeletonTemplate(cardName, SlimCardPlaceholder);
    }
  },
};
