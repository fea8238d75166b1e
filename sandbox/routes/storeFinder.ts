/*
 * Answers the store finder for guests: stores, city suggestions and pictures of store fronts. A
 * sandbox route changes the store choice kept for the call, the same call-based state that the
 * store data module provides.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { CityWithState, StoreRecord } from "@quarvel/features/store-finder/names";
import { asTyped, TOWNS } from "../data/places";
import { STORE_PICTURES_PATH, storeFronts } from "../data/stores/pictures";
import { findStores, storeChoiceOf } from "../data/stores/stores";
import { defineGuestRoutes, fail, text } from "../frame/routes";

const { baseUrl, findStoreUrl, searchCityWithStatesUrl } = QUERY_API_ROUTES.SHOP_MAKEOVER_FIND_STORES;

/** Cities of the same letters elsewhere, where the carrier has no store. */
const OTHER_CITIES: CityWithState[] = [
  { city: "Dallas", state: "OR" },
  { city: "Dalton", state: "GA" },
  { city: "Austin", state: "MN" },
  { city: "Raleigh", state: "MS" },
];

/**
 * Matches from the start of "City, ST", so typing on into the state narrows cities of the same
 * name. "Dal" fits both "Dallas, OR" and "Dalton, GA", and an empty text fits all.
 */
function citiesLike(typed: string): CityWithState[] {
  // Only the first letter is raised, and a town needs a non-empty name for that. Towns come before
  // the other cities.
  const own = TOWNS.map(({ city, state }) => ({ city: city[0].toUpperCase() + city.slice(1), state }));
  return [...own, ...OTHER_CITIES].filter(({ city, state }) =>
    asTyped(`${city}, ${state}`).startsWith(asTyped(typed)),
  );
}

export default defineGuestRoutes({
  [`GET ${baseUrl}/${findStoreUrl}`]: (call): { stores: StoreRecord[] } => ({ stores: findStores(call) }),
  [`GET ${baseUrl}/${searchCityWithStatesUrl}`]: ({ query }): { cities: CityWithState[] } => ({
    cities: citiesLike(query.city ?? ""),
  }),
  [`GET ${STORE_PICTURES_PATH}/:file`]: ({ params }) => {
    const [, picture] = Object.entries(storeFronts).find(([name]) => `${name}.svg` === params.file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },
  /** { count: 200 }: so many in each town. */
  "POST /sandbox/stores": (call) => Object.assign(storeChoiceOf(call), call.body),
});
