/*
 * Wraps the promotions that the new device page builds for the call.
 */
import { forGuests } from "../../frame/routes";
import { promotionsData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: promotionsData(call) }));
