/*
 * Serves the reward card of the fiber product page.
 */
import { rewardCard } from "../fiber/productPage";

export default rewardCard;
