/*
 * Registers the home area with the app when init runs: its tab stacks, skeleton cards and slim
 * cards. Screens and cards are given as import functions, so their code loads on demand, while the
 * placeholders are imported at once and can stand in meanwhile.
 */
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { BillSummaryPlaceholder } from "./cards/BillSummaryPlaceholder";
import { slimCardIcons } from "./cards/slimCardIcons";
import { UsagePlaceholder } from "./cards/UsagePlaceholder";

export default {
  init() {
    register.tabStack("home", () => import("./screens/ZidaruduHomeStackScreen"));
    register.tabStack("homeClassic", () => import("./screens/HomeTabStackScreen"));
    register.skeletonCard(
      "BILL_SUMMARY_CARD",
      () => import("./cards/BillSummaryCard"),
      BillSummaryPlaceholder,
    );
    register.skeletonCard("USAGE_SUMMARY_CARD", () => import("./cards/UsageSummaryCard"), UsagePlaceholder);
    // One entry in slimCardIcons gives a card both its icon and the shared slim placeholder.
    for (const [cardName, icon] of Object.entries(slimCardIcons)) {
      registerCardIcon(cardName, icon);
      cardFactory.addCardTemplateToSkeletonTemplate(cardName, SlimCardSkeleton);
    }
  },
};
