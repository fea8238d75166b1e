export { DaysPicker } from "./DaysPicker";
export { laidOver } from "./laidOver";
export { daysText, hoursText, isDuplicateDowntime } from "./schedules";
export { TimeScheduler } from "./TimeScheduler";
export { clockText, normalizeAmPmString } from "./timeTexts";
export { mockTimeZone } from "./timeZones";
export { WhoseClock } from "./WhoseClock";
