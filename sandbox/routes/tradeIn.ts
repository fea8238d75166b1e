import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { checkTradeInImei, tradeInImeiContent } from "../data/trade-in/imeis";
import { makeOffer, partnerOf, tradeInCardData } from "../data/trade-in/partner";
import { defineGuestRoutes } from "../frame/routes";

const { baseUrl, deviceInfo } = QUERY_API_ROUTES.TRADE_IN_IMEI;

export default defineGuestRoutes({
  [`POST ${API_ROUTES.DEVICE_UPGRADE.hylaOffer}`]: makeOffer,
  [`GET ${baseUrl}/${deviceInfo}`]: tradeInImeiContent,
  [`GET ${API_ROUTES.TRADE_IN_IMEI.deviceImeiValidate}/:imei/details`]: checkTradeInImei,

  /**
   * { answers: "never" } for a partner who fails, { without: "currency" } for cards that lack one of its texts.
   * Answers with a card's data, for the phone that `inHand` names.
   */
  "POST /sandbox/trade-in": (call) => {
    const { inHand, ...partner } = call.body;
    Object.assign(partnerOf(call), partner);
    return tradeInCardData(call, inHand);
  },
});
