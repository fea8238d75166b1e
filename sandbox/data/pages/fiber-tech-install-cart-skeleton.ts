/*
 * Exports the fiber cart page, passing cartPage its four card names.
 */
import { cartPage } from "../fiber/cartPage";

export default cartPage(
  "FIBER_CART_SERVICE_ADDRESS_CARD",
  "FIBER_CART_INSTALLATION_ITEMS_CARD",
  "FIBER_CART_ADDON_ITEMS_CARD",
  "FIBER_CART_COST_SUMMARY_CARD",
);
