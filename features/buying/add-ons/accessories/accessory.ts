/*
 * Works out from an accessory's prices which discount to tell of, and fills the label templates
 * with it. Amounts that arrive as texts have to pass through `withPricesRead` first, since the
 * rest compares, formats and adds numbers. `promoLineOf` then joins two parts: the title that
 * `getAccessoryDiscountType` picks, with the employer's terms filled in, and the former price.
 * Nothing is kept between calls, and the arguments are left as they were.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { toDollars } from "@quarvel/core/utils/pure";
import type { Accessory } from "@quarvel/features/buying/choice";

export const DiscountType = { GLOBAL_DISCOUNT: "globalDiscount", IRU_DISCOUNT: "iruDiscount" } as const;

export interface AccessoriesDiscount {
  /** A `DiscountType`. */
  discountType: string;
  /**
   * In percent, not as a fraction: 20 is put into the title as "20% off".
   */
  discountPercentage: number;
}

export const AccessoryDiscountType = {
  IRU: "IRU",
  ONLINE_DISCOUNT: "ONLINE_DISCOUNT",
  FULL_PRICE: "FULL_PRICE",
} as const;
export type AccessoryDiscountType = (typeof AccessoryDiscountType)[keyof typeof AccessoryDiscountType];

/** What an employer has agreed on for its people. */
export interface EmployerProfile {
  /** Its name. */
  company?: string;
  [known: string]: unknown;
}

export interface AccessoriesLabels {
  noThanksBtnText?: string;
  updateItemBtnText?: string;
  /** "[Y]% off with [X]": the discount and the employer's name. */
  itemDiscountTitleIRU?: string;
  itemDiscountTitleSale?: string;
  /** "Was $[X]" */
  originalItemDiscountPriceTitle?: string;
}

export interface AccessoriesAnalytics {
  noThanksSelected?: LinkClick;
  offerDetailsPress?: LinkClick;
  legalPageLoad?: PageLoad;
  backAccessoriesLinkClick?: LinkClick;
}

export interface AccessoriesCardData {
  accessoriesTitle?: string;
  accessoriesDescription?: string;
  accessories?: Accessory[];
  labels?: AccessoriesLabels;
  discounts?: AccessoriesDiscount[];
  fanProfileDetails?: EmployerProfile;
  promoFlagIcon?: boolean;
  globalOfferRibbonText?: string;
  offerDetailsText?: string;
  offerDetailsLink?: string;
  offerDetailsModalTitle?: string;
  /** HTML on the older page, plain words on the newer one. */
  legalOfferDetails?: string;
}

/** Fewer are no offer worth a ribbon. */
const MIN_ACCESSORY_ITEMS_TO_SHOW_GLOBAL_RIBBON = 3;
const ORIGINAL_PRICE = "[X]";
const FAN_DISCOUNT = "[Y]";
/**
 * The same text as `ORIGINAL_PRICE`. They don't meet, because the price and the name are filled
 * into separate templates before the results are joined.
 */
const FAN_NAME = "[X]";

/** The offer for everybody is only told to those whose employer doesn't give them more. */
export function shouldDisplayOfferDetailsTextAndLink(
  discounts: AccessoriesDiscount[] = [],
  accessoriesCount: number,
): boolean {
  if (accessoriesCount < MIN_ACCESSORY_ITEMS_TO_SHOW_GLOBAL_RIBBON) return false;
  // A type that is listed twice counts with its last percentage.
  const percentOf = new Map(discounts.map((each) => [each.discountType, each.discountPercentage]));
  const forAll = percentOf.get(DiscountType.GLOBAL_DISCOUNT);
  const fromEmployer = percentOf.get(DiscountType.IRU_DISCOUNT);
  // A tie hides the offer: 20 for all is told beside 10 from the employer, but not beside 20.
  return forAll !== undefined && (fromEmployer === undefined || fromEmployer < forAll);
}

export function getAccessoryDiscountType(accessory: Accessory): AccessoryDiscountType {
  const { price = 0, listPrice = 0, onlineDiscount = 0, fanDiscountAmount = 0 } = accessory;
  // The prices outweigh the named discounts: at a price of 50 and a list price of 50, an online
  // discount of 10 is still FULL_PRICE. A missing amount counts as 0.
  if (listPrice <= price || (!onlineDiscount && !fanDiscountAmount)) return AccessoryDiscountType.FULL_PRICE;
  // Alike discounts go to the sale: 10 and 10 give ONLINE_DISCOUNT, 15 from the employer against
  // 10 gives IRU.
  return fanDiscountAmount > onlineDiscount
    ? AccessoryDiscountType.IRU
    : AccessoryDiscountType.ONLINE_DISCOUNT;
}

/**
 * The title still has its places unfilled; `promoTitleOf` fills them.
 */
export function getAccessoryPromoText(accessory?: Accessory, labels?: AccessoriesLabels): string {
  if (!accessory || !labels) return "";
  const title = {
    IRU: labels.itemDiscountTitleIRU,
    ONLINE_DISCOUNT: labels.itemDiscountTitleSale,
    FULL_PRICE: "",
  };
  return title[getAccessoryDiscountType(accessory)] ?? "";
}

/**
 * Needs a number, as a text has no `toFixed`. 50 turns "Was $[X]" into "Was $50.00".
 */
export const getOriginalPriceText = (template = "", listPrice = 0): string =>
  template.replace(ORIGINAL_PRICE, () => listPrice.toFixed(2));

type EmployerOffer = Pick<AccessoriesCardData, "discounts" | "fanProfileDetails">;

/** A title that can't be told whole isn't told. */
function promoTitleOf(accessory: Accessory, labels: AccessoriesLabels | undefined, employer: EmployerOffer) {
  const { discounts = [], fanProfileDetails } = employer;
  const discount = discounts.find(({ discountType }) => discountType === DiscountType.IRU_DISCOUNT);
  // A missing value puts its place back, which the check below looks for. Replacing through
  // functions keeps a "$" in an employer's name from being read as a pattern.
  const title = getAccessoryPromoText(accessory, labels)
    .replace(FAN_DISCOUNT, (place) => String(discount?.discountPercentage ?? place))
    .replace(FAN_NAME, (place) => fanProfileDetails?.company || place);
  // With 20 but no company, "20% off with [X]." still has a place and becomes "".
  return title.includes(FAN_DISCOUNT) || title.includes(FAN_NAME) ? "" : title;
}

/** What stands over a row whose price was higher: "Online sale. Was $98.00" */
export function promoLineOf(
  accessory: Accessory,
  labels?: AccessoriesLabels,
  employer: EmployerOffer = {},
): string | undefined {
  const { price, listPrice = 0 } = accessory;
  if (!price || price >= listPrice) return undefined;
  const former = getOriginalPriceText(labels?.originalItemDiscountPriceTitle, listPrice);
  // Trimming removes the space that an empty title leaves. Without labels the result is "", not
  // undefined.
  return `${promoTitleOf(accessory, labels, employer)} ${former}`.trim();
}

/** Amounts may come as texts: "98.00" */
export const withPricesRead = (accessories: Accessory[] = []): Accessory[] =>
  accessories.map((accessory) => ({
    ...accessory,
    price: toDollars(accessory.price),
    listPrice: toDollars(accessory.listPrice),
    onlineDiscount: toDollars(accessory.onlineDiscount),
    fanDiscountAmount: toDollars(accessory.fanDiscountAmount),
  }));

/**
 * An accessory without a list price adds its price instead, so 50 and a lone price of 10 make 60.
 * Texts would be strung together, not added.
 */
export const sumOf = (accessories: Accessory[], key: "price" | "listPrice"): number =>
  accessories.reduce((sum, accessory) => sum + (accessory[key] ?? accessory.price ?? 0), 0);

export const isDecline = ({ skuId }: Accessory) => !skuId;
