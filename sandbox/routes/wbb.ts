import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { addVelora } from "../data/wbb/cart";
import { eligibility, offerAt } from "../data/wbb/feed";
import { defineRoutes } from "../frame/routes";

const { WBB } = QUERY_API_ROUTES;

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${WBB.feedAndEligibility}`]: eligibility,
  [`POST ${API_EXPERIENCE}${WBB.wbbOffer}`]: offerAt,
  [`POST ${API_EXPERIENCE}${WBB.addItemsV2}`]: addVelora,
  [`POST ${API_EXPERIENCE}${WBB.addItemsV3}`]: addVelora,
});
