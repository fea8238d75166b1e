/**
 * Short English names, looked up by `TimeUnit` as `countdown.<unit>`.
 */
export const en = { countdown: { days: "days", hours: "hours", minutes: "min", seconds: "sec" } };
