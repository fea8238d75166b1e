/*
 * Wraps the details of the upgrade product page as data.
 */
import type { Card } from "../../frame/pages";
import { detailsData } from "../upgrade/productPage";

const card: Card = (call) => ({ data: detailsData(call) });

export default card;
