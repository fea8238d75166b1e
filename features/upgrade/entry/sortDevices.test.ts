/*
 * Checks the order and the filter of `sortDevices` by joining the resulting numbers into one
 * string. The sorting runs while the table is built, so an error thrown there fails the whole
 * file, not a single case.
 */
import { expect, it } from "vitest";
import { sortDevices } from "./sortDevices";

const line = (subscriberNumber: string, nickName?: string, category?: string) => ({
  subscriberNumber,
  nickName,
  category,
});
/**
 * With "3" chosen, "bob" comes before "zed", and 4 and 5 follow by number because an empty
 * nickname counts as none: 32145.
 */
const lines = [line("1", "zed"), line("2", "Bob"), line("3", "amy"), line("4"), line("5", "")];
const phones = [line("1", "Jane", "phone"), line("2", "Tablet", "tablet"), line("3", "Watch")];

it.each([
  {
    what: "the chosen line first, then by name, then by number",
    sorted: sortDevices("3", lines),
    as: "32145",
  },
  { what: "only lines with such a device", sorted: sortDevices("", phones, true, "tablet"), as: "23" },
  {
    what: "the first line where none has such a device",
    sorted: sortDevices("", phones.slice(0, 2), true, "router"),
    as: "1",
  },
])("lists $what", ({ sorted, as }) => {
  expect(sorted.map(({ subscriberNumber }) => subscriberNumber).join("")).toBe(as);
});
