/*
 * Gives guests the protection data of the shop's add-ons page.
 */
import { forGuests } from "../../frame/routes";
import { protectionData } from "../shop/addOnsPage";

export default forGuests((call) => ({ data: protectionData(call) }));
