/*
 * Serves the tech protection card of the fiber add-ons page.
 */
import { techProtectionCard } from "../fiber/addOnsPage";

export default techProtectionCard;
