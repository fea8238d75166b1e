/*
 * Sends the intent data, or no card when the builder has none.
 */
import { forGuests } from "../../frame/routes";
import { intentData } from "../device-page/cards";

export default forGuests((call) => {
  const data = intentData(call);
  return data && { data };
});
