/*
 * Serves the extenders card of the fiber add-ons page.
 */
import { extendersCard } from "../fiber/addOnsPage";

export default extendersCard;
