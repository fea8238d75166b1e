/*
 * Checks how image names and addresses are turned into sources for a given screen. The density is
 * faked through PixelRatio, so the expected file names do not depend on the machine that runs the
 * tests.
 */
import { PixelRatio } from "react-native";
import { afterEach, expect, it, vi } from "vitest";
import { fetchImage, getImage, getImageUrlByPixelDensity, IMAGES, replaceExtensionSize } from "./index";

// Without this, a density faked in one test would carry over into the next.
afterEach(() => vi.restoreAllMocks());

it.each([
  { address: "https://cdn.quarvel.example/offer@1x.png", density: 2.6, sharp: "offer@3x.png" },
  { address: "https://cdn.quarvel.example/offer@1x.png?v=2", density: 4, sharp: "offer@3x.png?v=2" },
  {
    address: "https://cdn.quarvel.example/mail@1xcompany/offer.png",
    density: 2,
    sharp: "mail@1xcompany/offer.png",
  },
  { address: "https://cdn.quarvel.example/offer.png", density: 3, sharp: "offer.png" },
])("a screen of density $density loads $sharp", ({ address, density, sharp }) => {
  vi.spyOn(PixelRatio, "get").mockReturnValue(density);
  expect(getImageUrlByPixelDensity(address)).toBe(`https://cdn.quarvel.example/${sharp}`);
});

it("sets the size in a file name and leaves other names alone", () => {
  vi.spyOn(PixelRatio, "get").mockReturnValue(3);
  // "small" occurs twice here, and only the one right before the extension may change.
  expect(replaceExtensionSize("/offers/small-print-small.jpg")).toBe("/offers/small-print-large.jpg");
  expect(replaceExtensionSize("/offers/phone.jpg")).toBe("/offers/phone.jpg");
});

it("finds the app's own pictures before addresses, and nothing for a name of neither kind", () => {
  expect(fetchImage("PROMO_IMAGE")).toBe(IMAGES.PROMO_IMAGE);
  expect(fetchImage("https://cdn.quarvel.example/a.png")).toEqual({
    uri: "https://cdn.quarvel.example/a.png",
  });
  // Plain objects inherit toString, so a lookup that ignored ownership would return a function
  // here.
  expect(fetchImage("toString")).toBeUndefined();
  expect(getImage("offer.png")).toBe("offer.png");
});
