/*
 * Wraps the trade-in data of the upgrade product page.
 */
import type { Card } from "../../frame/pages";
import { tradeInData } from "../upgrade/productPage";

const card: Card = (call) => ({ data: tradeInData(call) });

export default card;
