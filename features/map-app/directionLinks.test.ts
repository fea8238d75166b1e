/*
 * Checks the exact links, and their order, for each mix of known address and position. Zero
 * coordinates count as a position, a latitude alone does not, and iOS changes only the first link.
 */
import { expect, it } from "vitest";
import { directionLinks } from "./directionLinks";

const web = { webMapSearchUrl: "search/", webMapUrl: "map" };
/**
 * The outer spaces must be trimmed, while the comma, the hash and the inner spaces must be
 * encoded.
 */
const address = " 4 Elm St, #2 ";
const encoded = "4%20Elm%20St%2C%20%232";
const byAddress = [`search/?api=1&query=${encoded}`, `map?q=${encoded}`];

it.each([
  { known: "nothing", to: { address: "  ", latitude: 3 }, links: [] },
  {
    known: "a position of zero",
    to: { latitude: 0, longitude: 0 },
    links: ["geo:0,0?q=0,0", "search/?api=1&query=0,0"],
  },
  { known: "an address", to: { address }, links: [`geo:0,0?q=${encoded}`, ...byAddress] },
  {
    known: "both",
    to: { address, latitude: 1.5, longitude: -2 },
    links: [`geo:1.5,-2?q=1.5,-2(${encoded})`, "search/?api=1&query=1.5,-2", ...byAddress],
  },
  {
    known: "an address, on iOS",
    to: { address },
    isIOS: true,
    links: [`maps:?daddr=${encoded}`, ...byAddress],
  },
])("leads to a place of which $known is known", ({ to, isIOS = false, links }) => {
  expect(directionLinks(to, isIOS, web)).toEqual(links);
});
