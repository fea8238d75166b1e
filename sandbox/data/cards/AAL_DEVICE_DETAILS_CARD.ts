/*
 * Answers with the device details of the new-device page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { detailsData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: detailsData(call) }));
