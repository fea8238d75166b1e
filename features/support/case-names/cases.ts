export const CASE_ACTIVITY_SCREEN = "supportCaseActivity";

export const ActivityTemplate = {
  INFO_NEEDED: "INFO_NEEDED",
  AGENT_RESPONSE: "AGENT_RESPONSE",
  CUSTOMER_RESPONSE: "CUSTOMER_RESPONSE",
} as const;

type CaseParams = { caseNumber?: string } | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    supportCaseList: undefined;
    supportCaseDetails: CaseParams;
    supportCaseActivity: CaseParams;
  }
}
