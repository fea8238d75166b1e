/*
 * Serves the checkout price card, which the cart page's module builds.
 */
import { checkoutPriceCard } from "../fiber/cartPage";

export default checkoutPriceCard;
