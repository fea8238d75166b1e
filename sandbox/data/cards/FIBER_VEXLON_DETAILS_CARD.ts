/*
 * Serves the details from `vexlonDetails`, which come from the broadband module.
 */
import { forGuests } from "../../frame/routes";
import { vexlonDetails } from "../broadband/details";

export default forGuests(vexlonDetails);
