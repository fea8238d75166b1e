import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { homeOf } from "../data/household/households";
import { billingUsage, hourlyUsage, last31DaysUsage } from "../data/internet-usage/answers";
import { defineRoutes } from "../frame/routes";

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.dataUsage}`]: (call) =>
    hourlyUsage(call, homeOf(call, call.account), call.query.days === "7" ? 7 : 1),
  [`GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.billingData}`]: (call) =>
    billingUsage(call, homeOf(call, call.account)),
  [`GET ${API_EXPERIENCE}${API_ROUTES.USAGE.internetUsage}`]: (call) =>
    last31DaysUsage(call, homeOf(call, call.account)),
});
