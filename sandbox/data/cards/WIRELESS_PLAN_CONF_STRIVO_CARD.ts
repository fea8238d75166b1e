/*
 * Passes the call to strivoData and returns the result as data.
 */
import { forGuests } from "../../frame/routes";
import { strivoData } from "../shop/planPage";

export default forGuests((call) => ({ data: strivoData(call) }));
