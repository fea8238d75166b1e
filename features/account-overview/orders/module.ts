import { SLIM_ORDER_CARD } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { register } from "@quarvel/frame/register";

export default {
  /** In both engines, as the flags may lead back to the older home while the app runs. */
  init() {
    register.pageBuilderCard(SLIM_ORDER_CARD, () => import("./OrdersSlimCardV2"));
    register.skeletonCard(SLIM_ORDER_CARD, () => import("./SectionOrderCard"));
  },
};
