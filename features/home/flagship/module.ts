import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { WALKTHROUGH_NATIVE_URI, ZidaruduHomeCardIds } from "./names";

const { ALERTS, IMAGE_WITH_CONTENT, JUST_FOR_YOU } = ZidaruduHomeCardIds;

export const ZidaruduHomeModule = {
  init() {
    register.tabStack("home", () => import("./ZidaruduHomeStackScreen"));
    register.pageBuilderCard(JUST_FOR_YOU, () => import("./offers/JustForYouCarouselCard"));
    register.pageBuilderCard(IMAGE_WITH_CONTENT, () => import("./ImageWithContentCard"));
    register.pageBuilderCard(ALERTS, () => import("./alerts/AlertsCard"), SlimCardSkeleton);
    register.nativeUrl(`native://${WALKTHROUGH_NATIVE_URI}`, () =>
      import("./walkthrough").then((file) => file.openWalkthrough),
    );
  },
};
