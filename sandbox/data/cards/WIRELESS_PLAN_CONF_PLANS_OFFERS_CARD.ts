/*
 * Hands the result of plansData for the call over as data.
 */
import { forGuests } from "../../frame/routes";
import { plansData } from "../shop/planPage";

export default forGuests((call) => ({ data: plansData(call) }));
