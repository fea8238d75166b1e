/*
 * Wraps the price summary that the device page builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { priceSummaryData } from "../device-page/cards";

export default forGuests((call) => ({ data: priceSummaryData(call) }));
