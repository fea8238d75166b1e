export { PersonalAssistantPreferencesScreen } from "./PersonalAssistantPreferencesScreen";
export type { SentPreferences, UpdatePreferencesBody } from "./records";
