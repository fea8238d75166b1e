/*
 * Answers the coverage map: towers or Wi-Fi spots around a place, the map's further data,
 * recommendations, and a rough location. Requests about a place share placeIn, which turns the
 * query's text into coordinates or refuses. Tiles are drawn on request and are open to guests.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { CellLocation } from "@quarvel/features/coverage-map";
import { mapExtendedData } from "../data/coverage/extendedData";
import { cellTowersAround, wifiSpotsAround } from "../data/coverage/layers";
import { recommendationsFor } from "../data/coverage/recommendations";
import { phoneOf } from "../data/phone";
import { type Call, defineRoutes, forGuests, refuse, text } from "../frame/routes";

/**
 * Upper bound for the radius that a request may ask for.
 */
const MOST_MILES = 10;

const at = (route: keyof typeof API_ROUTES.NETWORK_MAP) =>
  `${API_EXPERIENCE}${API_ROUTES.NETWORK_MAP[route]}`;

/**
 * A missing or unreadable coordinate becomes NaN, and NaN survives addition, so one check of the
 * sum covers both.
 */
function placeIn({ query }: Call) {
  const place = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
  if (Number.isNaN(place.latitude + place.longitude)) refuse(400, { message: "Give latitude and longitude" });
  return place;
}

export default defineRoutes({
  [`GET ${at("mapData")}`]: (call) => {
    const { layer, isAtPhone } = call.query;
    // A radius that is missing, 0 or not a number becomes 1, and 25 becomes 10.
    const radiusMiles = Math.min(Number(call.query.radiusMiles) || 1, MOST_MILES);
    if (layer === "wifi") return wifiSpotsAround(placeIn(call), radiusMiles);
    return cellTowersAround(
      placeIn(call),
      radiusMiles,
      isAtPhone === "true" && phoneOf(call).connection === "cellular",
    );
  },

  [`GET ${at("mapExtendedData")}`]: ({ language }) => mapExtendedData(language),
  [`POST ${at("recommendations")}`]: ({ body, language }) => recommendationsFor(body, language),

  [`POST ${API_EXPERIENCE}${API_ROUTES.DOMIVO.cellLocation}`]: (call): CellLocation => {
    // The answer is deliberately a little off: 40, -75 comes back as 40.0005, -75.0004, with an
    // accuracy of 350 meters.
    const { latitude, longitude } = placeIn(call);
    return {
      coordinate: { latitude: latitude + 0.0005, longitude: longitude - 0.0004 },
      accuracyMeters: 350,
    };
  },

  /** Plain tiles, for a mobile configuration whose `mapTilesUrl` is "/content/tiles/{z}/{x}/{y}". */
  "GET /content/tiles/:z/:x/:y": forGuests(({ params }) => {
    // Number lets only numerals or words like NaN into the SVG, whatever text the path holds.
    const name = [params.z, params.x, params.y].map(Number).join("/");
    return text(
      `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><rect width="256" height="256" fill="#eef1ec" stroke="#fff" stroke-width="6"/><text x="12" y="24" font-family="sans-serif" font-size="12" fill="#62747f">${name}</text></svg>`,
      "image/svg+xml",
    );
  }),
});
