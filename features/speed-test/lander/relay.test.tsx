/*
 * Checks where a relay run comes to rest under given facts. The steps are followed without their
 * waiting times, so a whole run is over at once and only the route through the statuses counts.
 */
import type { SpeedTestAnimStatus } from "@quarvel/features/speed-test/names";
import { expect, it } from "vitest";
import { nextRelayStep, type RelayFacts } from "./relay";

/**
 * Kept apart because a change replaces `speeds` as a whole: `{}` means nothing measured, and this
 * alone means that the phone's speeds are still to come.
 */
const gateway = { gatewayDownload: 485_000, gatewayUpload: 470_000 };
const facts: RelayFacts = {
  speeds: { ...gateway, deviceDownload: 200_000, deviceUpload: 80_000 },
  testsDevice: true,
  isCutShort: false,
  isOptimized: true,
};

/**
 * Follows the steps until none is left. The facts stay the same throughout, so a loop among the
 * statuses would never return.
 */
function lastStatus(
  change: Partial<RelayFacts>,
  status: SpeedTestAnimStatus = "PREPARE_RG_DOWNLOAD",
): string {
  const step = nextRelayStep(status, { ...facts, ...change });
  return step ? lastStatus(change, step.to) : status;
}

it.each([
  { when: "with every speed", change: {}, status: "DEVICE_UPLOAD_COMPLETE" },
  { when: "with the slower animations", change: { isOptimized: false }, status: "DEVICE_UPLOAD_COMPLETE" },
  { when: "away from home", change: { testsDevice: false }, status: "SINGLE_RELAY_COMPLETE" },
  {
    when: "when the engine fell silent",
    change: { isCutShort: true },
    status: "DUAL_RELAYS_CANCELED_COMPLETE",
  },
  { when: "before the gateway answers", change: { speeds: {} }, status: "RG_EXTENDED_DOWNLOAD" },
  { when: "before the phone has measured", change: { speeds: gateway }, status: "DEVICE_EXTENDED_DOWNLOAD" },
  { when: "after a failure", change: { error: { isFinal: false } }, status: "TRY_AGAIN" },
  {
    when: "after the final failure",
    change: { error: { isFinal: true } },
    status: "UNABLE_TO_REACH_GATEWAY",
  },
])("a run comes to rest at $status $when", ({ change, status }) => {
  expect(lastStatus(change)).toBe(status);
});
