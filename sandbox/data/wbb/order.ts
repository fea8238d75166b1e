import type { WbbOrderAnswer, WbbOrderRequest } from "@quarvel/features/wbb/checkout";
import { type Call, refuse } from "../../frame/routes";
import { ledgerOf } from "../ledger/ledger";
import { declineOfMethod } from "../ledger/testCards";
import { lineInCart } from "../shop/cart";
import { cartHasChanged, placedOrder, placeOrder } from "../shop/orders";
import { buyersMethodsOf } from "./buyersMethods";

/** Orders what lies in the cart. Sent again, it is the same order with the same number. */
export function orderVelora(call: Call): WbbOrderAnswer {
  const { cartId, paymentMethodId, isAutopay }: WbbOrderRequest = call.body;
  const placed = placedOrder(call, [cartId]);
  if (placed) return { customerOrderId: placed.orderNumber };

  if (!lineInCart(call, cartId)) return cartHasChanged(call);
  const method = buyersMethodsOf(call).find(({ id }) => id === paymentMethodId);
  const decline = declineOfMethod(call, method);
  if (!method || decline) return refuse(402, decline);
  const { orderNumber } = placeOrder(call, [cartId], isAutopay ? method : undefined);
  // The account that the order has made keeps it, also for who pays each bill by hand.
  const ledger = ledgerOf(call, call.customer.accounts.at(-1)!);
  ledger.methods = [method, ...ledger.methods.filter(({ id }) => id !== method.id)];
  return { customerOrderId: orderNumber };
}
