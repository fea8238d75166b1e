/*
 * Answers with the accessories of the add-ons page, through forGuests.
 */
import { forGuests } from "../../frame/routes";
import { accessoriesData } from "../shop/addOnsPage";

export default forGuests((call) => ({ data: accessoriesData(call) }));
