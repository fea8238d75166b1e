/*
 * Passes on the accessories data, with the flag isShowAccessoriesCard switched on.
 */
import type { Card } from "../../frame/pages";
import { accessoriesData } from "../shop/addOnsPage";

const card: Card = (call) => ({ data: { ...accessoriesData(call), isShowAccessoriesCard: true } });

export default card;
