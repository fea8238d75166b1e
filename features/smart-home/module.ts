import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { SMART_HOME_URL, TESSALY_STACK, TESSALY_WIDGET, TessalyStackScreenName } from "./names";

export const TessalyModule = {
  init() {
    register.skeletonCard(TESSALY_WIDGET, () => import("./TessalyWidget"), SlimCardSkeleton);
    register.screen(TESSALY_STACK, {
      at: "root",
      load: () => import("./TessalySetupContainer"),
      holds: Object.values(TessalyStackScreenName),
    });
    register.screenLink(SMART_HOME_URL, TESSALY_STACK);
  },
};
