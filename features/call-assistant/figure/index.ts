export { PersonalAssistantIcon } from "./PersonalAssistantIcon";
export { PauseIcon, PlayButton, PlayIcon } from "./PlayButton";
export { ICON_COLOR_TAG, personalAssistantPreferencesApi, type SelectedPreferences } from "./state";
