/*
 * Serves the internet card of the fiber product page.
 */
import { internetCard } from "../fiber/productPage";

export default internetCard;
