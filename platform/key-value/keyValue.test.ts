import { expect, it, vi } from "vitest";
import { kv } from ".";

it.each(["5551234567", "", "n:1", 0, -2.5, true, false])("gives %j back with its type", (value) => {
  kv.set("value", value);
  expect(kv.get("value")).toBe(value);
});

it("tells subscribers of their own key until they leave", () => {
  const heard = vi.fn();
  const leave = kv.subscribe("seen", heard);
  kv.set("other", 1);
  kv.set("seen", true);
  kv.delete("seen");
  leave();
  kv.set("seen", false);
  expect(heard.mock.calls).toEqual([[true], [undefined]]);
});
