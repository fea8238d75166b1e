/*
 * Checks which backup card a phone gets from its enrollment, its activation and the state it
 * reports.
 */
import { expect, it } from "vitest";
import { ibCardVariant } from "./outage";

// The rows pin the order of the checks: NO_GATEWAY still gives `offer` without enrollment, and
// NO_WIFI gives `noCellWifi` even when backup is activated.
it.each([
  { isEnrolled: false, isActivated: true, backupState: "NO_GATEWAY", variant: "offer" },
  { isEnrolled: true, isActivated: true, backupState: "NO_GATEWAY", variant: "covered" },
  { isEnrolled: true, isActivated: true, backupState: "NO_WIFI", variant: "noCellWifi" },
  { isEnrolled: true, isActivated: false, backupState: "NO_MOBILE", variant: "noCellWifi" },
  { isEnrolled: true, isActivated: true, backupState: "CONNECTED", variant: "activated" },
  { isEnrolled: true, isActivated: false, backupState: "READY", variant: "disabled" },
])(
  "the backup card is $variant when enrolled is $isEnrolled and the phone says $backupState",
  ({ variant, ...phone }) => {
    expect(ibCardVariant(phone)).toBe(variant);
  },
);
