/*
 * Turns a feed into the items that a cart request carries, and checks such lists at run time. The
 * V3 builder works from the feed alone; the other spreads its result and adds the two customer ids
 * that the store holds at the time of the call. Items come in a fixed order: the bundle, its
 * offerings without the coverage, one item for each group option and, with boosters, the coverage
 * followed by its booster.
 */
import { checker, flag, listOf, number, oneOf, optional, record, text } from "@quarvel/core/checks";
import { getAppSelector } from "@quarvel/core/store";
import { CartItemType, type WbbFlowType } from "@quarvel/features/wbb/names";
import { coverageOf, offeringsOf } from "./prices";
import { selectCustomerId, selectIndividualId } from "./state";
import type { ProductOffering, WbbFeed, WbbOffer } from "./wbbFeed";

interface Place {
  id: string;
  role: "SA";
  name: "ServiceAddress";
}

interface CartItem {
  itemType?: CartItemType;
  offerId: string;
  quantity: 1;
  action: "add";
  /** What the item belongs to. */
  rootBundleProductOfferId?: string;
  groupOptionId?: string;
  product: {
    isBundle?: boolean;
    place: Place[];
    productRelationship?: { relationshipType: "commercialRelation"; relationshipSubtype: string }[];
  };
}

export interface ItemsToAddV3 {
  items: CartItem[];
  serviceAddressId?: string;
  flowType?: WbbFlowType;
}

/** For those whose contact details had to be registered first. */
export interface ItemsToAdd extends ItemsToAddV3 {
  customerId?: string;
  individualId?: string;
}

/**
 * Taking the delivery method out leaves `types` with what the schema accepts as `itemType`.
 * `typeOf` still checks against the whole enum.
 */
const { DELIVERY_METHOD, ...types } = CartItemType;

const ItemsToAddSchema = record({
  items: listOf(
    record({
      action: text,
      itemType: oneOf(...Object.values(types)),
      offerId: text,
      product: record({
        isBundle: optional(flag),
        place: optional(listOf(record({ id: text, name: text, role: text }))),
      }),
      quantity: number,
      rootBundleProductOfferId: optional(text),
    }),
  ),
});

export const isItemsToAdd = (items: unknown) => ItemsToAddSchema(items).length === 0;

/** Gives the record back, or throws with all that is wrong in it. */
export const validate = checker<ItemsToAddV3>("ItemsToAdd", ItemsToAddSchema);

/**
 * The type comes from the service, so a value that the enum lacks becomes undefined instead of
 * travelling on into the cart.
 */
const typeOf = ({ productOfferingType: type }: ProductOffering) =>
  Object.values<string | undefined>(CartItemType).includes(type) ? type : undefined;

export function getItemsToAddDtoV3(
  feed: WbbFeed | undefined,
  isWithBoosters: boolean,
): ItemsToAddV3 | undefined {
  // Without a feed there is no record at all; a feed without an offer still gives a record, with
  // an empty list of items.
  if (!feed) return undefined;
  const serviceAddressId = feed.addressInfo?.addressId;
  const place: Place[] = [{ id: serviceAddressId ?? "", role: "SA", name: "ServiceAddress" }];
  const { productsAndOffers: offer, flowType } = feed;
  return { items: offer ? itemsOf(offer, place, isWithBoosters) : [], serviceAddressId, flowType };
}

export function getItemsToAddDto(feed: WbbFeed | undefined, isWithBoosters: boolean): ItemsToAdd | undefined {
  const items = getItemsToAddDtoV3(feed, isWithBoosters);
  return (
    items && {
      ...items,
      customerId: getAppSelector(selectCustomerId),
      individualId: getAppSelector(selectIndividualId),
    }
  );
}

function itemsOf(offer: WbbOffer, place: Place[], isWithBoosters: boolean): CartItem[] {
  // `more` is spread last and replaces whole fields: a `product` given there is not merged with
  // the default one, so it has to repeat `place`.
  const item = (offering: ProductOffering, more: Partial<CartItem> = {}): CartItem => ({
    itemType: typeOf(offering),
    offerId: offering.id ?? "",
    quantity: 1,
    action: "add",
    rootBundleProductOfferId: offer.id,
    product: { place },
    ...more,
  });
  // With one offering besides the coverage and one group option, the list has 3 items, or 5 with
  // boosters.
  const options = offer.bundledProductOfferingGroupOption ?? [];
  return [
    item(
      { id: offer.id, productOfferingType: CartItemType.WBB_OFFER },
      { product: { isBundle: true, place } },
    ),
    ...offeringsOf(offer).map((offering) => item(offering)),
    ...options.map(({ groupOptionId, bundledProductOffering }) =>
      item(bundledProductOffering?.[0] ?? {}, { groupOptionId }),
    ),
    ...(isWithBoosters ? boosterItems(offer, place, item) : []),
  ];
}

function boosterItems(
  offer: WbbOffer,
  place: Place[],
  item: (offering: ProductOffering, more?: Partial<CartItem>) => CartItem,
): CartItem[] {
  const coverage = coverageOf(offer) ?? {};
  const [option] = coverage.bundledProductOfferingGroupOption ?? [];
  // Ties the coverage to the bundle by the id of the offer. The booster is tied to the coverage
  // instead, through `rootBundleProductOfferId`.
  const productRelationship = [
    { relationshipType: "commercialRelation", relationshipSubtype: offer.id } as const,
  ];
  return [
    item(coverage, { itemType: CartItemType.COVERAGE, product: { productRelationship, place } }),
    item(option?.bundledProductOffering?.[0] ?? {}, {
      rootBundleProductOfferId: coverage.id,
      groupOptionId: option?.groupOptionId,
    }),
  ];
}
