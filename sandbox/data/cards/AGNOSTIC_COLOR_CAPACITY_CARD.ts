/*
 * Sends the colour and capacity data, or no card without it.
 */
import { forGuests } from "../../frame/routes";
import { colorCapacityData } from "../device-page/cards";

export default forGuests((call) => {
  const data = colorCapacityData(call);
  return data && { data };
});
