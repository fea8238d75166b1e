/*
 * Serves the special offers card of the fiber product page.
 */
import { specialOffersCard } from "../fiber/productPage";

export default specialOffersCard;
