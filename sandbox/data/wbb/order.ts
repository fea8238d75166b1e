import type { WbbOrderAnswer, WbbOrderRequest } from "@quarvel/features/wbb/checkout";
import { type Call, refuse } from "../../frame/routes";
import { ledgerOf } from "../ledger/ledger";
import { declineOfMethod } from "../ledger/testCards";
import type { StoredMethod } from "../ledger/types";
import { lineInCart, replaceItems } from "../shop/cart";
import { internetExtras, internetPlans } from "../shop/catalogue/internet";
import { internetExtraItem } from "../shop/catalogue/items";
import { cartHasChanged, placedOrder, placeOrder } from "../shop/orders";
import { buyersMethodsOf } from "./buyersMethods";

/** Orders what lies in the cart. Sent again, it is the same order with the same number. */
export function orderVelora(call: Call): WbbOrderAnswer {
  const { cartId, paymentMethodId, isAutopay }: WbbOrderRequest = call.body;
  const placed = placedOrder(call, [cartId]);
  if (placed) return { customerOrderId: placed.orderNumber };

  const line = lineInCart(call, cartId) ?? cartHasChanged(call);
  const method = buyersMethodsOf(call).find(({ id }) => id === paymentMethodId);
  const decline = declineOfMethod(call, method);
  if (!method || decline) return refuse(402, decline);
  if (!isAutopay) {
    const others = line.items.filter(({ kind }) => kind === "internetExtra");
    const { veloraByHand } = internetExtras;
    replaceItems(
      line,
      ["internetExtra"],
      [...others, internetExtraItem(veloraByHand, internetPlans.velora.id)],
    );
  }
  const { orderNumber } = placeOrder(call, [cartId]);
  payWith(call, method, isAutopay);
  return { customerOrderId: orderNumber };
}

/** The new account, which the order has made, is paid with what its buyer chose. */
function payWith(call: Call, method: StoredMethod, isAutopay: boolean) {
  const ledger = ledgerOf(call, call.customer.accounts.at(-1)!);
  ledger.methods = [method, ...ledger.methods.filter(({ id }) => id !== method.id)];
  ledger.autopayMethodId = isAutopay ? method.id : undefined;
  ledger.isPricedWithAutopay = isAutopay;
}
