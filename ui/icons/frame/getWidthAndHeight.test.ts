/*
 * Checks that width and height fall back independently, that 0 and an empty string count as given,
 * and that values of other types do not.
 */
import { expect, it } from "vitest";
import { getWidthAndHeight } from "./getWidthAndHeight";

it.each([
  { style: { width: "100%" }, defaults: [], size: { width: "100%", height: 32 } },
  { style: { width: 0, height: "" }, defaults: [], size: { width: 0, height: "" } },
  { style: { width: true, height: {} }, defaults: [24, 20], size: { width: 24, height: 20 } },
  { style: undefined, defaults: [24], size: { width: 24, height: 32 } },
])("a style of $style with the defaults $defaults sizes a picture $size", ({ style, defaults, size }) => {
  // An empty list leaves both built-in defaults of 32; [24] replaces only the width's.
  expect(getWidthAndHeight(style, ...defaults)).toEqual(size);
});
