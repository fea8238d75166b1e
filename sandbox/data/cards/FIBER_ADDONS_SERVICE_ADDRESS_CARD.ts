/*
 * Serves the service address card of the add-ons page, not the cart's.
 */
import { serviceAddressCard } from "../fiber/addOnsPage";

export default serviceAddressCard;
