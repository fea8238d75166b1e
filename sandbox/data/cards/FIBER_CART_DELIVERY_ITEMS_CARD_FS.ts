/*
 * Serves the newer form of the fiber cart's delivery items.
 */
import { deliveryItems } from "../fiber/cartPage";

export default deliveryItems.newer;
