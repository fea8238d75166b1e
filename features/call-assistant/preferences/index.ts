export { PersonalAssistantPreferencesScreen } from "./PersonalAssistantPreferencesScreen";
export type { PreferencesData, UpdatePreferencesBody } from "./records";
