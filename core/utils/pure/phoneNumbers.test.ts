import { expect, it } from "vitest";
import { dialledNumber, formatCtn, isSameDevice } from "./phoneNumbers";

it.each([
  { ctn: "555.010.0142_tag7", shown: "(555) 010-0142" },
  { ctn: "15550100142", shown: "(###) ###-####" },
  { ctn: undefined, shown: "(###) ###-####" },
])("the line $ctn is shown as $shown", ({ ctn, shown }) => {
  expect(formatCtn(ctn)).toBe(shown);
});

it("knows a device by the digits before its tag, and none by nothing", () => {
  expect(isSameDevice("5550100142_2", "(555) 010-0142")).toBe(true);
  expect(isSameDevice("", "")).toBe(false);
});

it.each([
  ["tel:800.331.0500", "8003310500"],
  ["+1 (800) 555-0100", "+18005550100"],
  ["800-QUARVEL", "8007827835"],
  ["1-800-QUARVEL (1-800-782-7835)", "18007827835"],
  ["800-555-0100 (toll free)", "8005550100"],
  ["+52 55 1234 5678", "+525512345678"],
  ["800-555-0100 ext. 12", "8005550100,12"],
  ["800 555 0100 x12", "8005550100,12"],
  ["Llame al 800-555-0100, extensión 12", "8005550100,12"],
  ["*225#", "*225#"],
])("dials %s as %s", (written, dialled) => {
  expect(dialledNumber(written)).toBe(dialled);
});
