import { REACTIVATE_CARD } from "@quarvel/features/services/names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    register.tabStack("services", () => import("./ServicesTabStackScreen"));
    register.skeletonCard(REACTIVATE_CARD, () => import("./ReactivateCard"), SlimCardSkeleton);
  },
};
