/*
 * Serves the address card of the fiber product page.
 */
import { addressCard } from "../fiber/productPage";

export default addressCard;
