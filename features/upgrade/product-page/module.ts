/*
 * Registers two root screens and the cards of the product page, each with a loader that imports
 * its code on demand. `init` pairs a card's name with its loader and, but for the price, with a
 * placeholder. Importing this module registers nothing yet: that happens when `init` is called.
 */
import {
  AalAddonsPdpAccessoriesCardSkeleton,
  AalAddonsPdpInsuranceCardSkeleton,
  AalDevicedetailsCardSkeleton,
  AalImageCarouselCardSkeleton,
  AalLegalDetailsCardSkeleton,
  DefaultAalPdpCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { tradeInFlowOptionsBuilder, upgradePageHeader } from "./headers";
import { NativeUpgradeCardNames as Cards } from "./names";

/**
 * These are loaders, not components: a dynamic import runs only when the function around it is
 * called, so listing a card here does not load its code. Each `then` picks a named export from the
 * module, so that the promise settles on the component itself. A static import of one of these
 * files here would load it together with this module.
 */
const card = {
  devices: () => import("./phone/NativePdpDevicesCarousel").then((file) => file.NativePdpDevicesCarousel),
  details: () => import("./phone/NativeUpgradeDetailsCard").then((file) => file.NativeUpgradeDetailsCard),
  images: () =>
    import("./phone/NativeUpgradeSpecificationCard").then((file) => file.NativeUpgradeSpecificationCard),
  colors: () => import("./choice/NativePdpColorCapacityCard").then((file) => file.NativePdpColorCapacityCard),
  installments: () =>
    import("./choice/NativePdpInstallmentsCard").then((file) => file.NativePdpInstallmentsCard),
  trevant: () =>
    import("./choice/NativeUpgradePdpTrevantCard").then((file) => file.NativeUpgradePdpTrevantCard),
  tradeIn: () => import("./add-ons/NativePdpTradeInCard").then((file) => file.NativePdpTradeInCard),
  insurance: () => import("./add-ons/NativePdpInsuranceCard").then((file) => file.NativePdpInsuranceCard),
  accessories: () =>
    import("./add-ons/NativePdpAccessoriesCard").then((file) => file.NativePdpAccessoriesCard),
  price: () => import("./price/NativePdpPriceSummaryCard").then((file) => file.NativePdpPriceSummaryCard),
  legal: () => import("./price/NativePdpLegalCard").then((file) => file.NativePdpLegalCard),
};

/** The product page of an upgrade that a link has named a phone for. */
export const NativeUpgradePdpModule = {
  init() {
    register.screen("NativeUpgradePdp", {
      at: "root",
      // The header builders are imported at the top, so they are there before the page's own code
      // is.
      load: () => import("./NativeUpgradePdpPage").then((file) => file.NativeUpgradePdpPage),
      header: upgradePageHeader,
    });
    register.screen("TradeInFlow", {
      at: "root",
      load: () => import("./TradeInFlowScreen").then((file) => file.TradeInFlowScreen),
      header: tradeInFlowOptionsBuilder,
    });

    // One placeholder for the five cards that are given no special one.
    const Option = DefaultAalPdpCardSkeleton;
    register.skeletonCard(Cards.NATIVE_UPGRADE_CAROUSEL_CARD, card.devices, Option);
    register.skeletonCard(Cards.NATIVE_UPGRADE_DETAILS_CARD, card.details, AalDevicedetailsCardSkeleton);
    register.skeletonCard(
      Cards.NATIVE_UPGRADE_SPECIFICATION_IMAGE_CARD,
      card.images,
      AalImageCarouselCardSkeleton,
    );
    register.skeletonCard(Cards.NATIVE_UPGRADE_COLOR_CAPACITY_CARD, card.colors, Option);
    // Register by the constant, not by a string typed out: its value is
    // `NATIVE_UPGRADE_INSTALLMENT_CARD`, without the S of its key.
    register.skeletonCard(Cards.NATIVE_UPGRADE_INSTALLMENTS_CARD, card.installments, Option);
    register.skeletonCard(
      Cards.NATIVE_UPGRADE_INSURANCE_CARD,
      card.insurance,
      AalAddonsPdpInsuranceCardSkeleton,
    );
    register.skeletonCard(Cards.NATIVE_UPGRADE_TREVANT_CARD, card.trevant, Option);
    register.skeletonCard(Cards.NATIVE_UPGRADE_TRADE_IN_CARD, card.tradeIn, Option);
    register.skeletonCard(
      Cards.NATIVE_UPGRADE_ACCESSORIES_CARD,
      card.accessories,
      AalAddonsPdpAccessoriesCardSkeleton,
    );
    // The one card that is registered without a placeholder.
    register.skeletonCard(Cards.NATIVE_UPGRADE_PRICE_SUMMARY_CARD, card.price);
    register.skeletonCard(Cards.NATIVE_UPGRADE_LEGAL_DETAILS_CARD, card.legal, AalLegalDetailsCardSkeleton);
  },
};
