/*
 * Wraps the legal data that the device page builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { legalData } from "../device-page/cards";

export default forGuests((call) => ({ data: legalData(call) }));
