/*
 * Answers with the upgraded device of the add-ons page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { upgradedDeviceData } from "../shop/addOnsPage";

export default forGuests((call) => ({ data: upgradedDeviceData(call) }));
