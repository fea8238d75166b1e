/*
 * Checks the height and the resize mode worked out for a box of 300 by 100.
 */
import { expect, it } from "vitest";
import { fitImage } from "./fitImage";

const box = { width: 300, height: 100 };

// 600 by 400 scales to a height of 200; 1200 by 200 scales to 50, so the current 100 stays.
it.each([
  { when: "not loaded", natural: { width: 0, height: 0 }, height: 100, resizeMode: "cover" },
  { when: "higher than the box", natural: { width: 600, height: 400 }, height: 200, resizeMode: "contain" },
  { when: "wider than the box", natural: { width: 1200, height: 200 }, height: 100, resizeMode: "cover" },
])("an image that is $when is $height high", ({ natural, height, resizeMode }) => {
  expect(fitImage(natural, box, { height: 100, resizeMode: "cover" })).toEqual({ height, resizeMode });
});

it("does not shrink again for a flatter image", () => {
  const fit = fitImage({ width: 600, height: 300 }, box, { height: 200, resizeMode: "contain" });
  expect(fit.height).toBe(200);
});
