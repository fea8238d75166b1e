import { featureFlagsManager } from "@quarvel/core/flags";
import { SLIM_ORDER_CARD } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    if (featureFlagsManager.getFeatureFlag("SVC_NEW_ORDER_CARD_V2_ZIDARUDU")) {
      register.pageBuilderCard(SLIM_ORDER_CARD, () => import("./OrdersSlimCardV2"));
    } else {
      register.skeletonCard(SLIM_ORDER_CARD, () => import("./SectionOrderCard"));
    }
  },
};
