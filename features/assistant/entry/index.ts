export { askForHelp } from "./askForHelp";
export { answerChatDecision, onChatPress } from "./openAssistant";
export { vozidiModule } from "./vozidiModule";
