/*
 * Checks which values survive a round trip through `storage`, and when a default takes their
 * place.
 */
import { beforeEach, expect, it } from "vitest";
import { storage } from ".";

beforeEach(() => storage.remove("key"));

// `get` parses any string that is JSON, so the text `["a",1]` comes back as an array. `null` is
// stored as "null" and returns as `null`; `undefined` deletes the key, which gives the default.
it.each([
  { stored: ["a", 1], back: ["a", 1] },
  { stored: '["a",1]', back: ["a", 1] },
  { stored: { name: "Núria" }, back: { name: "Núria" } },
  { stored: "plain text", back: "plain text" },
  { stored: "", back: "" },
  { stored: false, back: false },
  { stored: 0, back: 0 },
  { stored: null, back: null },
  { stored: undefined, back: "default" },
])("gives $back for $stored", async ({ stored, back }) => {
  // Callers write without waiting and read at once.
  void storage.set("key", stored);
  expect(await storage.get("key", { defaultValue: "default" })).toEqual(back);
});

it("reads each kind as what it was stored as", async () => {
  expect(await storage.getBoolean("key")).toBeUndefined();
  expect(await storage.getBoolean("key", true)).toBe(true);
  await storage.set("key", "5550100142");
  expect(await storage.getString("key")).toBe("5550100142");
  // Digits stored as text aren't converted: the type doesn't match, so 7 comes back.
  expect(await storage.getNumber("key", 7)).toBe(7);
  await storage.set("key", false);
  expect(await storage.getBoolean("key", true)).toBe(false);
});
