import { API_ROUTES } from "@quarvel/core/config/routes";
import { defineRoutes } from "../frame/routes";

interface Cart {
  itemsCount: number;
  cartSummaryPageURL: string;
}

const emptyCart = (): Cart => ({ itemsCount: 0, cartSummaryPageURL: "/buy/cart" });

export default defineRoutes({
  [`GET ${API_ROUTES.CART.azureCartMetaData}`]: ({ state, customer }) =>
    state(`cart of ${customer?.userId}`, emptyCart),

  /** Puts things into the signed-in customer's cart, as the web shop does. */
  "POST /sandbox/cart": ({ state, customer, body }) =>
    Object.assign(state(`cart of ${customer?.userId}`, emptyCart), body),
});
