import { type UpgradeAnalyticsItem, UpgradeDeviceItemType } from "./analyticsItems";

/** Reporting reads these letter for letter: each segment ends in a comma, and what is missing leaves its place empty. */

interface ProductDetails {
  items: UpgradeAnalyticsItem[];
  /** The phone under the upgrade programme, where it can be had so. */
  trevantItems?: UpgradeAnalyticsItem[];
  /** Of an offer for those who may upgrade early. */
  cpopOfferId?: string;
}

export function getProductValue({ items, trevantItems = [], cpopOfferId = "" }: ProductDetails): string {
  const [device, ...others] = items;
  if (!device) return "";
  const { itemSku, itemQty, itemTradeInType, promotionCode = "" } = device;
  const tradeIn = itemTradeInType ? `${itemTradeInType}|` : "";
  const first = `;${itemSku};${itemQty};;scAdd|event52=${itemQty};eVar204=${cpopOfferId};${tradeIn}eVar22=${promotionCode},`;
  const trevant = trevantItems.length > 0 ? `,${trevantItems.map(getTrevantProductItem).join("")}` : "";
  return first + others.map(getProductDataItemData).join("") + trevant;
}

function getProductDataItemData(item: UpgradeAnalyticsItem): string {
  const { itemSku, itemQty, itemType, itemRackRatePrice = "", promotionCode = "" } = item;
  return itemType === UpgradeDeviceItemType.Accessory
    ? `;${itemSku};${itemQty};${itemRackRatePrice};scAdd|event52=${itemQty},`
    : `;${itemSku};${itemQty};;scAdd|event52=${itemQty};eVar22=${promotionCode},`;
}

function getTrevantProductItem(item: UpgradeAnalyticsItem): string {
  const { itemSku, itemQty, itemTrevantOfferId = "", promotionCode = "" } = item;
  const { itemUpgradeTypeSelected = "", itemTradeInType = "" } = item;
  const offer = [itemTrevantOfferId, itemUpgradeTypeSelected, itemTradeInType].join("~~");
  return `;${itemSku};${itemQty};;scAdd|event52=${itemQty};eVar204=${offer}~~~|eVar22=${promotionCode},`;
}
