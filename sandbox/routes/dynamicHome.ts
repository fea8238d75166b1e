import { API_ROUTES } from "@quarvel/core/config/routes";
import { dismissedCardsOf } from "../data/dynamic-home/forYou";
import { defineRoutes } from "../frame/routes";

export default defineRoutes({
  [`POST ${API_ROUTES.SKELETON_PAGE.dismissCard}`]: (call) => {
    dismissedCardsOf(call).add(String(call.body.id));
    return {};
  },
});
