/*
 * Wraps the data that the device page's `trevantData` builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { trevantData } from "../device-page/cards";

export default forGuests((call) => ({ data: trevantData(call) }));
