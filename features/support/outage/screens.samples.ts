/*
 * Names the sample customer, otto, for both outage screens.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "OutageDetails", customer: "otto" },
  { screen: "OutageMap", customer: "otto" },
] satisfies ScreenSample[];
