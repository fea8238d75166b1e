/*
 * Checks how a raw item becomes product info, when it is refused, and which products count as
 * fiber.
 */
import { prodUrl } from "@quarvel/core/config";
import { expect, it } from "vitest";
import { getInfo, isFiberProduct } from "./product";

const device = { name: "Lumo 12 - 256 GB", web_link: "https://shop.example/lumo" };

// The first case keeps the space before the hyphen, since getInfo doesn't trim. A link that starts
// with // gains https:, one with http: stays as it is, and a picture's bare path gets prodUrl in
// front.
it.each([
  { change: {}, info: { deviceName: "Lumo 12 ", imgUrl: undefined } },
  { change: { web_link: "//shop.example/a" }, info: { webPageUrl: "https://shop.example/a" } },
  { change: { web_link: "http://shop.example/a" }, info: { webPageUrl: "http://shop.example/a" } },
  { change: { img_url: "/lumo.png" }, info: { imgUrl: `${prodUrl}/lumo.png` } },
  { change: { img_url: "http://cdn.example/a.png" }, info: { imgUrl: "http://cdn.example/a.png" } },
])("an item with $change gives $info", ({ change, info }) => {
  expect(getInfo({ device_details: { ...device, ...change } })).toMatchObject(info);
});

it.each([{ name: "" }, { web_link: "" }])("an item with %j is none", (change) => {
  expect(getInfo({ device_details: { ...device, ...change } })).toBeUndefined();
});

// Broadband goes by the word, in any case of letters. Cart goes by the last word as a number: 300
// just reaches the limit, 100 does not, and "plan" parses to NaN, which fails the comparison.
it.each([
  ["Broadband", "Quarvel FIBER", true],
  ["Broadband", "Internet 500", false],
  ["Cart", "Internet 300 ", true],
  ["Cart", "Internet 100", false],
  ["Cart", "Fiber plan", false],
  ["Device", "Fiber 1000", false],
] as const)("%s %j is fiber: %s", (status, deviceName, isFiber) => {
  expect(isFiberProduct({ status, deviceName })).toBe(isFiber);
});
