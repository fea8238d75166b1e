/*
 * Checks which locations parseOutageArea keeps, for a single place, for lists and for no location
 * at all.
 */
import { expect, it } from "vitest";
import { parseOutageArea } from "./outageArea";

const place = { latitude: 30.25, longitude: -97.76 };
const offEarth = { latitude: 130, longitude: 0 };

// A row without `kept` expects undefined, because `kept && ...` then yields undefined. A list with
// one usable place has to stay a list.
it.each([
  { area: "one place", given: place, kept: place },
  { area: "one place that is none", given: offEarth },
  { area: "a list with one usable place", given: [offEarth, place, { latitude: 1 }], kept: [place] },
  { area: "a list without one", given: [{ latitude: Number.NaN, longitude: 0 }] },
  { area: "an empty list", given: [] },
  { area: "no location", given: undefined },
])("keeps what can be drawn of $area", ({ given, kept }) => {
  expect(parseOutageArea({ id: "7", locationDetails: given })).toEqual(
    kept && { id: "7", locationDetails: kept },
  );
});
