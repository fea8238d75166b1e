import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { addVelora, autopayPrices } from "../data/wbb/cart";
import { checkoutAt } from "../data/wbb/checkout";
import { checkCode, sendCode } from "../data/wbb/emailCodes";
import { eligibility, offerAt } from "../data/wbb/feed";
import { identityOf, registerIdentity } from "../data/wbb/identities";
import { orderVelora } from "../data/wbb/order";
import { questionnaire, recommendation } from "../data/wbb/questionnaire";
import { defineRoutes } from "../frame/routes";

const { WBB, IDM, OTP } = QUERY_API_ROUTES;

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${WBB.feedAndEligibility}`]: eligibility,
  [`POST ${API_EXPERIENCE}${WBB.wbbOffer}`]: offerAt,
  [`GET ${API_EXPERIENCE}${WBB.questionnaire}`]: questionnaire,
  [`POST ${API_EXPERIENCE}${WBB.questionnaire}`]: recommendation,
  [`POST ${API_EXPERIENCE}${WBB.addItemsV2}`]: addVelora,
  [`POST ${API_EXPERIENCE}${WBB.addItemsV3}`]: addVelora,
  [`GET ${API_EXPERIENCE}${WBB.checkout}`]: checkoutAt,
  [`GET ${API_EXPERIENCE}${WBB.autopayPrices}`]: autopayPrices,
  [`POST ${API_EXPERIENCE}${WBB.submitOrderV2}`]: orderVelora,

  [`POST ${IDM.baseUrl}/${IDM.searchIdentity}`]: identityOf,
  [`POST ${IDM.baseUrl}/${IDM.registerIdentity}`]: registerIdentity,
  [`POST ${OTP.baseUrl}/${OTP.generatePin}`]: sendCode,
  [`POST ${OTP.baseUrl}/${OTP.validatePin}`]: checkCode,
});
