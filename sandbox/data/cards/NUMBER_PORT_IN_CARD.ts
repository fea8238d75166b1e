/*
 * Shows the number card, with its reports, to guests too.
 */
import { forGuests } from "../../frame/routes";
import { numberCardAnalytics, numberCardData } from "../shop/numberCard";

export default forGuests((call) => ({ data: numberCardData(call), analytics: numberCardAnalytics }));
