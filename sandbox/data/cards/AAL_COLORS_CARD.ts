/*
 * Answers with the colors of the new-device page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { colorsData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: colorsData(call) }));
