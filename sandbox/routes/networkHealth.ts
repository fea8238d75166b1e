/*
 * Passes the posted body, with the call it came in, to ratingOf and answers with the result.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { ratingOf } from "../data/gateway/rating";
import { defineRoutes } from "../frame/routes";

const { baseUrl, rating } = QUERY_API_ROUTES.NETWORK_HEALTH;

export default defineRoutes({
  [`POST ${baseUrl}/${rating}`]: (call) => ratingOf(call, call.body),
});
