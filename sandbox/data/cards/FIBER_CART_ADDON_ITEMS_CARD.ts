/*
 * Serves the classic form of the fiber cart's add-on items.
 */
import { addonItems } from "../fiber/cartPage";

export default addonItems.classic;
