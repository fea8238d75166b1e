/*
 * Makes the flow for a phone on a new line known to the app: its screens, headers, native link and
 * the cards of the device's page. Nothing is registered until init runs. The screens, the cards
 * and the link's handler are given as functions around a dynamic import, so their code loads when
 * one is called; headers, names and placeholders come with this module.
 */
import { NativeUrl } from "@quarvel/core/types";
import { BuyANewDeviceStackScreenName as Names } from "@quarvel/features/buying/names";
import {
  AalCardWithPromoCarouselSkeleton,
  AalCtaSummaryCardSkeleton,
  AalDevicedetailsCardSkeleton,
  AalImageCarouselCardSkeleton,
  DefaultAalPdpCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { catalogueHeader, categoriesHeader, deviceHeader } from "./headers";
import { CARD_WITH_PROMO, BuyANewDeviceCardName as Cards } from "./names";

/**
 * Cards that share a file, such as images and promotions, also share its loading: a module is
 * evaluated once, and a later import gets the same one.
 */
const card = {
  images: () => import("./configuration/pictureCards").then((file) => file.ImageCarouselCard),
  promotions: () => import("./configuration/pictureCards").then((file) => file.PromoCarouselCard),
  details: () => import("./configuration/DeviceDetailsCard").then((file) => file.DeviceDetailsCard),
  colors: () => import("./configuration/optionCards").then((file) => file.ColorsCard),
  capacities: () => import("./configuration/optionCards").then((file) => file.CapacitiesCard),
  payment: () => import("./configuration/PaymentOptionsCard").then((file) => file.PaymentOptionsCard),
  tradeIn: () => import("./configuration/tradeIn").then((file) => file.TradeInCard),
  summary: () => import("./cart/CtaSummaryCard").then((file) => file.CtaSummaryCard),
};

export const CatalogModule = {
  init() {
    // The names under holds are the pages inside this stack, the same four that get a header
    // below. A page added to the stack needs both entries.
    register.screen(Names.BUY_A_NEW_DEVICE, {
      at: "root",
      load: () => import("./BuyANewDeviceStack").then((file) => file.BuyANewDeviceStack),
      holds: [
        Names.BUY_A_NEW_DEVICE_CATEGORIES,
        Names.BUY_A_NEW_DEVICE_CATEGORIES_FS,
        Names.DEVICE_SELECTION,
        Names.DEVICE_CONFIGURATION,
      ],
    });
    // Stands at the root beside the stack, not among the pages it holds, and shows no header from
    // here.
    register.screen(Names.BUY_NEW_DEVICE_TRADE_IN_FLOW, {
      at: "root",
      load: () => import("./configuration/tradeIn").then((file) => file.BuyNewDeviceTradeInFlow),
      header: () => ({ headerShown: false }),
    });
    // Both categories screens share one header, as categoriesScreen picks between them by a flag
    // and they are the same step of the flow.
    register.headers({
      [Names.BUY_A_NEW_DEVICE_CATEGORIES]: categoriesHeader,
      [Names.BUY_A_NEW_DEVICE_CATEGORIES_FS]: categoriesHeader,
      [Names.DEVICE_SELECTION]: catalogueHeader,
      [Names.DEVICE_CONFIGURATION]: deviceHeader,
    });
    register.nativeUrl(NativeUrl.CATALOG, () => import("./openCatalogue").then((file) => file.openCatalogue));

    // The last argument is the placeholder for the card. Capacities, payment and trade-in share
    // the default one.
    register.skeletonCard(Cards.IMAGE_CAROUSEL_CARD, card.images, AalImageCarouselCardSkeleton);
    register.skeletonCard(CARD_WITH_PROMO, card.promotions, AalCardWithPromoCarouselSkeleton);
    register.skeletonCard(Cards.DEVICE_DETAILS_CARD, card.details, AalDevicedetailsCardSkeleton);
    register.skeletonCard(Cards.COLORS_CARD, card.colors, AalCardWithPromoCarouselSkeleton);
    register.skeletonCard(Cards.CAPACITIES_CARD, card.capacities, DefaultAalPdpCardSkeleton);
    register.skeletonCard(Cards.PAYMENT_OPTIONS_CARD, card.payment, DefaultAalPdpCardSkeleton);
    register.skeletonCard(Cards.TRADE_IN_CARD, card.tradeIn, DefaultAalPdpCardSkeleton);
    register.skeletonCard(Cards.CTA_SUMMARY_CARD, card.summary, AalCtaSummaryCardSkeleton);
  },
};
