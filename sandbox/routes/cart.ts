import { API_ROUTES } from "@quarvel/core/config/routes";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";

/** Guests have a cart too. */
const cartOf = ({ state, customer }: GuestCall) =>
  state(`cart of ${customer?.userId}`, () => ({ itemsCount: 0, cartSummaryPageURL: "/buy/cart" }));

export default defineGuestRoutes({
  [`GET ${API_ROUTES.CART.azureCartMetaData}`]: cartOf,

  /** Puts things into the cart, as the web shop does. */
  "POST /sandbox/cart": (call) => Object.assign(cartOf(call), call.body),
});
