/*
 * Calls the product page's builder with `true` to make the plan selection card.
 */
import { planSelectionCard } from "../fiber/productPage";

export default planSelectionCard(true);
