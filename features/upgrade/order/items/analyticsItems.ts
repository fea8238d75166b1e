/*
 * Turns the chosen phone, its protection and its accessories into the flat items that reports
 * send. Prices leave here as text, and which price fields an item has depends on how it is paid.
 * The phone has to come first in the list, because `getProductValue` writes the first item as the
 * device and the rest as additions.
 */
import type { Accessory } from "@quarvel/features/buying/choice";
import { getPrice } from "@quarvel/features/buying/price";
import {
  getInsuranceName,
  getInsurancePrice,
  type InsurancePlan,
  type PriceEntry,
} from "@quarvel/features/upgrade/state";

/**
 * The phone built below carries no `itemType`; `getProductValue` knows it by its place and tests
 * the type only to tell accessories from the rest.
 */
export const UpgradeDeviceItemType = { Device: 0, Insurance: 1, Accessory: 2 } as const;
export type UpgradeDeviceItemType = (typeof UpgradeDeviceItemType)[keyof typeof UpgradeDeviceItemType];

/** Something that was chosen, as reports name it. */
export interface UpgradeAnalyticsItem {
  itemQty: "1";
  itemSku: string;
  itemName?: string;
  itemCategory?: string;
  itemRecurringPrice?: string;
  /** What it costs without discounts; of an accessory, what is saved. */
  itemRackRatePrice?: string;
  itemOneTimePrice?: string;
  itemType?: UpgradeDeviceItemType;
  promotionCode?: string;
  itemTradeInType?: string;
  itemUpgradeTypeSelected?: string;
  itemTrevantOfferId?: string;
}

interface NewDeviceChoice {
  /** Of the new phone. */
  sku: string;
  modelName?: string;
  price: PriceEntry;
  tradeInType?: string;
  /** What the trade-in leaves of each month's price, in dollars. */
  tradeInPrice?: number;
  insurance?: InsurancePlan;
  accessories?: Accessory[];
}

/** The phone first, then its protection and the accessories. */
export function getItemsArrayChooseNewDevice(choice: NewDeviceChoice): UpgradeAnalyticsItem[] {
  // Callers may leave accessories out; the list then ends after the phone, or after its
  // protection.
  const { sku, modelName, price, tradeInType, insurance, accessories = [] } = choice;
  const device: UpgradeAnalyticsItem = {
    itemQty: "1",
    itemSku: sku,
    itemName: modelName,
    itemCategory: "device",
    ...(price.promoReference && { promotionCode: price.promoReference }),
    ...pricesOf(choice),
    itemTradeInType: tradeInType,
  };
  return [
    device,
    ...(insurance ? [getItemsArrayInsurance(insurance)] : []),
    ...convertAccessoriesToUpgradeItemsArray(accessories),
  ];
}

/**
 * Only the type "monthly" yields a rack rate and a recurring price; every other type is reported
 * as a single one-time price.
 */
function pricesOf({ price, tradeInPrice }: NewDeviceChoice): Partial<UpgradeAnalyticsItem> {
  const { type, netPrice = 0, promoPrice } = price;
  if (type !== "monthly") return { itemOneTimePrice: String(netPrice) };
  // A trade-in's price wins over the promotional one, and that over the net one. With net 35.1 and
  // promo 30, a trade-in price of 25.1 is reported as "25.10"; without it the report says "30". An
  // empty text from `getPrice` also falls back.
  const traded = tradeInPrice === undefined ? "" : getPrice(tradeInPrice);
  return {
    itemRackRatePrice: String(netPrice),
    itemRecurringPrice: traded || String(promoPrice ?? netPrice),
  };
}

export const getItemsArrayInsurance = (plan: InsurancePlan): UpgradeAnalyticsItem => ({
  itemQty: "1",
  itemSku: plan.skuId ?? "",
  itemName: getInsuranceName(plan),
  itemRecurringPrice: String(getInsurancePrice(plan)),
  itemCategory: "FEATURE",
  itemType: UpgradeDeviceItemType.Insurance,
});

/**
 * A missing list price counts as the price itself, so the saving is "0". The difference isn't
 * rounded: 39.99 less 29.99 is written as "10.000000000000004".
 */
export const convertAccessoriesToUpgradeItemsArray = (accessories: Accessory[]): UpgradeAnalyticsItem[] =>
  accessories.map(({ skuId = "", name, price = 0, listPrice = price, accessorySubCategory }) => ({
    itemQty: "1",
    itemSku: skuId,
    itemName: name,
    itemOneTimePrice: String(price),
    itemRackRatePrice: String(listPrice - price),
    itemCategory: accessorySubCategory,
    itemType: UpgradeDeviceItemType.Accessory,
  }));
