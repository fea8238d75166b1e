/*
 * Serves the service address card of the cart, not the add-ons page's.
 */
import { serviceAddressCard } from "../fiber/cartPage";

export default serviceAddressCard;
