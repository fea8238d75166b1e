/*
 * Wraps the installments data that the device page builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { installmentsData } from "../device-page/cards";

export default forGuests((call) => ({ data: installmentsData(call) }));
