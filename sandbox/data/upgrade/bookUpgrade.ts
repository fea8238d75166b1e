/*
 * Turns an upgrade request into one cart entry and answers with the way to checkout. The line is
 * looked up and passes the checks on its owner, its lock and its standing before the chosen device
 * is priced. Extras from the request become cart items through alongWith, and credits are worked
 * in over the finished list. The cart is touched last, so a request refused on the way adds
 * nothing to it.
 */
import { NativeUrl } from "@quarvel/core/types";
import type {
  UpgradeOrderAnswer,
  UpgradeOrderItem,
  UpgradeOrderRequest,
} from "@quarvel/features/upgrade/order/hand-off";
import { accountOfLine, own } from "../../frame/guards";
import { speaking } from "../../frame/language";
import { type Call, refuse } from "../../frame/routes";
import { addToCart } from "../shop/cart";
import { accessories } from "../shop/catalogue/accessories";
import {
  accessoryItem,
  deviceItem,
  endOfProtection,
  type Item,
  serviceItem,
  tradeInItem,
  withCreditsInPrice,
} from "../shop/catalogue/items";
import { protections } from "../shop/catalogue/plans";
import { refuseForLocked } from "../shop/orders";
import { CHECKOUT_PATH } from "../shop/site/parts";
import { sellable } from "../shop/stock";
import { tradeInFor } from "../shop/tradeIns";
import { paymentOf } from "../shop/variants";
import { lineOf } from "../wireless/lines";
import { standingOf } from "./eligibility";

/** Puts a line's new phone, with all that was chosen along with it, into the cart. */
export function bookUpgrade(call: Call): UpgradeOrderAnswer {
  const { itemsList, insuranceIntentIndicator, hylaTradeInIntentIndicator }: UpgradeOrderRequest = call.body;
  const bought = itemsList.find(({ itemType }) => itemType === "DEVICE") ?? refuse(400);
  const { ctn } = bought;
  const line = lineOf(call, ctn);
  // A ban in the query has to be the line's own: for any other, own receives undefined in place of
  // the line.
  own([line].find(({ ban }) => !call.query.ban || ban === call.query.ban));
  refuseForLocked(call, [{ owner: { kind: "number", ctn } }]);
  const { status, banner } = standingOf(call, line);
  if (status === "NONE_ELIGIBLE") {
    const errorTitle = speaking(call)("This line can't upgrade now", "Esta línea no puede renovar ahora");
    // This relies on refuse not coming back, as nothing returns after it and the booking would go
    // on.
    refuse(409, { errorTitle, errorMessage: `${banner[call.language]}.` });
  }
  const device = sellable(call, bought.productSKU);
  const payment = paymentOf(bought.contractType);
  if (!device.payments.includes(payment)) refuse(400, { error: { errorId: "NOT_SOLD_LIKE_THIS" } });
  // The DEVICE entry is in itemsList too, but alongWith gives nothing for it, so the phone isn't
  // added twice. Protection ends only on an explicit false: a request that leaves the indicator
  // out keeps it.
  const items = withCreditsInPrice([
    deviceItem(device, payment),
    ...itemsList.flatMap((item) => alongWith(item)),
    ...(hylaTradeInIntentIndicator ? [tradeInItem("", undefined, 0)] : []),
    ...(line.protection && insuranceIntentIndicator === false ? [endOfProtection(line.protection)] : []),
  ]);
  const { id } = addToCart(call, { kind: "number", ctn }, items);
  return {
    success: true,
    losgIds: id,
    handOffURL: `${CHECKOUT_PATH}?line=${id}`,
    nextStep: { url: NativeUrl.WIRELESS_ADDONS, params: { losgId: id } },
    report: { Attributes: { flow: "upgrade", accountType: accountOfLine(call.customer, ctn).type } },
  };
}

/**
 * Gives a list so that flatMap can drop what yields nothing, such as an unknown accessory or
 * protection id.
 */
function alongWith({ itemType, productId, hylaTradeInInfo }: UpgradeOrderItem): Item[] {
  switch (itemType) {
    case "ACCESSORY":
      return accessories.filter(({ id }) => id === productId).map(accessoryItem);
    case "FEATURE":
      return protections
        .filter(({ id }) => id === productId)
        .map((protection) => serviceItem("protection", protection));
    case "hardgoodtradein":
      return [tradeInFor(productId ?? "", hylaTradeInInfo)];
    default:
      return [];
  }
}
