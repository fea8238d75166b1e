import { useEffect } from "react";

/** What follows a phase, and when. Timers move a run on, never animations: those do not end in a hidden tab. */
export interface Step<Status> {
  to: Status;
  afterMs: number;
}

export function useStep<Status extends string>(
  step: Step<Status> | undefined,
  setStatus: (status: Status) => void,
): void {
  const { to, afterMs } = step ?? {};
  useEffect(() => {
    if (!to) return;
    const timer = setTimeout(() => setStatus(to), afterMs);
    return () => clearTimeout(timer);
  }, [to, afterMs, setStatus]);
}

const FIRST_SEGMENT_MS = 1500;
/** A result that comes early speeds the rest of the first segment up. */
const EARLY_PLAY_SPEED = 3;

export interface Leg<Status> {
  initial: Status;
  extended: Status;
  complete: Status;
}

/** A measuring phase has a first segment, and is extended for as long as its speed is not known. */
export function measuringStep<Status>(
  status: Status,
  leg: Leg<Status>,
  isMeasured: boolean,
): Step<Status> | undefined {
  if (status === leg.extended) return isMeasured ? { to: leg.complete, afterMs: 0 } : undefined;
  return isMeasured
    ? { to: leg.complete, afterMs: FIRST_SEGMENT_MS / EARLY_PLAY_SPEED }
    : { to: leg.extended, afterMs: FIRST_SEGMENT_MS };
}
