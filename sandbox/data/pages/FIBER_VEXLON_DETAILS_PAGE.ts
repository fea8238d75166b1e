/*
 * Exports the page that detailsPage builds for the Vexlon card.
 */
import { detailsPage } from "../fiber/details";

export default detailsPage("FIBER_VEXLON_DETAILS_CARD", "myQuarvel Fiber Security Details Pg");
