import { TimeInMs } from "@quarvel/core/utils/pure";

export const getDifferenceInMilliseconds = (date: Date, other: Date): number =>
  Math.abs(date.getTime() - other.getTime());

/** Whole for two midnights, but for the hour that a change of the clocks takes or gives. */
export const getDifferenceInDays = (date: Date, other: Date): number =>
  getDifferenceInMilliseconds(date, other) / TimeInMs.DAY;
