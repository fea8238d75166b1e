/*
 * Wraps the specification data of the upgrade product page.
 */
import type { Card } from "../../frame/pages";
import { specificationData } from "../upgrade/productPage";

const card: Card = (call) => ({ data: specificationData(call) });

export default card;
