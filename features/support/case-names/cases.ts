/**
 * Names the case activity screen, and merges the parameters of the case screens into the shared
 * Screens interface.
 */
export const CASE_ACTIVITY_SCREEN = "supportCaseActivity";

type CaseParams = { caseNumber?: string } | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    supportCaseList: undefined;
    supportCaseDetails: CaseParams;
    supportCaseActivity: CaseParams;
  }
}
