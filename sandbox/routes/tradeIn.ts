import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { checkTradeInImei, tradeInImeiContent } from "../data/trade-in/imeis";
import { makeOffer, partnerOf } from "../data/trade-in/partner";
import { defineGuestRoutes } from "../frame/routes";

const { baseUrl, deviceInfo } = QUERY_API_ROUTES.TRADE_IN_IMEI;

export default defineGuestRoutes({
  [`POST ${API_ROUTES.DEVICE_UPGRADE.hylaOffer}`]: makeOffer,
  [`GET ${baseUrl}/${deviceInfo}`]: tradeInImeiContent,
  [`GET ${API_ROUTES.TRADE_IN_IMEI.deviceImeiValidate}/:imei/details`]: checkTradeInImei,

  /** { answers: "never" } for a partner who fails, { without: "currency" } for cards that lack one of its texts. */
  "POST /sandbox/trade-in": (call) => Object.assign(partnerOf(call), call.body),
});
