/*
 * Answers with the trade-in partner's card data, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { tradeInCardData } from "../trade-in/partner";

export default forGuests((call) => ({ data: tradeInCardData(call) }));
