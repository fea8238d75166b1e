/*
 * Gives guests the price data of the shop's add-ons page.
 */
import { forGuests } from "../../frame/routes";
import { addOnsPriceData } from "../shop/addOnsPage";

export default forGuests((call) => ({ data: addOnsPriceData(call) }));
