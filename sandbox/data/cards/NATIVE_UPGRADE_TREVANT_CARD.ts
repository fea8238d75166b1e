/*
 * Wraps what trevantCard returns for this call as card data.
 */
import type { Card } from "../../frame/pages";
import { trevantCard } from "../upgrade/productPage";

const card: Card = (call) => ({ data: trevantCard(call) });

export default card;
