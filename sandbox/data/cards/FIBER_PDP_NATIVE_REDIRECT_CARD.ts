/*
 * Serves the redirect card of the fiber product page.
 */
import { redirectCard } from "../fiber/productPage";

export default redirectCard;
