export { VozidiLinkType } from "./assistantLink";
export { answerChatDecision, onChatPress } from "./openAssistant";
export { useVozidiChat } from "./useVozidiChat";
export { vozidiModule } from "./vozidiModule";
