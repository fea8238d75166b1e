/*
 * Serves the list of what fiber includes through the `forGuests` wrapper.
 */
import { forGuests } from "../../frame/routes";
import { whatsIncluded } from "../fiber/details";

export default forGuests(whatsIncluded);
