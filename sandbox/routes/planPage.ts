/*
 * Adds plans to the cart and streams the shop's films. Streaming avoids reading a whole film into
 * memory, and a file that filmOf does not find gives a 404.
 */
import { createReadStream } from "node:fs";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { filmOf, SHOP_FILMS_PATH } from "../data/shop/films";
import { addPlan } from "../data/shop/planPage";
import { defineGuestRoutes, fail, stream } from "../frame/routes";

const { baseUrl, addToCart } = QUERY_API_ROUTES.WIRELESS_PLAN_CONFIGURATION;

export default defineGuestRoutes({
  [`POST ${baseUrl}/${addToCart}`]: addPlan,

  [`GET ${SHOP_FILMS_PATH}/:file`]: ({ params }) => {
    const film = filmOf(params.file);
    return film ? stream(createReadStream(film.file), film.type) : fail(404);
  },
});
