import { getSecondsFromStartTime } from "@quarvel/core/utils/pure";

/** How long a step of the login took, for the log and the monitor. */
export const wholeSecondsSince = (startTime: number) => Math.floor(getSecondsFromStartTime(startTime));
