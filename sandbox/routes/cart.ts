import { API_ROUTES } from "@quarvel/core/config/routes";
import type { CartMetaData } from "@quarvel/features/cart";
import { addToCart, cartOf, removeFromCart } from "../data/shop/cart";
import { SHELVES, sell } from "../data/shop/site/sales";
import { CART_ITEMS_PATH, CART_PATH } from "../data/shop/site/storefront";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";

const metaData = (call: GuestCall): CartMetaData => ({
  itemsCount: cartOf(call).lines.length,
  cartSummaryPageURL: CART_PATH,
});

export default defineGuestRoutes({
  [`GET ${API_ROUTES.CART.azureCartMetaData}`]: metaData,

  [`POST ${CART_ITEMS_PATH}/:id`]: (call) => {
    sell(call, call.params.id ?? "", call.body?.forWhom);
    return metaData(call);
  },

  [`DELETE ${CART_ITEMS_PATH}/:id`]: (call) => {
    removeFromCart(call, call.params.id ?? "");
    return metaData(call);
  },

  /** Fills the cart with the first devices of the shelf, as the web shop would: { itemsCount: 2 } */
  "POST /sandbox/cart": (call) => {
    cartOf(call).lines = [];
    const shelf = SHELVES["/buy/phones"]!;
    for (let index = 0; index < call.body.itemsCount; index++) {
      addToCart(call, { kind: "newLine" }, [shelf[index % shelf.length]!]);
    }
    return metaData(call);
  },
});
