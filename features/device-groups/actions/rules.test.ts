/*
 * Checks which problem a group or a home is told of, at the edges of the limits, and that names go
 * into labels unaltered. The rules are plain functions, so no store is set up.
 */
import { type GroupDevice, MAX_DEVICES_IN_GROUP } from "@quarvel/features/device-groups/names";
import { expect, it } from "vitest";
import { deviceGroupTextReplace, groupProblem, newGroupProblem } from "./rules";

const macs = (count: number) => Array.from({ length: count }, (_, index) => `mac-${index}`);

// Devices and lines count together: a full list of devices passes, and one line on top is too
// many.
it.each([
  { when: "spaces alone", name: "  ", devices: [], problem: "missingRequiredItems" },
  { when: "devices but no name", name: " ", devices: macs(1), problem: "completeRequiredField" },
  { when: "a name alone", name: "Kids", problem: "selectDevicesToastTitle" },
  { when: "only a line", name: "Kids", mobilityDevices: ["1"], problem: undefined },
  { when: "the most members", name: "Kids", devices: macs(MAX_DEVICES_IN_GROUP), problem: undefined },
  {
    when: "one line more",
    name: "Kids",
    devices: macs(MAX_DEVICES_IN_GROUP),
    mobilityDevices: ["1"],
    problem: "toastMaxDeviceGroupDevicesTitle",
  },
])("a group with $when: $problem", ({ problem, ...group }) => {
  expect(groupProblem(group)).toBe(problem);
});

const line: GroupDevice = { id: "1", ctn: "1", name: "Theo", status: "Active", connectionType: "cellular" };

// Ids are compared within their own kind, so device "1" leaves line "1" free. The six empty groups
// leave it free too: only their number refuses.
it.each([
  { when: "its one line is taken", groups: [{ mobilityDevices: ["1"] }], problem: "noDeviceToAddTitle" },
  { when: "only a network device has the line's id", groups: [{ devices: ["1"] }], problem: undefined },
  { when: "it has six groups", groups: Array(6).fill({}), problem: "toastMaxDeviceGroupTitle" },
])("a new group in a home where $when: $problem", ({ groups, problem }) => {
  expect(newGroupProblem(groups, [line])).toBe(problem);
});

// As a replacement pattern in `replace`, this name would give "Delete [[X]] $?".
it("puts a name into a label letter for letter", () => {
  expect(deviceGroupTextReplace("$& $$", "Delete [[X]]?")).toBe("Delete $& $$?");
});
