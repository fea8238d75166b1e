import { API_ROUTES } from "@quarvel/core/config/routes";
import type { CartMetaData } from "@quarvel/features/cart";
import { cartOf, products } from "../data/shop/cart";
import { CART_ITEMS_PATH, CART_PATH } from "../data/shop/storefront";
import { defineGuestRoutes, fail, type GuestCall } from "../frame/routes";

const metaData = (call: GuestCall): CartMetaData => ({
  itemsCount: cartOf(call).items.length,
  cartSummaryPageURL: CART_PATH,
});

export default defineGuestRoutes({
  [`GET ${API_ROUTES.CART.azureCartMetaData}`]: metaData,

  [`POST ${CART_ITEMS_PATH}/:id`]: (call) => {
    const product = products.find(({ id }) => id === call.params.id);
    if (!product) return fail(404);
    cartOf(call).items.push(product.id);
    return metaData(call);
  },

  [`DELETE ${CART_ITEMS_PATH}/:id`]: (call) => {
    const { items } = cartOf(call);
    const place = items.indexOf(call.params.id ?? "");
    if (place >= 0) items.splice(place, 1);
    return metaData(call);
  },

  /** Fills the cart with the first products, as the web shop would: { itemsCount: 2 } */
  "POST /sandbox/cart": (call) => {
    cartOf(call).items = products.slice(0, call.body.itemsCount).map(({ id }) => id);
    return metaData(call);
  },
});
