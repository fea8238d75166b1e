/*
 * Answers with the summary of the new-device page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { summaryData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: summaryData(call) }));
