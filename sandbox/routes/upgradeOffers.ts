import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { offerFeedOf } from "../data/device-hub/offerFeed";
import { defineRoutes } from "../frame/routes";

const { baseUrl, offerFeed } = QUERY_API_ROUTES.TREVANT_OFFERS;

export default defineRoutes({ [`GET ${baseUrl}/${offerFeed}`]: offerFeedOf });
