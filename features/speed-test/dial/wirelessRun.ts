/*
 * Decides which state follows the present one in a phone's test, and after what delay. It keeps no
 * state and starts no timer: the caller asks again whenever the status or the results change.
 */
import type { DeviceTest } from "@quarvel/features/speed-test/device";
import { SpeedTestState as Status } from "@quarvel/features/speed-test/names";
import { Durations } from "@quarvel/ui/theme";
import { type Leg, measuringStep, type Step } from "./phases";

const DOWNLOAD: Leg<Status> = {
  initial: Status.DOWNLOADINPROGRESS,
  extended: Status.DOWNLOADEXTENDED,
  complete: Status.FINISHEDDOWNLOAD,
};
const UPLOAD: Leg<Status> = {
  initial: Status.UPLOADINPROGRESS,
  extended: Status.UPLOADEXTENDED,
  complete: Status.FINISHEDUPLOAD,
};

/**
 * States that last a fixed time. COMPLETEUPLOAD has no entry, so the run rests there.
 */
const TIMED: Partial<Record<Status, Step<Status>>> = {
  START: { to: DOWNLOAD.initial, afterMs: Durations.XL },
  FINISHEDDOWNLOAD: { to: Status.STARTUPLOAD, afterMs: Durations["3XL"] },
  STARTUPLOAD: { to: UPLOAD.initial, afterMs: Durations.M },
  FINISHEDUPLOAD: { to: Status.COMPLETEUPLOAD, afterMs: Durations["3XL"] },
};

/** The test of the phone alone, as a state machine. */
export function nextWirelessStep(status: Status, test: DeviceTest): Step<Status> | undefined {
  // Comparing with undefined lets a measured 0 count as a result. One that comes 900 ms into the
  // first segment replaces the 1500 ms wait with 500 ms, so the phase ends at 1400 ms.
  if (status === DOWNLOAD.initial || status === DOWNLOAD.extended)
    return measuringStep(status, DOWNLOAD, test.downloadKbps !== undefined);
  if (status === UPLOAD.initial || status === UPLOAD.extended)
    return measuringStep(status, UPLOAD, test.uploadKbps !== undefined);
  return TIMED[status];
}
