/*
 * Registers the cards of the add-ons pages and of the details pages, each under its name with a
 * function that loads its code. Nothing is registered until `init` runs, and no card's code is
 * imported here before its loader is called. Some cards also get a placeholder as a third
 * argument.
 */
import { BroadbandAddonDetailsPageSkeletonLoader } from "@quarvel/features/broadband/placeholder";
import {
  FiberAddonsSkeletonCards as Card,
  FiberExtenderDetailsSkeletonCards,
  FiberLumaroProDetailsSkeletonCards,
  FiberVexlonDetailsSkeletonCards,
} from "@quarvel/features/fiber/names";
import { FiberCardSkeletonLoader } from "@quarvel/features/fiber/placeholder";
import { register } from "@quarvel/frame/register";

/**
 * Kept as functions, since a bare `import()` would start loading with this module. Cards that
 * share a file cause no second load, because the module system keeps what it has imported.
 */
const openingCards = () => import("./openingCards");
const extras = () => import("./FiberAddonsCardWrapper");
/**
 * Two of the three details cards are the broadband ones, used here unchanged; the third has its
 * own file in this feature.
 */
const details = () => import("@quarvel/features/broadband/details");

/** The cards of the add-ons pages, whose first one's place holds the page open, and those of the extras' details. */
const FiberAddOnsModule = {
  init() {
    // The loader has to resolve to the component itself, so `then` picks the named export out of
    // the module.
    register.skeletonCard(
      Card.FIBER_ADDONS_TITLE_CARD,
      () => openingCards().then((file) => file.FiberAddonsTitleCard),
      FiberCardSkeletonLoader,
    );
    // From here to the cost summary no placeholder is passed; only the title card above has one.
    register.skeletonCard(Card.FIBER_ADDONS_SERVICE_ADDRESS_CARD, () =>
      openingCards().then((file) => file.FiberAddonsServiceAddressCard),
    );
    register.skeletonCard(Card.FIBER_ADDONS_LUMARO_PRO_CARD, () =>
      extras().then((file) => file.FiberAddonsLumaroProCardWrapper),
    );
    register.skeletonCard(Card.FIBER_ADDONS_EXTENDERS_CARD, () =>
      extras().then((file) => file.FiberAddonsExtendersCardWrapper),
    );
    register.skeletonCard(Card.FIBER_ADDONS_HOME_TECH_PROTECTION_CARD, () =>
      extras().then((file) => file.FiberAddonsHomeTechProtectionCardWrapper),
    );
    register.skeletonCard(Card.FIBER_ADDONS_VEXLON_CARD, () =>
      extras().then((file) => file.FiberAddonsVexlonCardWrapper),
    );
    register.skeletonCard(Card.FIBER_ADDONS_INSTALLATION_CARD, () =>
      extras().then((file) => file.FiberAddonsInstallationCardWrapper),
    );
    // Imported on its own, so the summary doesn't have to wait for the file with the extras.
    register.skeletonCard(Card.FIBER_ADDONS_COST_SUMMARY_CARD, () =>
      import("./cost/FiberAddonsCostSummaryCard").then((file) => file.FiberAddonsCostSummaryCard),
    );

    // The name registered here belongs to another set than the ones above, that of the details
    // page. All three details cards get the same placeholder.
    register.skeletonCard(
      FiberLumaroProDetailsSkeletonCards.FIBER_LUMARO_PRO_DETAILS_CARD,
      () => import("./details/FiberLumaroProDetailsCard").then((file) => file.FiberLumaroProDetailsCard),
      BroadbandAddonDetailsPageSkeletonLoader,
    );
    register.skeletonCard(
      FiberVexlonDetailsSkeletonCards.FIBER_VEXLON_DETAILS_CARD,
      () => details().then((room) => room.BroadbandVexlonDetailsCard),
      BroadbandAddonDetailsPageSkeletonLoader,
    );
    register.skeletonCard(
      FiberExtenderDetailsSkeletonCards.FIBER_EXTENDER_DETAILS_CARD,
      () => details().then((room) => room.BroadbandExtendersDetailsCard),
      BroadbandAddonDetailsPageSkeletonLoader,
    );
  },
};

export default FiberAddOnsModule;
