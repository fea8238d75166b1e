/*
 * Checks that stored values keep their types, that subscribers hear of changes, and that the store
 * goes on when the device fails to read or write. The phone's database and file system are
 * replaced by a map and a set in memory, which `disk` can make fail. The cases with `phoneKv`
 * share one store and one disk, so each starts with what the earlier ones left.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { kv } from ".";
import { kv as phoneKv } from "./keyValue.ts";
import { withMemory } from "./withMemory";

/**
 * Hoisted because Vitest moves the mocks above the imports, and their factories use this state.
 * `damage` makes reads throw, `isFull` makes writes throw.
 */
const disk = vi.hoisted(() => ({ isFull: false, damage: "", texts: new Map<string, string>() }));
const files = vi.hoisted(() => new Set<string>());
vi.mock("expo-file-system", () => {
  class File {
    readonly path: string;
    constructor(...parts: string[]) {
      this.path = parts.join("/");
    }
    get exists() {
      return files.has(this.path);
    }
    delete = () => void files.delete(this.path);
  }
  return { File, Paths: { document: "/documents" } };
});
vi.mock("expo-sqlite/kv-store", () => {
  const write = (change: () => void) => {
    if (disk.isFull) throw new Error("database or disk is full");
    change();
  };
  const read = <Value>(value: Value) => {
    if (disk.damage) throw new Error(`Error code 26: ${disk.damage}`);
    return value;
  };
  const Storage = {
    getItemSync: (key: string) => read(disk.texts.get(key) ?? null),
    setItemSync: (key: string, text: string) => write(() => disk.texts.set(key, text)),
    removeItemSync: (key: string) => write(() => disk.texts.delete(key)),
    getAllKeysSync: () => read([...disk.texts.keys()]),
  };
  return { Storage };
});

// "n:1" looks like a marked number, but is kept as "s:n:1" and loses just the first two characters
// when read.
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

it("goes on when the phone's disk is full, as if it had kept everything", () => {
  phoneKv.set("customer", "jane");
  phoneKv.set("draft", "Hello");
  disk.isFull = true;
  phoneKv.set("customer", "nobody");
  phoneKv.delete("draft");
  expect(phoneKv.get("customer")).toBe("nobody");
  expect(phoneKv.get("draft")).toBeUndefined();
  // The disk still lists both keys; the null that memory holds for "draft" hides it.
  expect(phoneKv.keys()).toEqual(["customer"]);

  disk.isFull = false;
  phoneKv.set("customer", "luis");
  // A write that succeeds goes to the disk with its mark and drops the copy in memory.
  expect(disk.texts.get("customer")).toBe("s:luis");
});

// The file goes only when the message matches `DAMAGED`. The third message does not, so its file
// stays.
it.each([
  { damage: "file is not a database", left: [] },
  { damage: "database disk image is malformed", left: [] },
  { damage: "database or disk is full", left: ["/documents/SQLite/ExpoSQLiteStorage"] },
])("finds nothing where the phone says $damage, and goes on", ({ damage, left }) => {
  // Runs even when an expectation fails, so that the next case begins with a working disk.
  onTestFinished(() => {
    Object.assign(disk, { damage: "", isFull: false });
  });
  files.add("/documents/SQLite/ExpoSQLiteStorage");
  // The disk still works here, so this write also clears the copy of "seen" that the case before
  // left in memory. Otherwise the read below would find that copy.
  phoneKv.set("seen", true);
  Object.assign(disk, { damage, isFull: true });
  expect(phoneKv.get("seen")).toBeUndefined();
  expect(phoneKv.keys()).toEqual([]);
  // Neither the write nor the removal reaches the disk now: the value read next comes from memory.
  phoneKv.set("seen", true);
  expect(phoneKv.get("seen")).toBe(true);
  expect([...files]).toEqual(left);
});

it("does not bring back at the next launch what a full browser could not replace", () => {
  const texts = new Map([["customer", "jane"]]);
  const browser = {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem() {
      throw new Error("The quota has been exceeded");
    },
    removeItem: (key: string) => void texts.delete(key),
    keys: () => [...texts.keys()],
  };
  const thisLaunch = withMemory(browser);
  // The write fails but the removal succeeds, so "jane" is gone from the browser and "nobody" is
  // in memory alone.
  thisLaunch.setItem("customer", "nobody");
  expect(thisLaunch.getItem("customer")).toBe("nobody");
  // A second wrapper starts with an empty memory, as a new launch does.
  expect(withMemory(browser).getItem("customer")).toBeNull();
});
