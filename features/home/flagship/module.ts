/*
 * Registers the home tab, its page builder cards and the walkthrough's address with the frame. The
 * components are given as functions around import(), so their code isn't loaded by init itself but
 * when the frame calls for it.
 */
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { WALKTHROUGH_NATIVE_URI, ZidaruduHomeCardIds } from "./names";

const { ALERTS, IMAGE_WITH_CONTENT, JUST_FOR_YOU } = ZidaruduHomeCardIds;

const FIRST_CARDS = [ALERTS, "HOME_BILL_AND_PAYMENT_SUMMARY_CARD", "HOME_USAGE_WIDGET"];

export const ZidaruduHomeModule = {
  init() {
    register.tabStack("home", () => import("./ZidaruduHomeStackScreen"), FIRST_CARDS);
    register.pageBuilderCard(JUST_FOR_YOU, () => import("./offers/JustForYouCarouselCard"));
    register.pageBuilderCard(IMAGE_WITH_CONTENT, () => import("./ImageWithContentCard"));
    register.pageBuilderCard(ALERTS, () => import("./alerts/AlertsCard"), SlimCardSkeleton);
    // Resolves to openWalkthrough itself and doesn't call it; that is left to the frame.
    register.nativeUrl(`native://${WALKTHROUGH_NATIVE_URI}`, () =>
      import("./walkthrough").then((file) => file.openWalkthrough),
    );
  },
};
