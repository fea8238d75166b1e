/*
 * Serves the included services card of the fiber product page.
 */
import { includedServicesCard } from "../fiber/productPage";

export default includedServicesCard;
