/*
 * Answers a call with what factSheetData makes of it, as data.
 */
import { forGuests } from "../../frame/routes";
import { factSheetData } from "../shop/planPage";

export default forGuests((call) => ({ data: factSheetData(call) }));
