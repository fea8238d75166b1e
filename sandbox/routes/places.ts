import { findPlace, townAt } from "../data/places";
import { defineGuestRoutes } from "../frame/routes";

export default defineGuestRoutes({
  /** Stands in for the geocoder that phones have. */
  "GET /sandbox/places": ({ query }) => [findPlace(query.address ?? "") ?? []].flat(),
  "GET /sandbox/place-names": ({ query }) =>
    [townAt({ latitude: Number(query.latitude), longitude: Number(query.longitude) }) ?? []].flat(),
});
