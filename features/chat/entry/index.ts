export { ChatLocation, ChatStatus, sendChatAnalytics } from "./chatAnalytics";
export { type ChatEvent, type ChatHost, type NativeFlowPageId, NativeFlowPageIds } from "./contract";
export { hostServices } from "./hostServices";
export { type ChatParams, ZelvoChatModalStackScreenName } from "./names";
export { asksForChat, requestChat, triggerChatModal } from "./openChatModal";
export {
  selectIsChatRefused,
  selectZelvoChatAnalytics,
  selectZelvoChatState,
  setHasUnreadMessage,
  updateChatState,
} from "./state";
export { useHasChat } from "./useHasChat";
