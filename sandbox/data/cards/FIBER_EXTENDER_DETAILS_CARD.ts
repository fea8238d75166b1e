/*
 * Serves the extender details, which come from the broadband module.
 */
import { forGuests } from "../../frame/routes";
import { extendersDetails } from "../broadband/details";

export default forGuests(extendersDetails);
