/*
 * Broadband checkout shows the same delivery address card as the fiber cart.
 */
import { deliveryAddressCard } from "../fiber/cartPage";

export default deliveryAddressCard;
