import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const aMonth = {
  startedAfter: new Date(Date.now() - 30 * 86_400_000).toISOString(),
  startedBefore: new Date().toISOString(),
};

export default [
  { screen: "PersonalAssistantAllCallsHistory", params: aMonth },
  { screen: "PersonalAssistantCallHistory", params: aMonth },
  { screen: "PersonalAssistantCallScreening", params: { sessionId: "jane-0-0" } },
  { screen: "PersonalAssistantOnBoardingNavigator", customer: "noor" },
] satisfies ScreenSample[];
