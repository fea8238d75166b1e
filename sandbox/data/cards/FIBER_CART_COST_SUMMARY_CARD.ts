/*
 * Serves the cost summary of the cart, not the add-ons page's.
 */
import { costSummaryCard } from "../fiber/cartPage";

export default costSummaryCard;
