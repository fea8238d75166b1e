/*
 * Wraps the models data that the device page builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { modelsData } from "../device-page/cards";

export default forGuests((call) => ({ data: modelsData(call) }));
