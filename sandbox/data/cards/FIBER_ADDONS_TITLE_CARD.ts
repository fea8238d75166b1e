/*
 * Serves the title card of the fiber add-ons page.
 */
import { titleCard } from "../fiber/addOnsPage";

export default titleCard;
