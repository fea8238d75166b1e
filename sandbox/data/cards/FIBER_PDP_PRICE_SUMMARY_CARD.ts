/*
 * Serves the price card of the fiber product page.
 */
import { priceCard } from "../fiber/productPage";

export default priceCard;
