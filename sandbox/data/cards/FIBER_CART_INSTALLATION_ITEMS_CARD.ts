/*
 * Serves the classic form of the fiber cart's installation items.
 */
import { installationItems } from "../fiber/cartPage";

export default installationItems.classic;
