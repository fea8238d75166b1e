/*
 * Serves the installation card of the fiber add-ons page.
 */
import { installationCard } from "../fiber/addOnsPage";

export default installationCard;
