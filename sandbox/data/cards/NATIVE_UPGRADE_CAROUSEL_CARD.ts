/*
 * Wraps the devices of the upgrade page as card data.
 */
import type { Card } from "../../frame/pages";
import { devicesData } from "../upgrade/productPage";

const card: Card = (call) => ({ data: devicesData(call) });

export default card;
