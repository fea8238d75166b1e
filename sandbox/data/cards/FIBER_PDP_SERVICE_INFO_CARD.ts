/*
 * Serves the service information card of the fiber product page.
 */
import { serviceInfoCard } from "../fiber/productPage";

export default serviceInfoCard;
