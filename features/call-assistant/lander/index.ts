export { PersonalAssistantLanderPage } from "./PersonalAssistantLanderPage";
export type {
  ActionButton,
  AssistantState,
  DailyReportData,
  LanderNotice,
  LanderPageData,
  MenuButton,
  UpdateAssistantBody,
} from "./records";
export { isAssistantOn } from "./state";
