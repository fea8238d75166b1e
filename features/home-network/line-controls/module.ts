/*
 * Registers three support cards and the refresh flow with the frame. Every component sits behind a
 * dynamic import, so its code is loaded on demand, and each card names a placeholder of its own.
 */
import { SupportCards } from "@quarvel/frame/pages/card-factory/names";
import {
  SkeletonDeviceShimmeringView,
  SlimCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { WirelessRefreshStackScreenName as Screens } from "./names";

const card = register.skeletonCard;

export const LineControlsModule = {
  init() {
    card(
      SupportCards.WLS_DETAIL_HEADER_CARD,
      () => import("./WLSDetailHeaderCard"),
      SkeletonDeviceShimmeringView,
    );
    card(SupportCards.WLS_CONTROL_CENTER_CARD, () => import("./WLSControlCenterCard"), SlimCardSkeleton);
    card(SupportCards.WLS_ASSOCIATED_PLAN_CARD, () => import("./WLSAssociatedPlanCard"), SlimCardSkeleton);
    // The names in holds must stay in step with the screens that WirelessRefreshStack declares.
    register.screen(Screens.WIRELESS_REFRESH_STACK_SCREEN, {
      at: "root",
      load: () => import("./refresh/WirelessRefreshStack"),
      holds: [Screens.START_WIRELESS_REFRESH, Screens.WIRELESS_REFRESH, Screens.WIRELESS_REFRESH_RESULT],
    });
  },
};
