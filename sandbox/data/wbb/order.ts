import type { WbbOrderAnswer, WbbOrderRequest } from "@quarvel/features/wbb/checkout";
import { type Call, refuse } from "../../frame/routes";
import { ledgerOf } from "../ledger/ledger";
import { declineOfMethod } from "../ledger/testCards";
import { cartHasChanged, ordersOf, placeOrder } from "../shop/orders";
import { buyersMethodsOf } from "./buyersMethods";
import { veloraInCart } from "./cart";

/** Orders what lies in the cart. Sent again, it is the same order with the same number. */
export function orderVelora(call: Call): WbbOrderAnswer {
  const { serviceAddressId = "", paymentMethodId, isAutopay }: WbbOrderRequest = call.body;
  const line = veloraInCart(call, { glid: serviceAddressId });
  if (!line) {
    const placed = ordersOf(call).find(({ lines }) =>
      lines.some(({ owner }) => owner.kind === "address" && owner.glid === serviceAddressId),
    );
    return placed ? { customerOrderId: placed.orderNumber } : cartHasChanged(call);
  }
  const method = buyersMethodsOf(call).find(({ id }) => id === paymentMethodId);
  const decline = declineOfMethod(call, method);
  if (!method || decline) return refuse(402, decline);
  const { orderNumber } = placeOrder(call, [line.id], isAutopay ? method : undefined);
  // The account that the order has made keeps it, also for whoever pays each bill by hand.
  const ledger = ledgerOf(call, call.customer.accounts.at(-1)!);
  ledger.methods = [method, ...ledger.methods.filter(({ id }) => id !== method.id)];
  return { customerOrderId: orderNumber };
}
