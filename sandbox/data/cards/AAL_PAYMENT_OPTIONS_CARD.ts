/*
 * Answers with the payment options of the new-device page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { paymentData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: paymentData(call) }));
