/*
 * Exports the page that detailsPage builds for the Lumaro Pro card.
 */
import { detailsPage } from "../fiber/details";

export default detailsPage("FIBER_LUMARO_PRO_DETAILS_CARD", "myQuarvel Fiber Lumaro Pro Details Pg");
