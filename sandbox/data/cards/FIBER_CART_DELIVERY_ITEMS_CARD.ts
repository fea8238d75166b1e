/*
 * Serves the classic form of the delivery items; a newer one exists.
 */
import { deliveryItems } from "../fiber/cartPage";

export default deliveryItems.classic;
