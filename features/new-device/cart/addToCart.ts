import { type CartItemId, itemIdOf, type LinePurchase } from "@quarvel/features/buying/choice";
import { FlowType, PaymentOptionType, SelectedInstallment } from "@quarvel/features/buying/names";
import { contractOf, type PriceRecord } from "@quarvel/features/buying/price";
import { addNewDeviceToCart, type CartOutcome } from "@quarvel/features/buying/to-cart";
import type { HylaTradeInInfo } from "@quarvel/features/trade-in/option";

/** A phone for a new line, as the customer has put it together. */
export interface DeviceToAdd {
  skuId?: string;
  productId?: string;
  /** By which the catalogue opened the phone. */
  productKey?: string;
  hylaTradeInInfo?: HylaTradeInInfo;
  selectedPrice?: PriceRecord;
  selectedInstallment?: PaymentOptionType;
  planGroupId?: string;
  /** The line opens the customer's first wireless account. */
  isNonWirelessUser: boolean;
  purchase: LinePurchase;
}

/** Puts the phone on a line of the cart, or changes the line that this purchase has there, and answers with its id. */
export const addToCart = (device: DeviceToAdd): Promise<CartOutcome<string>> =>
  addNewDeviceToCart({
    skuId: device.skuId ?? "",
    productKey: device.productKey,
    itemFor: (line) => itemOf(device, line),
    hylaTradeInInfo: device.hylaTradeInInfo,
    isNonWirelessUser: device.isNonWirelessUser,
  });

export function itemOf(device: Omit<DeviceToAdd, "purchase">, line?: CartItemId) {
  const { skuId = "", productId = "", planGroupId = "", isNonWirelessUser } = device;
  const { commitmentTerm = "", commitmentTermId = "", contractLength = 0 } = contractOf(device.selectedPrice);
  return {
    continueCurrentCart: false,
    productId,
    productGroup: "WIRELESS",
    productSKU: skuId,
    quantity: 1,
    action: line ? "MODIFY" : "ADD",
    commitmentTerm,
    commitmentTermId,
    contractLength,
    contractType:
      device.selectedInstallment === PaymentOptionType.INSTALLMENT
        ? SelectedInstallment.MONTHLY
        : SelectedInstallment.ONETIME,
    itemType: "DEVICE",
    losgType: isNonWirelessUser ? FlowType.NEW : FlowType.AL,
    extraData: { abpoptin: "true" },
    planGroupId: isNonWirelessUser ? "" : planGroupId,
    ...(line && { losgId: line.losgid, itemId: itemIdOf(line) }),
  };
}
