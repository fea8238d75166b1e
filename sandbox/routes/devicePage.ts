import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { eligibilityOfLink, eligibilityOfPage } from "../data/device-page/eligibility";
import { defineGuestRoutes } from "../frame/routes";

const { baseUrl, eligibility, spoEnhanced } = QUERY_API_ROUTES.AGNOSTIC_ELIGIBILITY;

export default defineGuestRoutes({
  [`POST ${baseUrl}/${eligibility}`]: eligibilityOfLink,
  [`POST ${baseUrl}/${spoEnhanced}`]: eligibilityOfPage,
});
