/*
 * Serves the fact sheet card of the fiber product page.
 */
import { factSheetCard } from "../fiber/productPage";

export default factSheetCard;
