/*
 * Makes the benefits page known to the app's frame: its screen, the native link and native flow
 * that lead to it, and the four cards that can stand on it. Screen, opener and cards are handed
 * over as functions that import on demand, so registering them does not load their code. `init`
 * has to run before anything asks for these names.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { NATIVE_FLOW_ID } from "@quarvel/frame/navigation/native-flow";
import { register } from "@quarvel/frame/register";
import { KindrelBenefitsCardNames as Cards, KindrelBenefitsPages } from "./names";
import { title } from "./titles";

const { KINDREL_BENEFITS_PAGE } = KindrelBenefitsPages;

/**
 * This is a function so that the flag is read when a header is built, and not when the module
 * loads.
 */
const kindrelBenefitsHeaderOptionsBuilder = (): HeaderOptions => ({
  title: title("headerTitles.ZidaruduKindrelBenefitsPage"),
  headerShown: true,
  // The ribbon brings its own ground; the older header's dark title would be lost on the picture.
  headerTransparent: featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER"),
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});

export const KindrelBenefitsPageModule = {
  init() {
    register.screen(KINDREL_BENEFITS_PAGE, {
      at: "root",
      load: () => import("./KindrelBenefitsPage"),
      header: kindrelBenefitsHeaderOptionsBuilder,
    });
    // The link and the flow share this. Its promise gives back the function `openBenefitsPage`
    // without calling it.
    const opener = () => import("./openBenefitsPage").then((file) => file.openBenefitsPage);
    register.nativeUrl(`native://${KINDREL_BENEFITS_PAGE}`, opener);
    register.nativeFlow(NATIVE_FLOW_ID.kindrelBenefits, opener);

    register.pageBuilderCard(
      Cards.TOP_SECTION_IMAGE_CARD,
      () => import("./cards/KindrelBenefitsTopImageCard"),
    );
    register.pageBuilderCard(Cards.TITLE_CARD, () => import("./cards/KindrelBenefitsTitleCard"));
    register.pageBuilderCard(
      Cards.MEMBERSHIP_PERKS_CARD,
      () => import("./cards/KindrelBenefitsMembershipPerksCard"),
    );
    register.pageBuilderCard(
      Cards.BENEFITS_APPLIED_TO_CARD,
      () => import("./cards/KindrelBenefitsAppliedToCard"),
    );
  },
};
