/*
 * Offers a trade-in: for a new line from the call alone, otherwise with the device and the line
 * that the query names.
 */
import { forGuests } from "../../frame/routes";
import { isNewLine } from "../device-page/phone";
import { deviceOf } from "../shop/catalogue/devices";
import { tradeInCardData } from "../trade-in/partner";
import { lineOf } from "../wireless/lines";

export default forGuests((call) => {
  const { customer, query } = call;
  if (isNewLine(call)) return { data: tradeInCardData(call) };
  // `lineOf` gets a call whose customer is known to exist, so a guest or a query without a number
  // leaves the line undefined.
  const line = customer && query.lineNumber ? lineOf({ ...call, customer }, query.lineNumber) : undefined;
  return { data: tradeInCardData(call, deviceOf(query.userDeviceSkuId), line) };
});
