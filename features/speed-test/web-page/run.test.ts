/*
 * Checks how a run moves with the page's messages, and how speeds are worded. Raw strings go
 * through parseMessage and afterMessage as they do in the hook, starting where the gateway's part
 * is done.
 */
import { expect, it } from "vitest";
import { afterMessage, getFormattedSpeed, getSpeedQuantity, NEW_RUN, parseMessage, type WebRun } from "./run";

const down = { stageName: "download", speed: 900, finalValue: true };
const up = { stageName: "upload", speed: 300, finalValue: true };

it.each([
  {
    when: "a reading",
    messages: [{ ...down, finalValue: false }],
    status: "RG_UPLOAD",
    device: { download: 900 },
  },
  {
    when: "both stages",
    messages: [down, up],
    status: "DEVICE_UPLOAD",
    device: { download: 900, upload: 300 },
  },
  {
    when: "an error beside a last value",
    messages: [{ ...down, error: 1 }],
    status: "ERROR",
    device: { download: 900 },
  },
  {
    when: "values after an error",
    messages: [{ error: "x" }, down, up],
    status: "ERROR",
    device: { download: 900, upload: 300 },
  },
  {
    when: "an end without a speed",
    messages: [down, { ...up, speed: "fast" }],
    status: "ERROR",
    device: { download: 900 },
  },
  {
    when: "what is no message",
    messages: [null, { stageName: "__proto__", speed: 1 }],
    status: "RG_UPLOAD",
    device: {},
  },
])("the run is at $status after $when", ({ messages, status, device }) => {
  const start: WebRun = { ...NEW_RUN, status: "RG_UPLOAD" };
  // "<html>" is no JSON, so it parses to an empty message and must leave the run as it was, in
  // each case.
  const run = ["<html>", ...messages.map((message) => JSON.stringify(message))]
    .map(parseMessage)
    .reduce(afterMessage, start);
  // toEqual treats an undefined key as absent, so { download: 900 } also matches a device whose
  // upload was set to undefined by the speed "fast".
  expect({ status: run.status, device: run.device }).toEqual({ status, device });
});

// The unit is chosen before rounding: 1,048,575 / 1024 is just under 1024 and rounds up to it, yet
// stays Mbps. One kilobit more reads 1 Gbps. Below 1024 nothing is rounded.
it.each([
  [512.5, "512.5 Kbps"],
  [1024, "1 Mbps"],
  [1_048_575, "1024 Mbps"],
  [1_048_576, "1 Gbps"],
])("%d kbps read %s", (kbps, words) => {
  expect(`${getFormattedSpeed(kbps)} ${getSpeedQuantity(kbps)}`).toBe(words);
});
