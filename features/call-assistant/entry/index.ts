export { menuButtonsNavigationHandler } from "./menuButtonsNavigationHandler";
export type { EntryPointCardRecord } from "./PersonalAssistantEntryPointCard";
