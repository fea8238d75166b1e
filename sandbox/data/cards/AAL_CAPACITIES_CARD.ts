/*
 * Answers with the capacities of the new-device page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { capacitiesData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: capacitiesData(call) }));
