/*
 * Checks the pure functions behind the backup settings page with plain values, without rendering
 * anything. The first table goes from the phone's state and the server's outage flag to a flow,
 * the next test from a flow to the words and pictures of its card. The rest covers which enrolled
 * devices are listed and what an invitation shares.
 */
import type { BackupSettings } from "@quarvel/features/internet/backup/content";
import { expect, it } from "vitest";
import { otherBackupDevices } from "./enrolledDevices";
import { invitationOf } from "./invitation";
import { flowOf, topCardOf } from "./topCard";

it.each([
  { state: "READY", isOutage: true, flow: "OPERATIONAL" },
  { state: "CONNECTING", isOutage: false, flow: "OUTAGE_TRYING" },
  { state: "CONNECTED", isOutage: false, flow: "OUTAGE_CONNECTED" },
  { state: "NO_WIFI", isOutage: true, flow: "OUTAGE_TRYING" },
  { state: "NO_GATEWAY", isOutage: true, flow: "OUTAGE_NOT_CONNECTED" },
  { state: "NO_GATEWAY", isOutage: false, flow: "OPERATIONAL" },
  { state: "CONNECTED", isOutage: true, isSwitchedOn: false, flow: "OUTAGE_NOT_CONNECTED" },
  { state: "DISABLED", isOutage: false, isSwitchedOn: false, flow: "SWITCHED_OFF" },
  { state: "DISABLED", isOutage: false, isSwitchedOn: false, hasOtherDevices: true, flow: "OPERATIONAL" },
] as const)("is $flow when the phone says $state (outage: $isOutage)", ({ flow, ...situation }) => {
  // The defaults come before the spread, so a row names isSwitchedOn or hasOtherDevices only where
  // it departs from them.
  expect(flowOf({ isSwitchedOn: true, hasOtherDevices: false, ...situation })).toBe(flow);
});

it("fills in only the top card's words that are missing, and pairs pictures only in an outage", () => {
  const settings: BackupSettings = {
    rgImageUrl: "gateway.svg",
    backupDevices: [{ device: "5550100142", imageUrl: "phone.svg" }],
    operational: { outageAllSet: "All set" },
  };
  const outageImages = { activeDeviceUri: "phone.svg", rgImageUri: "gateway.svg" };
  expect(topCardOf("OUTAGE_CONNECTED", settings, "Ready")).toMatchObject({ title: "All set", outageImages });
  // An empty gateway picture counts as missing, and one picture alone makes no pair.
  expect(topCardOf("OUTAGE_TRYING", { ...settings, rgImageUrl: "" }, "Ready").outageImages).toBeUndefined();
  expect(topCardOf("OPERATIONAL", settings, "Ready").outageImages).toBeUndefined();
  expect(topCardOf("OPERATIONAL", settings, "Ready").badgeText).toBe("Ready");
  // An absent text would fall back to "Ready", but an empty one is kept, so the badge stays
  // wordless.
  const wordless = { ...settings, operational: { gatewayBackupReady: "" } };
  expect(topCardOf("OPERATIONAL", wordless, "Ready").badgeText).toBe("");
});

it("lists neither this phone nor one that another app enrolled", () => {
  const devices = ["5550100142_myQuarvel", "5550100143_myQuarvel", "5550100144"].map((device) => ({
    device,
  }));
  // The first entry is this phone and the third lacks the "_myQuarvel" mark, so one of the three
  // remains.
  expect(otherBackupDevices(devices, "5550100142")).toEqual([{ device: "5550100143_myQuarvel" }]);
});

// In the first row the message holds a backslash and an "n", which become a line break, while the
// backslash before "q" is no known escape and stays.
it.each([
  { message: " Join\\nus \\q", link: " l ", shared: { title: "Join\nus \\q", message: "Join\nus \\q\nl" } },
  { message: undefined, link: "l", shared: { title: "l", message: "l" } },
  { message: " ", link: undefined, shared: undefined },
])("invites with $message and $link", ({ message, link, shared }) => {
  expect(invitationOf(message, link)).toEqual(shared);
});
