import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config";
import { getAppSelector } from "@quarvel/core/store";
import {
  type CartItemId,
  type NumberFields,
  numberFieldsOf,
  selectNewDevicePurchase,
} from "@quarvel/features/buying/choice";
import { AddOnCardFlowTypes } from "@quarvel/features/buying/names";
import { fitAddOns } from "./addAddOns";
import { addLineToCart } from "./addLine";
import type { CartOutcome } from "./sendToCart";

/** The phone that is handed in, as far as the cart is told of it. */
export interface PhoneInTrade {
  brandName?: string;
  modelDetails?: { name?: string; image?: string };
}

interface NewDeviceToAdd {
  skuId: string;
  productKey: string | undefined;
  /** The device's one item, for the cart's line that it changes or for another one. */
  itemFor: (line: CartItemId | undefined) => object;
  hylaTradeInInfo?: PhoneInTrade;
  /** The line opens the customer's first wireless account. */
  isNonWirelessUser: boolean;
}

/** The request that puts a phone on a new line: its one item, the line's number and the phone in trade. */
export const newDeviceRequestOf = (item: object, number: NumberFields, hylaTradeInInfo?: PhoneInTrade) => ({
  itemsList: [item],
  serviceContext: { salesChannel: "WEB", salesChannelType: "NATIVEAPP" },
  shoppingContext: {
    paymentType: "postpaid",
    ...(hylaTradeInInfo && {
      hylaImageUrl: hylaTradeInInfo.modelDetails?.image,
      make: hylaTradeInInfo.brandName,
      model: hylaTradeInInfo.modelDetails?.name,
      hylaTradeInInfo,
    }),
  },
  hylaPortInIntentRejected: false,
  // The upgrade's order has a capital T here.
  hylatradeInIntentIndicator: !!hylaTradeInInfo,
  ...number,
});

/** Puts a new phone on a new line, with the number that was chosen for it, and answers with the cart's line. */
export async function addNewDeviceToCart({
  skuId,
  productKey,
  itemFor,
  hylaTradeInInfo,
  isNonWirelessUser,
}: NewDeviceToAdd): Promise<CartOutcome<string>> {
  // At the press: another purchase may begin while the cart is read.
  const number = numberFieldsOf(getAppSelector(selectNewDevicePurchase));
  const outcome = await addLineToCart({
    purchase: "newDevice",
    skuId,
    productKey,
    path: `${API_EXPERIENCE}/v1/${QUERY_API_ROUTES.BUY_A_NEW_DEVICE.addToCartDirect}`,
    bodyFor: (line) => newDeviceRequestOf(itemFor(line), number, hylaTradeInInfo),
  });
  if (outcome.kind !== "added") return outcome;
  const flowType = AddOnCardFlowTypes.AAL;
  const isFit = await fitAddOns({ losgId: outcome.added, flowType, productKey, isNonWirelessUser });
  return { ...outcome, areExtrasOpen: !isFit };
}
