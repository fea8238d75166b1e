/*
 * Exports the fiber checkout page, passing checkoutPage its three card names.
 */
import { checkoutPage } from "../fiber/cartPage";

export default checkoutPage(
  "BROADBAND_CHECKOUT_SERVICE_ADDRESS_CARD",
  "BROADBAND_CHECKOUT_DELIVERY_ADDRESS_CARD",
  "FIBER_CHECKOUT_PRICE_CARD",
);
