/*
 * Serves the `vexlonCard` of the fiber add-ons page.
 */
import { vexlonCard } from "../fiber/addOnsPage";

export default vexlonCard;
