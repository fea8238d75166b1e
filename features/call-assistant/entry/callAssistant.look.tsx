import { getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";

const aMonth = getBeforeAndAfterTime(30);

export default {
  card: () => renderCard("PERSONAL_ASSISTANT_CARD_ENTRY_POINT", { customer: "jane" }),
  lander: () => renderScreen("PersonalAssistant", { customer: "jane" }),
  noPhone: () => renderScreen("PersonalAssistant", { customer: "ravi" }),
  onboarding: () => renderScreen("PersonalAssistantOnBoardingNavigator", { customer: "noor" }),
  preferences: () => renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane" }),
  days: () => renderScreen("PersonalAssistantAllCallsHistory", { customer: "jane", params: aMonth }),
  calls: () => renderScreen("PersonalAssistantCallHistory", { customer: "jane", params: aMonth }),
  finishedCall: () =>
    renderScreen("PersonalAssistantCallScreening", {
      customer: "jane",
      params: { sessionId: "jane-0-0" },
    }),
} satisfies Scenes;
