/*
 * Serves the `lumaroProCard` of the fiber add-ons page.
 */
import { lumaroProCard } from "../fiber/addOnsPage";

export default lumaroProCard;
