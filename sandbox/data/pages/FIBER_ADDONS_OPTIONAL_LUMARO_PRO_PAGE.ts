/*
 * Exports the add-ons page that addOnsPage builds when passed true.
 */
import { addOnsPage } from "../fiber/addOnsPage";

export default addOnsPage(true);
