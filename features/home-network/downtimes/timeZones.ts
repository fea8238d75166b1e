import type { TimeZone } from "@quarvel/features/home-network/names";

/** The zones to choose from when the server's labels name none. */
export const mockTimeZone: TimeZone[] = [
  { id: "US/Eastern", full: "Eastern Time Zone", abbr: "Eastern (ET)" },
  { id: "US/Central", full: "Central Time Zone", abbr: "Central (CT)" },
  { id: "US/Mountain", full: "Mountain Time Zone", abbr: "Mountain (MT)" },
  { id: "US/Arizona", full: "Mountain Arizona Time Zone", abbr: "Mountain-Arizona (MST)" },
  { id: "US/Pacific", full: "Pacific Time Zone", abbr: "Pacific (PT)" },
  { id: "US/Alaska", full: "Alaska Time Zone", abbr: "Alaska (AT)" },
  { id: "US/Hawaii", full: "Hawaii Time Zone", abbr: "Hawaii (HST)" },
];
