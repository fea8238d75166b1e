import { forGuests } from "../../frame/routes";
import { isNewLine } from "../device-page/phone";
import { numberCardAnalytics, numberCardData } from "../shop/numberCard";

/** A line that is upgraded has its number. */
export default forGuests((call) =>
  isNewLine(call) ? { data: numberCardData(call), analytics: numberCardAnalytics } : undefined,
);
