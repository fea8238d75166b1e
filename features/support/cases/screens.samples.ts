/*
 * Gives the details and the activity screen a case number each to be opened with.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "supportCaseDetails", params: { caseNumber: "CM2039482" } },
  { screen: "supportCaseActivity", params: { caseNumber: "CM2048117" } },
] satisfies ScreenSample[];
