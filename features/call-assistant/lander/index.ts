export { changeAssistant } from "./changeAssistant";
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
