/*
 * Checks the map app link and the web query for positions, addresses and an empty place. A
 * position wins over an address, half a position gives way to it, and a latitude of zero is valid.
 */
import { expect, it } from "vitest";
import { mapLinks } from "./mapLinks";

const position = { latitude: 30.25, longitude: -97.75, address: "1 Main St" };
const address = { address: "9 Oak & Elm #4" };
const ENCODED = "9%20Oak%20%26%20Elm%20%234";

it.each([
  { place: position, isIOS: true, native: "maps:0,0?q=Quarvel@30.25,-97.75", webQuery: "30.25,-97.75" },
  { place: position, isIOS: false, native: "geo:0,0?q=30.25,-97.75(Quarvel)", webQuery: "30.25,-97.75" },
  { place: { latitude: 0, longitude: 9 }, isIOS: false, native: "geo:0,0?q=0,9(Quarvel)", webQuery: "0,9" },
  { place: address, isIOS: true, native: `maps:0,0?q=${ENCODED}`, webQuery: ENCODED },
  { place: { ...address, latitude: 30 }, isIOS: false, native: `geo:0,0?q=(${ENCODED})`, webQuery: ENCODED },
  { place: {}, isIOS: true, native: "", webQuery: "" },
])("finds $place at $native", ({ place, isIOS, ...links }) => {
  // Whatever a row holds besides place and isIOS is the expected result.
  expect(mapLinks(place, isIOS)).toEqual(links);
});
