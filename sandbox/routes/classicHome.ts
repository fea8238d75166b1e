/*
 * Gives the classic home page its welcome messages and its pictures, the latter to guests too.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { OVERVIEW_PICTURES_PATH, overviewPicture } from "../data/overview/pictures";
import { welcomeMessagesOf } from "../data/overview/welcomeMessages";
import { defineRoutes, fail, forGuests, text } from "../frame/routes";

export default defineRoutes({
  [`GET ${API_ROUTES.SKELETON_PAGE.feed}/wccards`]: (call) => ({ wcCards: welcomeMessagesOf(call) }),

  // An empty object is all that this call gets back; nothing is stored.
  [`POST ${API_ROUTES.WEB_MGMT.init}`]: () => ({}),

  [`GET ${OVERVIEW_PICTURES_PATH}/:language/:file`]: forGuests(({ params }) => {
    // Every language but "es" gets the English picture, and an unknown file a 404.
    const picture = overviewPicture(params.file ?? "", params.language === "es" ? "es" : "en");
    return picture ? text(picture, "image/svg+xml") : fail(404);
  }),
});
