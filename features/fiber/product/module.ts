/*
 * Ties each card id of the fiber product page to a function that imports its component. Nothing is
 * registered until init runs, and no card's code is imported by that alone: the dynamic import
 * starts when a loader is called. Each loader then picks one named export from the loaded module.
 */
import {
  FIBER_PDP_HERO_CARD_ID_FS,
  FIBER_PDP_INCLUDED_SERVICES_CARD_FS_ID,
  FIBER_PDP_INTERNET_CARD_ID,
  FIBER_PDP_PLAN_SELECTION_CARD_FS_ID,
  FIBER_PDP_PLAN_SELECTION_CARD_ID,
  FIBER_PDP_PRICE_SUMMARY_CARD_ID,
  FIBER_PDP_REWARD_CARD_ID,
  FIBER_PDP_SERVICE_ADDRESS_CARD_ID,
  FIBER_PDP_SERVICE_INFO_CARD_ID,
  FIBER_PDP_SPECIAL_OFFERS_CARD_FS,
  FiberPdpCardsFS,
} from "@quarvel/features/fiber/names";
import { CheckoutSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

/**
 * Both plan selection cards live in one module, so their loaders share this import. The module is
 * evaluated once, however many of them ask for it.
 */
const planSelection = () => import("./plan/FiberPdpPlanSelectionCard");

/** The cards of the product page, in both generations. All load together; the first one's place holds the page open. */
const FiberProductModule = {
  init() {
    // The one registration with a placeholder of its own; the others leave the third argument out.
    register.skeletonCard(
      FIBER_PDP_SERVICE_ADDRESS_CARD_ID,
      () => import("./page/FiberPdpServiceAddressCard").then((file) => file.FiberPdpServiceAddressCard),
      CheckoutSkeleton,
    );
    register.skeletonCard(FIBER_PDP_PRICE_SUMMARY_CARD_ID, () =>
      import("./price/FiberPdpPriceSummaryCard").then((file) => file.FiberPdpPriceSummaryCard),
    );
    register.skeletonCard(FiberPdpCardsFS.FIBER_PDP_SFS_CARD_FS, () =>
      import("./services/FiberPdpServiceFactSheetCard").then((file) => file.FiberPdpServiceFactSheetCard),
    );

    register.skeletonCard(FIBER_PDP_INTERNET_CARD_ID, () =>
      import("./films/FiberPdpInternetCard").then((file) => file.FiberPdpInternetCard),
    );
    register.skeletonCard(FIBER_PDP_SERVICE_INFO_CARD_ID, () =>
      import("./films/FiberPdpServiceInfoCard").then((file) => file.FiberPdpServiceInfoCard),
    );
    // Same module as the Fs variant further down, but another export. A mix-up of the two would
    // put one generation's card on the other's page.
    register.skeletonCard(FIBER_PDP_PLAN_SELECTION_CARD_ID, () =>
      planSelection().then((file) => file.FiberPdpPlanSelectionCard),
    );
    register.skeletonCard(FIBER_PDP_REWARD_CARD_ID, () =>
      import("./offers/FiberPdpRewardsCard").then((file) => file.FiberPdpRewardsCard),
    );

    // From here on come the components of the newer pages, under ids of their own, so both
    // generations can stay registered side by side.
    register.skeletonCard(FIBER_PDP_HERO_CARD_ID_FS, () =>
      import("./films/FiberPdpHeroCardFs").then((file) => file.FiberPdpHeroCardFs),
    );
    register.skeletonCard(FIBER_PDP_PLAN_SELECTION_CARD_FS_ID, () =>
      planSelection().then((file) => file.FiberPdpPlanSelectionCardFs),
    );
    register.skeletonCard(FIBER_PDP_SPECIAL_OFFERS_CARD_FS, () =>
      import("./offers/FiberPdpSpecialOffersCardFs").then((file) => file.FiberPdpSpecialOffersCardFs),
    );
    register.skeletonCard(FIBER_PDP_INCLUDED_SERVICES_CARD_FS_ID, () =>
      import("./services/FiberPdpIncludedServicesCardFs").then((file) => file.FiberPdpIncludedServicesCardFs),
    );
  },
};

export default FiberProductModule;
