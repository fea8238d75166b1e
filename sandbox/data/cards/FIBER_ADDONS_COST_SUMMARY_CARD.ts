/*
 * Serves the cost summary of the fiber add-ons page.
 */
import { costSummaryCard } from "../fiber/addOnsPage";

export default costSummaryCard;
