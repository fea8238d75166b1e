/*
 * Checks the color sums that navigation relies on. Each row works out its color while the table is
 * built; the test only compares.
 */
import { expect, it } from "vitest";
import colorOf from "./color";

const marine = "#0B4A6E";

// Half marine, half white: red is (11 + 255) / 2 = 133, or 85 in hex.
it.each([
  ["a see-through page", colorOf("transparent").alpha(), 0],
  ["a page of its own", colorOf(marine).alpha(), 1],
  ["a shadow", colorOf("#000").alpha(0.3).toString(), "rgba(0, 0, 0, 0.3)"],
  ["a pressed button", colorOf(marine).fade(0.85).string(), "rgba(11, 74, 110, 0.15)"],
  ["a tab that isn't chosen", colorOf("rgb(11, 74, 110)").mix(colorOf("#fff"), 0.5).hex(), "#85A5B7"],
  ["words on a dark badge", colorOf(marine).isLight(), false],
  ["words on a light badge", colorOf("#eee").isLight(), true],
])("navigation gets the color of %s", (_, color, wanted) => expect(color).toBe(wanted));
