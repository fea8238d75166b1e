/*
 * Serves the details from `lumaroProDetails` through the `forGuests` wrapper.
 */
import { forGuests } from "../../frame/routes";
import { lumaroProDetails } from "../fiber/details";

export default forGuests(lumaroProDetails);
