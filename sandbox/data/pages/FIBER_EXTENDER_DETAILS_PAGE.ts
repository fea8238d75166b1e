/*
 * Exports the page that detailsPage builds for the extender card.
 */
import { detailsPage } from "../fiber/details";

export default detailsPage("FIBER_EXTENDER_DETAILS_CARD", "myQuarvel Fiber Extenders Details Pg");
