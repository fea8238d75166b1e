import { expect, it } from "vitest";
import { legalContainerOf, legalTextOf } from "./legalDocument";

const master = {
  legalLongPath: [{ master: { legalText: "No contract." } }],
  legalModalPath: ["/legal/fiber.json", "/legal/older.json"],
  legalShortPath: { master: { shortLegalLinkLabel: "Details" } },
};
const documentOf = (change = {}) => ({ "brenlow-cms-feed": { fiber: { master: { ...master, ...change } } } });

it.each([
  "/legal/fiber.json",
  "https://content.quarvel.example/legal/fiber.model.json?v=1.2",
  "/legal/fiber",
])("finds the text of %s", (url) => expect(legalTextOf(documentOf(), url)).toBe("No contract."));

it("gives a container whole or not at all", () => {
  const url = "/legal/fiber/container.json";
  expect(legalContainerOf(documentOf(), url)).toEqual({
    legalModalPath: "/legal/fiber.json",
    shortLegalLinkLabel: "Details",
  });
  expect(legalContainerOf(documentOf({ legalModalPath: [] }), url)).toBeUndefined();
  expect(legalContainerOf({}, url)).toBeUndefined();
});
