/*
 * Passes on the device page's pictures under `variants` instead of `data`.
 */
import { forGuests } from "../../frame/routes";
import { imagesOf } from "../device-page/cards";

export default forGuests((call) => ({ variants: imagesOf(call) }));
