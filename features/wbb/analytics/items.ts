/*
 * Builds the item lists of the cart and checkout reports, and sends the add-to-cart report. Items
 * come either from the offer in the feed or from the cart's answer; both ways end in getItemParam,
 * so they share one shape and one way of writing prices. The builders for the feed take the items
 * gathered so far and append their own, which lets getItemsForAnalyticsAddToCartSubmitV3 chain
 * them.
 */
import { analyticsHandler, FriendlyName, PageUrl } from "@quarvel/core/analytics";
import {
  boosterOf,
  coverageOf,
  getWbbPayment,
  offeringsOf,
  type ProductOffering,
  type WbbCartAnswer,
  type WbbFeed,
  type WbbOffer,
  type WbbOrderItem,
  type WbbPriceEntry,
} from "@quarvel/features/wbb/feed";
import { CartItemType, CheckoutNavigationSource, PriceKind } from "@quarvel/features/wbb/names";
import { wbbModal } from "./pages";

interface WbbAnalyticsItem {
  id: string;
  type: string;
  name?: string;
  quantity: "1";
  /** In dollars, "50.00". */
  price: string;
}

/**
 * The monthly price wins over the one-time price, and only a missing one is passed over: a monthly
 * price of 0 is still used. Without either, the text is "0.00".
 */
function priceTextOf(entries: WbbPriceEntry[] | undefined): string {
  const { monthlyPrice, oneTimePrice } = getWbbPayment(PriceKind.FINAL, entries);
  return (monthlyPrice ?? oneTimePrice ?? 0).toFixed(2);
}

/**
 * A missing offering does not fail: it becomes an item with an empty id and type.
 */
const getItemParam = (
  { id = "", productOfferingType: type, name }: ProductOffering = {},
  prices: WbbPriceEntry[] | undefined,
): WbbAnalyticsItem => ({ id, type: type ?? "", name, quantity: "1", price: priceTextOf(prices) });

const itemOfOrder = ({ productOffering, itemTotalPrice }: WbbOrderItem) =>
  getItemParam(productOffering, itemTotalPrice);

/** What the cart holds, with each item's own parts. */
export const getAddToCartAnalyticsItems = ({ cart }: WbbCartAnswer): WbbAnalyticsItem[] =>
  (cart?.productOrderItem ?? []).flatMap((item) => [item, ...(item.productOrderItem ?? [])].map(itemOfOrder));

/**
 * Prices an offering by its first option; further options are not looked at. An offering without
 * options is written as "0.00".
 */
const byFirstOption = (offering: ProductOffering = {}) =>
  getItemParam(offering, offering.bundledProductOfferingOption?.[0]?.productOfferingTotalPrice);

export const getWbbAnalyticsProductOfferingItems = (offer: WbbOffer, items: WbbAnalyticsItem[] = []) => [
  ...items,
  ...offeringsOf(offer).map(byFirstOption),
];

/**
 * Takes the first offering of each group, which stands for the whole group.
 */
export const getWbbAnalyticsBundledProductOfferingItems = (
  { bundledProductOfferingGroupOption = [] }: WbbOffer,
  items: WbbAnalyticsItem[] = [],
) => [
  ...items,
  ...bundledProductOfferingGroupOption.map((option) => byFirstOption(option.bundledProductOffering?.[0])),
];

/**
 * Coverage and booster carry their price on the offering itself, so byFirstOption would miss it.
 * The name falls back to an empty text here, where the other builders leave it undefined.
 */
export function getWbbBoostersItems(offer: WbbOffer, items: WbbAnalyticsItem[] = []) {
  const byTotal = (offering: ProductOffering = {}) =>
    getItemParam({ ...offering, name: offering.name ?? "" }, offering.productOfferingTotalPrice);
  return [...items, byTotal(coverageOf(offer)), byTotal(boosterOf(offer))];
}

/** The bundle itself is no product. */
export const filterWbbOfferItem = (items: WbbAnalyticsItem[]) =>
  items.filter(({ type }) => type !== CartItemType.WBB_OFFER);

export function getItemsForAnalyticsAddToCartSubmitV3(
  record: WbbFeed | WbbCartAnswer,
  isWithBoosters: boolean,
): WbbAnalyticsItem[] {
  // The key tells a feed from a cart answer. A feed whose offer is undefined also takes the cart
  // path, where a missing cart gives an empty list.
  const offer = "productsAndOffers" in record ? record.productsAndOffers : undefined;
  if (!offer) return filterWbbOfferItem(getAddToCartAnalyticsItems(record as WbbCartAnswer));
  // The inner call runs first, so the bundle's offerings come before those of its groups: plan,
  // then gateway in the test. Boosters follow at the end.
  const sold = getWbbAnalyticsBundledProductOfferingItems(offer, getWbbAnalyticsProductOfferingItems(offer));
  return filterWbbOfferItem(isWithBoosters ? getWbbBoostersItems(offer, sold) : sold);
}

/**
 * The bundle's own item stays in this list; filterWbbOfferItem is what takes it out.
 */
export const getCheckoutAnalyticsItems = getAddToCartAnalyticsItems;

/**
 * Item prices are texts, so each goes through Number before adding; otherwise + would join them.
 * "50.00" and "10.00" come to "60.00", and no items to "0.00".
 */
export const getAnalyticsCheckoutPaymentDetails = (
  items: WbbAnalyticsItem[],
  { paymentMethodType = "" }: { paymentMethodType?: string },
) => ({
  paymentMethodType,
  totalPrice: items.reduce((sum, { price }) => sum + Number(price), 0).toFixed(2),
});

const ADD_TO_CART = "myQuarvel_Add_To_Cart_Submit";

/** Told when the offer has been put into the cart, or could not be. */
export function sendSubmitCheckoutAnalyticsDataV3(
  source: CheckoutNavigationSource,
  statusCode: string,
  successFlag: boolean,
  isWithBoosters: boolean,
  feed: WbbFeed,
  added?: WbbCartAnswer,
): void {
  const { WbbCheckout: pageName } = FriendlyName;
  const { WbbCheckout: pageUrl } = PageUrl;
  // The items come from the cart's answer when there is one, since it shows what was really taken.
  // After a failure there is none, and the feed's offer is reported instead.
  analyticsHandler.trackSubmitEvent(
    {
      linkPosition: "Footer",
      linkName: source === CheckoutNavigationSource.LETS_GO ? "let's go" : "continue",
    },
    {
      linkDestinationUrl: pageUrl,
      eventCode: ADD_TO_CART,
      statusCode,
      successFlag: successFlag ? 1 : 0,
      morvaskOptionalData: { items: getItemsForAnalyticsAddToCartSubmitV3(added ?? feed, isWithBoosters) },
    },
    pageName,
    pageUrl,
    "",
    ADD_TO_CART,
    wbbModal(pageName, pageUrl),
  );
}
