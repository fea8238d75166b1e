/*
 * Wraps the fulfillment data that the device page builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { fulfillmentData } from "../device-page/cards";

export default forGuests((call) => ({ data: fulfillmentData(call) }));
