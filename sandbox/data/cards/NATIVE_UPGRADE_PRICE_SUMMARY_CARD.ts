/*
 * Wraps the price summary of the upgrade product page.
 */
import type { Card } from "../../frame/pages";
import { summaryData } from "../upgrade/productPage";

const card: Card = (call) => ({ data: summaryData(call) });

export default card;
