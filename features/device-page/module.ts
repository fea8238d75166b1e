/*
 * Registers the product page with the app: its screens, its cards and the links that lead to it.
 * `init` reads one feature flag and picks one of two sets of loaders, which it hands to both
 * screens and cards, so that the page and its cards are of the same generation. The components
 * stand behind dynamic imports, so their code is asked for when a loader is called and not at
 * registration. A flag that changes after `init` has no effect on what is already registered.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { NativeUrl } from "@quarvel/core/types";
import { earlyOrderOf, registerAgnosticDeepLinkHandler } from "@quarvel/features/shop/entry";
import { NativeRouterActionName } from "@quarvel/frame/navigation/links";
import { NativeRouterService } from "@quarvel/frame/navigation/native-router";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  AalImageCarouselCardSkeleton,
  DefaultAalPdpCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { productPageHeader, withoutHeader } from "./headers";
import { AgnosticCardNames as Cards } from "./names";

/**
 * This loader and the three after it serve both generations, which is why they are in neither set.
 */
const images = () =>
  import("./cards/AgnosticPdpDeviceImagesCard").then((file) => file.AgnosticPdpDeviceImagesCard);
const intent = () => import("./cards/AgnosticIntentFSCard").then((file) => file.AgnosticIntentFSCard);
const trevant = () => import("./choice/AgnosticTrevantFSCard").then((file) => file.AgnosticTrevantFSCard);
const legal = () => import("./legal/AgnosticLegalCard").then((file) => file.AgnosticLegalCard);

/**
 * Holds what differs between the generations. Its inferred type is also the contract for `older`:
 * a key added here must be added there, or the code does not compile.
 */
const fullScreen = {
  page: () => import("./page/AgnosticPdpFSPage").then((file) => file.AgnosticPdpFSPage),
  models: () => import("./choice/AgnosticModelsFSCard").then((file) => file.AgnosticModelsFSCard),
  promotions: () => import("./cards/promoCards").then((file) => file.AgnosticPromoCarouselFSCard),
  colors: () =>
    import("./choice/AgnosticPdpColorCapacityFSCard").then((file) => file.AgnosticPdpColorCapacityFSCard),
  installments: () => import("./choice/installmentCards").then((file) => file.AgnosticPdpInstallmentsFSCard),
  tradeIn: () => import("./cards/tradeInCards").then((file) => file.AgnosticTradeInFSCard),
  number: () => import("./cards/numberCards").then((file) => file.AgnosticNumberPortInFSCard),
  fulfillment: () => import("./fulfillment/FulfillmentFSCard").then((file) => file.FulfillmentFSCard),
  details: () =>
    import("./details/AgnosticPdpDeviceDetailsFSCard").then((file) => file.AgnosticPdpDeviceDetailsFSCard),
  price: () => import("./price/priceSummaryCards").then((file) => file.AgnosticPdpPriceSummaryFSCard),
};

/**
 * The key decides which place a card takes, not the component's name:
 * `AgnosticPdpDeviceDetailsCard` stands under `colors`, while `details` is
 * `ViewDeviceDetailsCard`. Where both generations share a file, as in `promoCards`, the export's
 * name tells them apart.
 */
const older: typeof fullScreen = {
  page: () => import("./page/AgnosticPdpPage").then((file) => file.AgnosticPdpPage),
  models: () => import("./choice/AgnosticModelsCard").then((file) => file.AgnosticModelsCard),
  promotions: () => import("./cards/promoCards").then((file) => file.AgnosticPromoCarouselCard),
  colors: () =>
    import("./choice/AgnosticPdpDeviceDetailsCard").then((file) => file.AgnosticPdpDeviceDetailsCard),
  installments: () => import("./choice/installmentCards").then((file) => file.AgnosticPdpInstallmentsCard),
  tradeIn: () => import("./cards/tradeInCards").then((file) => file.AgnosticTradeInCard),
  number: () => import("./cards/numberCards").then((file) => file.AgnosticNumberPortInCard),
  fulfillment: () => import("./fulfillment/FulfillmentCard").then((file) => file.FulfillmentCard),
  details: () => import("./details/ViewDeviceDetailsCard").then((file) => file.ViewDeviceDetailsCard),
  price: () => import("./price/priceSummaryCards").then((file) => file.AgnosticPdpPriceSummaryCard),
};

/**
 * Both trade-in screens come from this one module. A repeated import gives the module already
 * loaded and does not run it again.
 */
const tradeInScreens = () => import("./page/tradeInScreens");

function registerScreens(generation: typeof fullScreen) {
  // The header is handed over as a function, because its title depends on the parameters of the
  // route.
  register.screen("AgnosticPdp", { at: "root", load: generation.page, header: productPageHeader });
  // Unlike the page, this screen and the next are both registered whatever the generation, so
  // either name can be opened.
  register.screen("AgnosticTradeInFlow", {
    at: "root",
    load: () => tradeInScreens().then((file) => file.AgnosticTradeInFlowScreen),
    header: withoutHeader,
  });
  register.screen("AgnosticTradeInFlowFS", {
    at: "root",
    load: () => tradeInScreens().then((file) => file.AgnosticTradeInFlowScreenFS),
    header: withoutHeader,
  });
}

/** Both generations answer to the same names: only one of them may hold each. */
function registerCards(generation: typeof fullScreen) {
  // Stands in for the color and installment cards while they load. The images have a placeholder
  // of their own, and the other cards are registered without one.
  const Placeholder = DefaultAalPdpCardSkeleton;
  register.skeletonCard(Cards.AGNOSTIC_INTENT_CARD, intent);
  register.skeletonCard(Cards.AGNOSTIC_DEVICE_IMAGES_CARD, images, AalImageCarouselCardSkeleton);
  register.skeletonCard(Cards.AGNOSTIC_COLOR_CAPACITY_CARD, generation.colors, Placeholder);
  register.skeletonCard(Cards.AGNOSTIC_MODELS_CARD, generation.models);
  register.skeletonCard(Cards.AGNOSTIC_CARD_WITH_PROMO, generation.promotions);
  register.skeletonCard(Cards.AGNOSTIC_INSTALLMENTS_CARD, generation.installments, Placeholder);
  register.skeletonCard(Cards.AGNOSTIC_TREVANT_CARD, trevant);
  register.skeletonCard(Cards.AGNOSTIC_TRADE_IN_CARD, generation.tradeIn);
  register.skeletonCard(Cards.AGNOSTIC_NUMBER_PORT_IN_CARD, generation.number);
  register.skeletonCard(Cards.AGNOSTIC_LEGAL_CARD, legal);
  register.skeletonCard(Cards.AGNOSTIC_FULFILLMENT_CARD, generation.fulfillment);
  register.skeletonCard(Cards.AGNOSTIC_DEVICE_DETAILS_CARD, generation.details);
  register.skeletonCard(Cards.AGNOSTIC_PRICE_SUMMARY_CARD, generation.price);
}

/** Links into a purchase: the app's own, those from outside, and pages of the site that the app may show itself. */
function registerLinks() {
  urlNavigationHandler.registerUrlNavigationConsumer(
    {
      // The link's own `pageParams` come last and win over an entry of the same name from
      // `earlyOrderOf`.
      onUrlNavigate: (link) =>
        rootNavigation.push("AgnosticPdp", { ...earlyOrderOf(link), ...link.pageParams }),
    },
    NativeUrl.AGNOSTIC_PDP,
  );
  // The fallback is the second argument of `then`, not a `catch` after it, so it answers for a
  // failed import alone. An error thrown by `openDeepLink` itself still reaches the caller.
  registerAgnosticDeepLinkHandler((url, options) =>
    import("./links/openDeepLink").then(
      ({ openDeepLink }) => openDeepLink(url, options),
      // Without a connection the code may not come: the purchase then begins where it would without it.
      () => false,
    ),
  );
  // One handler takes all the action names and leaves the choice to `handleAction`. Here a failed
  // import is not caught: the promise rejects, just as it does for a failed request.
  NativeRouterService.registerAction(
    { triggerAction: async (request) => (await import("./links/handleAction")).handleAction(request) },
    Object.values(NativeRouterActionName),
  );
}

export default {
  init() {
    // Read inside `init` and not when the module is loaded, so the flags need to be ready only by
    // the time `init` is called.
    const isFullScreen = featureFlagsManager.getFeatureFlag("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU");
    const generation = isFullScreen ? fullScreen : older;
    registerScreens(generation);
    registerCards(generation);
    registerLinks();
  },
};
