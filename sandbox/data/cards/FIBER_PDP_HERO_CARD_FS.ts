/*
 * Serves the hero card of the fiber product page.
 */
import { heroCard } from "../fiber/productPage";

export default heroCard;
