/*
 * Wraps the colour and capacity data of the device page.
 */
import type { Card } from "../../frame/pages";
import { colorCapacityData } from "../device-page/cards";

const card: Card = (call) => {
  const data = colorCapacityData(call);
  // Without data it returns that missing value, not an empty wrapper.
  return data && { data };
};

export default card;
