import { featureFlagsManager } from "@quarvel/core/flags";
import { SLIM_ORDER_CARD } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    // In any case: the flags may lead back to the older home while the app runs.
    register.skeletonCard(SLIM_ORDER_CARD, () => import("./SectionOrderCard"));
    if (featureFlagsManager.getFeatureFlag("SVC_NEW_ORDER_CARD_V2_ZIDARUDU")) {
      register.pageBuilderCard(SLIM_ORDER_CARD, () => import("./OrdersSlimCardV2"));
    }
  },
};
