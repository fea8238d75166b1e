/*
 * Registers the plan screens, the link that leads to them and the cards that fill them. init
 * registers the screens of both generations, then stores a feature flag in planStep.isNewer, which
 * picks the page that the link opens and the one set of cards that gets registered. Pages and
 * cards come through dynamic imports, so their code is not loaded until a loader is called.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { NativeUrl } from "@quarvel/core/types";
import { type PlanStepParams, PlansNativeCards, planStep } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { register } from "@quarvel/frame/register";
import { classicPlanHeader, wirelessPlanPageFSOptionsBuilder } from "./headers";
import { WirelessPlansFSCards } from "./names";
import { PlanCardPlaceholder } from "./PlanCardPlaceholder";

/**
 * Each loader resolves to the component itself, not to its module. The import paths have to stay
 * literal strings, since the bundler resolves them at build time.
 */
const classicCard = {
  device: () => import("./classic/WirelessPlanDeviceCard").then((file) => file.WirelessPlanDeviceCard),
  price: () => import("./classic/WirelessPlanPriceCard").then((file) => file.WirelessPlanPriceCard),
  offers: () => import("./classic/WirelessPlanOffersCard").then((file) => file.WirelessPlanOffersCard),
  factSheet: () =>
    import("./classic/WirelessPlanFactSheetCard").then((file) => file.WirelessPlanFactSheetCard),
  strivo: () => import("./classic/StrivoUpgradeCard").then((file) => file.StrivoUpgradeCard),
};

/**
 * Differs from the classic set in its members: header and help come in, device falls out. These
 * keys matter only to registerCards; the name given at registration is what a card is known by
 * outside.
 */
const newerCard = {
  header: () =>
    import("./full-screen/WirelessPlanFSHeaderCard").then((file) => file.WirelessPlanFSHeaderCard),
  offers: () =>
    import("./full-screen/WirelessPlanFSOffersCard").then((file) => file.WirelessPlanFSOffersCard),
  help: () => import("./full-screen/WirelessPlanFSHelpCard").then((file) => file.WirelessPlanFSHelpCard),
  factSheet: () =>
    import("./full-screen/WirelessPlanFSFactSheetCard").then((file) => file.WirelessPlanFSFactSheetCard),
  strivo: () =>
    import("./full-screen/WirelessPlanFSStrivoCard").then((file) => file.WirelessPlanFSStrivoCard),
  price: () => import("./full-screen/WirelessPlanFSPriceCard").then((file) => file.WirelessPlanFSPriceCard),
};

/**
 * Each page has one loader, which init shares between the two screen names of that page.
 */
const loadClassicPage = () =>
  import("./classic/WirelessPlanConfiguration").then((file) => file.WirelessPlanConfiguration);
const loadNewerPage = () =>
  import("./full-screen/WirelessPlanPageFS").then((file) => file.WirelessPlanPageFS);

/**
 * Gives undefined when a screen has no params. All four plan screens are registered with this same
 * function.
 */
const belongsTo = (params?: PlanStepParams) => params?.losgID;

/** Price, Strivo and fact sheet have one name in both generations: only one of them may hold it. */
function registerCards() {
  // init must have set planStep.isNewer by now; called earlier, this would branch on whatever
  // value it held before.
  if (planStep.isNewer) {
    const names = WirelessPlansFSCards;
    register.skeletonCard(names.WIRELESS_PLAN_FS_HEADER_CARD, newerCard.header);
    register.skeletonCard(names.WIRELESS_PLAN_FS_PLANS_OFFERS_CARD, newerCard.offers, PlanCardPlaceholder);
    register.skeletonCard(names.WIRELESS_PLAN_FS_HELP_CARD, newerCard.help);
    register.skeletonCard(names.WIRELESS_PLAN_FACT_SHEET_CARD, newerCard.factSheet);
    register.skeletonCard(names.WIRELESS_PLAN_CONF_STRIVO_CARD, newerCard.strivo, PlanCardPlaceholder);
    register.skeletonCard(names.WIRELESS_PLAN_CONF_PRICE_CARD, newerCard.price);
  } else {
    // These names come from a different list than the newer ones. In both branches the offers and
    // Strivo cards are registered with a placeholder and the others without.
    const names = PlansNativeCards;
    register.skeletonCard(names.WIRELESS_PLAN_CONF_DEVICE_CARD, classicCard.device);
    register.skeletonCard(names.WIRELESS_PLAN_CONF_PRICE_CARD, classicCard.price);
    register.skeletonCard(
      names.WIRELESS_PLAN_CONF_PLANS_OFFERS_CARD,
      classicCard.offers,
      PlanCardPlaceholder,
    );
    register.skeletonCard(names.WIRELESS_PLAN_FACT_SHEET_CARD, classicCard.factSheet);
    register.skeletonCard(names.WIRELESS_PLAN_CONF_STRIVO_CARD, classicCard.strivo, PlanCardPlaceholder);
  }
}

export default {
  // The screens are registered whatever the flag says, so either page can be reached by name. Only
  // the link target and the cards depend on the flag.
  init() {
    // Two flows that lie over each other each have a plan screen of their own name.
    for (const name of ["WirelessPlanConfiguration", "WirelessPLANConfiguration"] as const)
      register.screen(name, { at: "root", load: loadClassicPage, header: classicPlanHeader, belongsTo });
    for (const name of ["WirelessPlanPageFS", "BYODWirelessPlanPageFS"] as const)
      register.screen(name, {
        at: "root",
        load: loadNewerPage,
        header: wirelessPlanPageFSOptionsBuilder,
        belongsTo,
      });

    // Read once: a flag that changes after init alters neither the link target nor the registered
    // cards.
    planStep.isNewer = featureFlagsManager.getFeatureFlag("SVC_ENABLE_WIRELESS_PLAN_PAGE_FS");
    const linkedPage = planStep.isNewer ? "WirelessPlanPageFS" : "WirelessPlanConfiguration";
    // linkedPage is fixed when the consumer is registered, not when a link arrives. Spreading
    // undefined gives an empty object, so a link without page params still passes an object to the
    // screen.
    urlNavigationHandler.registerUrlNavigationConsumer(
      { onUrlNavigate: ({ pageParams }) => rootNavigation.navigate(linkedPage, { ...pageParams }) },
      NativeUrl.WIRELESS_PLAN,
    );
    registerCards();
  },
};
