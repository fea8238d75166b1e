import { expect, it } from "vitest";
import { formatCtn, isSameDevice } from "./phoneNumbers";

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
