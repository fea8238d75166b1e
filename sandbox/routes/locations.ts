import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { LocationChoice } from "@quarvel/features/locations";
import { locationAnswer, sharingOf, TOVRIN_STORE_PATH } from "../data/locations/answer";
import { tovrinTexts } from "../data/locations/labels";
import { escapeHtml, page } from "../frame/page";
import { type Call, defineRoutes, forGuests } from "../frame/routes";

const { deviceLocations, locationSharing } = API_ROUTES.LOCATIONS;

/** Plays the map on the web, for browsers and for phones without a map app. */
const webMap = forGuests(({ query }) =>
  page("Map", `<h1>Map</h1><p>The way to ${escapeHtml(query.query ?? query.q ?? "")}</p>`),
);

function share(call: Call) {
  const { ctns }: LocationChoice = call.body;
  sharingOf(call).ctns = ctns;
  return locationAnswer(call);
}

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${deviceLocations}`]: locationAnswer,

  [`POST ${API_EXPERIENCE}${locationSharing}`]: share,

  /** For tests: { ctns: ["5550100142"] } */
  "POST /sandbox/location-sharing": share,

  "GET /maps": webMap,
  "GET /maps/search/": webMap,
  [`GET ${TOVRIN_STORE_PATH}`]: forGuests(() =>
    page("Tovrin", `<h1>Tovrin</h1><p>${tovrinTexts.en.description}</p>`),
  ),
});
