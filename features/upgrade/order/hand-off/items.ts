/*
 * Turns what was chosen on an upgrade page into the items of its order, with one builder for each
 * kind of thing. The builders are pure and fill gaps with defaults instead of throwing, so they
 * also make an item out of nothing. Whether an item belongs in the order has to be settled before
 * they are called; for a trade-in there is a check here that tells.
 */
import { FlowType } from "@quarvel/features/buying/names";
import type { PriceRecord } from "@quarvel/features/buying/price";
import type { HylaTradeInInfo, SelectedTradeIn } from "@quarvel/features/trade-in/option";
import type { NativeUpgradePdpContext } from "./context";

const SHARED = { action: "ADD", losgType: FlowType.UP, productGroup: "WIRELESS", quantity: 1 } as const;
/**
 * Taken apart so that each builder can put every field in its own place. Spreading `SHARED` would
 * set the four side by side and change the order in the JSON.
 */
const { action, losgType, productGroup, quantity } = SHARED;

/** One thing of an upgrade's order. The back end reads the fields in the order in which they are written here. */
export interface UpgradeOrderItem {
  /**
   * The order that is sent comes from the object literals in the builders; moving fields in this
   * interface alone changes nothing.
   */
  action: "ADD";
  itemType: "DEVICE" | "hardgoodtradein" | "ACCESSORY" | "FEATURE";
  losgType: "UP";
  productGroup: "WIRELESS";
  quantity: 1;
  ctn: string;
  productId?: string;
  productSKU?: string;
  productKey?: string;
  offerId?: string;
  commitmentTerm?: string;
  commitmentTermId?: string;
  contractLength?: number;
  contractType?: string;
  hylaImageUrl?: string;
  make?: string;
  model?: string;
  hylaTradeInInfo?: {
    modelCode?: string;
    capacity?: string;
    tradeInDeviceCondition?: unknown;
    questions?: unknown[];
    modelPrice?: unknown;
  };
}

interface DeviceToOrder {
  priceDetails: PriceRecord | undefined;
  subscriber: string | undefined;
  productId: string | undefined;
  selectedSku: string | undefined;
  productKey: string | undefined;
}

export function getDeviceItem({
  priceDetails: { commitmentTerm = "", commitmentTermId = "", contractLength, contractType = "" } = {},
  subscriber = "",
  productId,
  selectedSku,
  productKey = "",
}: DeviceToOrder): UpgradeOrderItem {
  // The contract length may come as text, so "36" becomes 36. Without one the result is NaN, which
  // JSON writes as null. An undefined `productId` or `selectedSku` drops out of the JSON together
  // with its key, unlike the fields that default to an empty string.
  return {
    action,
    commitmentTerm,
    commitmentTermId,
    contractLength: Number(contractLength),
    contractType,
    itemType: "DEVICE",
    losgType,
    ctn: subscriber,
    productId,
    productGroup,
    productSKU: selectedSku,
    productKey,
    quantity,
  };
}

export function getTradeInCartItem(
  subscriber = "",
  { hylaTradeInInfo }: Partial<SelectedTradeIn> = {},
): UpgradeOrderItem {
  const info: Partial<HylaTradeInInfo> = hylaTradeInInfo ?? {};
  const { hylaOfferCode = "", brandName = "", capacity, tradeInDeviceCondition, questions } = info;
  const { name = "", modelCode = "", modelPrice, image = "" } = info.modelDetails ?? {};
  // The offer code serves as both `offerId` and `productId`, and the SKU is "NA" even if the
  // trade-in info has one.
  return {
    action,
    itemType: "hardgoodtradein",
    losgType,
    offerId: hylaOfferCode,
    productGroup,
    productSKU: "NA",
    ctn: subscriber,
    productId: hylaOfferCode,
    quantity,
    hylaImageUrl: image,
    make: brandName,
    model: name,
    hylaTradeInInfo: { modelCode, capacity, tradeInDeviceCondition, questions, modelPrice },
  };
}

/**
 * Keeps the order of the selection and gives an empty list without one. The same accessory twice
 * becomes two items of quantity 1, and `isValid` is not looked at.
 */
export const getAccessoriesCartItems = ({
  subscriber = "",
  selectedAccessory,
}: Pick<NativeUpgradePdpContext, "subscriber" | "selectedAccessory">): UpgradeOrderItem[] =>
  (selectedAccessory?.selectedAccessories ?? []).map(({ productId = "", skuId = "" }) => ({
    action,
    productId,
    itemType: "ACCESSORY",
    losgType,
    ctn: subscriber,
    offerId: productId,
    productGroup,
    productSKU: skuId,
    quantity,
  }));

/**
 * Knows nothing of declined protection: "none" with "no_thanks" would become an item like any
 * other, so the caller has to leave it out.
 */
export const getInsuranceCartItem = (
  subscriber = "",
  { skuId = "", offerId = "" }: NonNullable<NativeUpgradePdpContext["selectedInsurance"]> = {},
): UpgradeOrderItem => ({
  action,
  itemType: "FEATURE",
  losgType,
  productGroup,
  ctn: subscriber,
  quantity,
  productSKU: skuId,
  productId: offerId,
});

/**
 * Needs a price above zero as well as an offer code: 480 with "H-1" pays, 0 with "H-1" doesn't,
 * nor does a missing trade-in.
 */
export const paysForTradeIn = ({
  tradeInPrice = 0,
  hylaTradeInInfo,
}: Partial<SelectedTradeIn> = {}): boolean => tradeInPrice > 0 && !!hylaTradeInInfo?.hylaOfferCode;
