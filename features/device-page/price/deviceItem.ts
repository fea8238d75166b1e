import { type CartItemId, itemIdOf } from "@quarvel/features/buying/choice";
import { FlowType } from "@quarvel/features/buying/names";

interface DeviceToBuy {
  isAALIntent: boolean;
  commitmentTerm?: string;
  commitmentTermId?: string;
  contractLength?: number | string;
  contractType?: string;
  productId?: string;
  productSKU?: string;
  productKey?: string;
  ctn?: string;
  planGroupId?: string;
  /** The cart's line that the purchase has made already. */
  cartItemId?: CartItemId;
  isNonWirelessUser: boolean;
}

export function getLosgType(isAALIntent: boolean, isNonWirelessUser: boolean): FlowType {
  if (!isAALIntent) return FlowType.UP;
  return isNonWirelessUser ? FlowType.NEW : FlowType.AL;
}

/** The device in a cart's request. The back end reads the fields in the order in which they are written here. */
export function getAgnosticDeviceItem({
  isAALIntent,
  cartItemId,
  isNonWirelessUser,
  ...device
}: DeviceToBuy) {
  return {
    action: isAALIntent && cartItemId ? ("MODIFY" as const) : ("ADD" as const),
    commitmentTerm: device.commitmentTerm,
    commitmentTermId: device.commitmentTermId,
    contractLength: device.contractLength,
    contractType: device.contractType,
    itemType: "DEVICE" as const,
    losgType: getLosgType(isAALIntent, isNonWirelessUser),
    productId: device.productId,
    productGroup: "WIRELESS" as const,
    productSKU: device.productSKU,
    productKey: device.productKey,
    quantity: 1 as const,
    ctn: device.ctn,
    continueCurrentCart: false,
    extraData: { abpoptin: "true" },
    // A first line joins no plans. This request leaves them out then, where those of the other pages send an empty text.
    planGroupId: (!isNonWirelessUser && device.planGroupId) || undefined,
    losgId: cartItemId?.losgid,
    itemId: cartItemId && itemIdOf(cartItemId),
  };
}
