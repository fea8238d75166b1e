/*
 * Answers with the promotions that the device page's `promotionsFor` finds for the call.
 */
import { forGuests } from "../../frame/routes";
import { promotionsFor } from "../device-page/cards";

export default forGuests((call) => ({ data: promotionsFor(call) }));
