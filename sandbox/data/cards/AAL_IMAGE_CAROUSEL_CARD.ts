/*
 * Answers with the images of the new-device page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { imagesData } from "../new-device/devicePage";

export default forGuests((call) => ({ data: imagesData(call) }));
