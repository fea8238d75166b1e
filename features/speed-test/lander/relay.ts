/*
 * Decides how a home run moves from status to status, as pure functions of the status and the
 * facts. `nextRelayStep` names the next status and the wait before it: measuring statuses depend
 * on their leg's speed, the others on a timetable. The remaining helpers read a status for the
 * view. Timers and measurements belong to the caller, which has to ask again whenever the facts
 * change.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { type Leg, measuringStep, type Step } from "@quarvel/features/speed-test/dial";
import { SpeedTestAnimStatus as Status } from "@quarvel/features/speed-test/names";
import { Durations } from "@quarvel/ui/theme";

/**
 * The spelling carries meaning: the run's view tests for the start "gateway" and the end
 * "Download".
 */
type LegName = "gatewayDownload" | "gatewayUpload" | "deviceDownload" | "deviceUpload";

/** All that the course of a run depends on. */
export interface RelayFacts {
  /** Kilobits a second, of the legs that have been measured. */
  speeds: Partial<Record<LegName, number>>;
  error?: { isFinal: boolean };
  /** The phone is in the gateway's network. */
  testsDevice: boolean;
  /** The engine fell silent before its result. */
  isCutShort: boolean;
  /**
   * Shortens some waits and skips the three statuses that introduce the phone, from
   * `DEVICE_RELAY_BEGIN` to `HIDE_TESTED_DEVICE`.
   */
  isOptimized: boolean;
}

const LEGS: (Leg<Status> & { name: LegName })[] = [
  {
    name: "gatewayDownload",
    initial: Status.RG_DOWNLOAD,
    extended: Status.RG_EXTENDED_DOWNLOAD,
    complete: Status.RG_DOWNLOAD_COMPLETE,
  },
  {
    name: "gatewayUpload",
    initial: Status.RG_UPLOAD,
    extended: Status.RG_EXTENDED_UPLOAD,
    complete: Status.RG_UPLOAD_COMPLETE,
  },
  {
    name: "deviceDownload",
    initial: Status.DEVICE_DOWNLOAD,
    extended: Status.DEVICE_EXTENDED_DOWNLOAD,
    complete: Status.DEVICE_DOWNLOAD_COMPLETE,
  },
  {
    name: "deviceUpload",
    initial: Status.DEVICE_UPLOAD,
    extended: Status.DEVICE_EXTENDED_UPLOAD,
    complete: Status.DEVICE_UPLOAD_COMPLETE,
  },
];

/** How long a line of the title, or a speed, stands to be read. */
const READING_MS = 1300;

/**
 * The steps that need only time. A status without an entry is either a measuring one, handled
 * through its leg, or a place of rest.
 */
function timedSteps({
  testsDevice,
  isCutShort,
  isOptimized,
}: RelayFacts): Partial<Record<Status, Step<Status>>> {
  // With half a second on top the gateway's speed stands for 1800 ms, with two seconds for 3300.
  const gatewaySpeedMs = READING_MS + (isOptimized ? TimeInMs.HALF_SECOND : TimeInMs.TWO_SECONDS);
  return {
    PREPARE_RG_DOWNLOAD: { to: Status.RG_DOWNLOAD_START, afterMs: Durations["3XL"] },
    RG_DOWNLOAD_START: {
      to: Status.RG_DOWNLOAD,
      afterMs: (isOptimized ? Durations.XS : Durations["3XL"]) + Durations.S,
    },
    RG_DOWNLOAD_COMPLETE: { to: Status.PREPARE_RG_UPLOAD, afterMs: gatewaySpeedMs },
    PREPARE_RG_UPLOAD: { to: Status.RG_UPLOAD, afterMs: Durations.XL },
    RG_UPLOAD_COMPLETE: { to: Status.RG_RELAY_COMPLETE, afterMs: gatewaySpeedMs },
    RG_RELAY_COMPLETE: {
      to: testsDevice ? Status.PREPARE_DEVICE_DOWNLOAD : Status.SINGLE_RELAY_COMPLETE,
      afterMs: Durations.XL,
    },
    PREPARE_DEVICE_DOWNLOAD: isOptimized
      ? { to: Status.DEVICE_DOWNLOAD_START, afterMs: READING_MS }
      : { to: Status.DEVICE_RELAY_BEGIN, afterMs: Durations.XS },
    DEVICE_RELAY_BEGIN: { to: Status.SHOW_TESTED_DEVICE, afterMs: READING_MS },
    SHOW_TESTED_DEVICE: { to: Status.HIDE_TESTED_DEVICE, afterMs: READING_MS },
    HIDE_TESTED_DEVICE: { to: Status.DEVICE_DOWNLOAD_START, afterMs: Durations.XL },
    DEVICE_DOWNLOAD_START: { to: Status.DEVICE_DOWNLOAD, afterMs: Durations.S },
    DEVICE_DOWNLOAD_COMPLETE: { to: Status.PREPARE_DEVICE_UPLOAD, afterMs: Durations["3XL"] },
    PREPARE_DEVICE_UPLOAD: { to: Status.DEVICE_UPLOAD_START, afterMs: Durations.XL },
    DEVICE_UPLOAD_START: { to: Status.DEVICE_UPLOAD, afterMs: Durations.S },
    DEVICE_UPLOAD_COMPLETE: isCutShort ? { to: Status.DUAL_RELAYS_CANCELED_COMPLETE, afterMs: 0 } : undefined,
  };
}

export const hasRelayFailed = (status: Status) =>
  status === Status.TRY_AGAIN || status === Status.UNABLE_TO_REACH_GATEWAY;

/** The relay run as a state machine. Nothing follows while a speed is awaited, and at the end. */
export function nextRelayStep(status: Status, facts: RelayFacts): Step<Status> | undefined {
  // Must come before the check for an error. The error is still in the facts after a failure, so
  // `TRY_AGAIN` would otherwise lead to itself without end.
  if (hasRelayFailed(status)) return undefined;
  // Comes before legs and timetable, so an error ends the run from whatever status it has reached,
  // without a wait.
  if (facts.error)
    return { to: facts.error.isFinal ? Status.UNABLE_TO_REACH_GATEWAY : Status.TRY_AGAIN, afterMs: 0 };
  const leg = LEGS.find(({ initial, extended }) => status === initial || status === extended);
  // Compared with undefined because a measured speed of 0 is a result too and must not keep the
  // leg waiting.
  return leg ? measuringStep(status, leg, facts.speeds[leg.name] !== undefined) : timedSteps(facts)[status];
}

/**
 * `DEVICE_UPLOAD_COMPLETE` counts although a run that was cut short takes one more step from it;
 * the title is the same on both sides of that step.
 */
export const isRelayComplete = (status: Status) =>
  status === Status.SINGLE_RELAY_COMPLETE ||
  status === Status.DEVICE_UPLOAD_COMPLETE ||
  status === Status.DUAL_RELAYS_CANCELED_COMPLETE;

/**
 * The order in which `Status` declares its keys is used as the order of the run. Moving a status
 * there, or adding one, can change the leg it belongs to.
 */
const ORDER: string[] = Object.keys(Status);

/**
 * Both ends count as inside.
 */
const isWithin = (status: Status, first: Status, last: Status) =>
  ORDER.indexOf(first) <= ORDER.indexOf(status) && ORDER.indexOf(status) <= ORDER.indexOf(last);

/** The leg whose speed the dial shows or awaits; none between the gateway's legs and the phone's. */
export function legOf(status: Status): LegName | undefined {
  if (isWithin(status, Status.PREPARE_RG_DOWNLOAD, Status.RG_DOWNLOAD_COMPLETE)) return "gatewayDownload";
  // `SINGLE_RELAY_COMPLETE` is named separately so that a run without the phone ends with the
  // gateway's upload still on the dial.
  if (
    isWithin(status, Status.PREPARE_RG_UPLOAD, Status.RG_RELAY_COMPLETE) ||
    status === Status.SINGLE_RELAY_COMPLETE
  )
    return "gatewayUpload";
  if (isWithin(status, Status.DEVICE_DOWNLOAD_START, Status.DEVICE_DOWNLOAD_COMPLETE))
    return "deviceDownload";
  if (isWithin(status, Status.PREPARE_DEVICE_UPLOAD, Status.DUAL_RELAYS_CANCELED_COMPLETE))
    return "deviceUpload";
  // The view copes with this: the dial stands idle and the pill marks its second stop.
  return undefined;
}
