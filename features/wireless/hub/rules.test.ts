/*
 * Checks how texts from the content system are cleaned and how a recently viewed item is named.
 */
import { expect, it } from "vitest";
import { recentlyViewedProps } from "./entries/recentlyViewedProps";
import { plainTitle, removeAemHtmlLeftovers } from "./plan/plan";

// Line breaks go first, so the "<br>" before "\r\n" becomes the last thing and is dropped. Just
// one closing "<br>" goes.
it.each([
  { given: "5G<br>\r\n", left: "5G" },
  { given: "5G<br><br>", left: "5G<br>" },
  { given: "<br>5G\naccess", left: "<br>5Gaccess" },
])("cleans $given of the content system's leftovers", ({ given, left }) => {
  expect(removeAemHtmlLeftovers(given)).toBe(left);
});

// The inner "<br>" turns into a space, the closing one into nothing.
it("shows no tags in a feature's title", () => {
  expect(plainTitle("<b>5G</b><sup>+</sup><br>talk &amp; text<br>\n")).toBe("5G+ talk & text");
});

// A leading eyebrow is cut from the name; a cart swaps name and subtitle.
it.each([
  { item: { title: "Seen: Lumo 11", eyebrow: "Seen:" }, name: "Lumo 11", subtitle: "From $23" },
  { item: { title: " Lumo 11 ", eyebrow: "Seen:" }, name: "Lumo 11", subtitle: "From $23" },
  { item: { title: "Your cart", dataStatus: "Cart" as const }, name: "From $23", subtitle: "Your cart" },
])("names the recently viewed $item.title", ({ item, name, subtitle }) => {
  expect(recentlyViewedProps({ subtitle: "From $23", ...item })).toMatchObject({
    device_details: { name },
    card_subtitle: subtitle,
  });
});
