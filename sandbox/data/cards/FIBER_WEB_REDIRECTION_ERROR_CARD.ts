/*
 * Serves the web redirection card of the fiber product page.
 */
import { webRedirectionCard } from "../fiber/productPage";

export default webRedirectionCard;
