/*
 * Turns the back end's loose Strivo card into a flat record that components can use without
 * checking for gaps. Words and ids become empty texts, the price becomes a number with a label
 * made from it, and a missing `addOnExists` means that Strivo can't be had. It also supplies the
 * words for a plan that can't take Strivo, with the app's own texts behind them.
 */
import { createIdsMap, type Dollars, toDollars } from "@quarvel/core/utils/pure";
import { formatPrice } from "@quarvel/ui/library/price-summary";
import type { Plan } from "../plans";
import { text } from "../texts";

export const STRIVO_UPGRADE_LONG_LEGAL_ACTION_SHEET = "StrivoUpgradeLongLegalActionSheet";

export interface StrivoCardData {
  strivoCardTitle?: string;
  imageSection?: {
    title?: string;
    subtitle?: string;
    imageUrl?: string;
    /** The title as a picture, for each scheme. */
    titleImageUrl?: string;
    titleImageUrlDark?: string;
  };
  buttonsSection?: {
    addStrivoButton?: {
      title?: string;
      price?: { plusSign?: string; currency?: string; perMonth?: string; monthlyPrice?: Dollars };
      taxesLabel?: string;
      seeOfferDetailsLabel?: string;
      seeOfferDetailsUrl?: string;
      disclaimerText?: string;
    };
    noThanksButton?: { title?: string };
  };
  productDataId?: { addOnOfferId?: string; addOnSkuId?: string };
  /** Strivo can be had here at all. */
  addOnExists?: boolean;
  errorLabels?: {
    warningTitle?: string;
    warningBody?: string;
    errorTitle?: string;
    errorBody?: string;
    longLegalTitle?: string;
  };
}

/**
 * These stand under whatever the back end sends, so a card with just a `warningTitle` still has
 * the other four labels as empty texts.
 */
const NO_ERROR_LABELS = {
  warningTitle: "",
  warningBody: "",
  errorTitle: "",
  errorBody: "",
  longLegalTitle: "",
};

/** The card's words and ids; what the back end leaves out is empty. */
export function extractStrivoDetails(data: StrivoCardData = {}) {
  // The defaults here and on the parameter step in for `undefined`, which is what a card that has
  // not arrived yet gives.
  const { imageSection = {}, buttonsSection = {}, productDataId = {} } = data;
  const add = buttonsSection.addStrivoButton ?? {};
  // A missing price becomes 0, and "10.00" becomes 10. Sums and the label are both made from this
  // one number, so they can't differ.
  const monthlyPrice = toDollars(add.price?.monthlyPrice) ?? 0;
  // Empty texts stay empty here, and it is the component that puts its own words in their place,
  // as the choice does for its two titles.
  return {
    strivoCardTitle: data.strivoCardTitle ?? "",
    taxesLabel: add.taxesLabel ?? "",
    seeOfferDetailsLabel: add.seeOfferDetailsLabel ?? "",
    seeOfferDetailsUrl: add.seeOfferDetailsUrl ?? "",
    title: add.title ?? "",
    disclaimerText: add.disclaimerText ?? "",
    plusSign: add.price?.plusSign ?? "",
    perMonth: add.price?.perMonth ?? "",
    currency: add.price?.currency ?? "",
    monthlyPrice,
    monthlyPriceLabel: formatPrice(monthlyPrice),
    imageSectionTitle: imageSection.title ?? "",
    subtitle: imageSection.subtitle ?? "",
    imageUrl: imageSection.imageUrl ?? "",
    titleImageUrl: imageSection.titleImageUrl ?? "",
    titleImageUrlDark: imageSection.titleImageUrlDark ?? "",
    noThanksTitle: buttonsSection.noThanksButton?.title ?? "",
    addOnOfferId: productDataId.addOnOfferId ?? "",
    addOnSkuId: productDataId.addOnSkuId ?? "",
    addOnExists: data.addOnExists ?? false,
    errorLabels: { ...NO_ERROR_LABELS, ...data.errorLabels },
  };
}

/** What is said about a plan that can't take Strivo. */
export function isAddOnLabelsExists(plan: Pick<Plan, "addonsDetails"> | undefined) {
  // `||` and not `??`, so that an empty label is replaced too. Title and subtitle fall back
  // separately: a plan that sends a title alone keeps it and gets the app's subtitle.
  const { title, subTitle } = plan?.addonsDetails?.noAddOnLabels ?? {};
  return {
    title: title || text("buyingPlans.noStrivoTitle"),
    subTitle: subTitle || text("buyingPlans.noStrivo"),
  };
}

export const strivoUpgradeTestIds = createIdsMap(
  [
    "container",
    "addStrivoButton",
    "noThanksButton",
    "seeOfferDetailsLink",
    "strivoImageTitle",
    "strivoImageRibbonFallbackIcon",
    "expandedStrivoContent",
  ],
  "StrivoUpgradeCard",
);
