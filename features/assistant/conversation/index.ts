export type { AgentDetails, AggregateInfo } from "./agentRouting";
export {
  AnalyticsConstants,
  AnalyticsEvtCode,
  ComponentTypes,
  type SearchLinkClickType,
  SearchLinkClickTypes,
  sendSearchLinkClickEvent,
  vozidiFormResponse,
  vozidiImpression,
  vozidiImpressionClick,
  vozidiLinkClick,
  vozidiPageLoad,
} from "./analytics";
export type {
  AnswerLink,
  AnswerRecord,
  AssistantAnswer,
  ConversationMeta,
  OrganicSearchResult,
  PaymentDue,
  PromoDetails,
} from "./answer";
export { type ForYouItem, fetchForYouItems } from "./assistantService";
export {
  abortThreadHistoryAPICall,
  checkChatSessionTimeout,
  draft,
  endChat,
  fetchStaticCMSData,
  fetchThreadsHistory,
  forgetChat,
  openThread,
} from "./chatSession";
export { getChatAPISignal } from "./chatSignal";
export {
  type AnswerComponent,
  AUTH_STATE_SUCCESS,
  ButtonType,
  DialogComponentType,
  MAX_ITEMS_BEFORE_TOGGLE,
  type SalesButton,
  type SalesCard,
  type SalesChoice,
  type SalesComponent,
  type SalesCta,
  type SalesModal,
  SelectionListTypes,
  SIGN_IN_SUCCESSFUL,
  SIGN_IN_TEXT,
  selectionListFieldStyles,
} from "./components";
export { addGreeting, addSalesGreeting, formatFirstName } from "./greeting";
export {
  type AgentItem,
  type ChatDecision,
  type ConversationItem,
  ConversationType,
  getChatDecisionConversation,
  getLoadingConversation,
  getSystemConversation,
  getUserConversation,
  isChatDecision,
  type SystemItem,
  type UserItem,
} from "./items";
export { isAgentSessionActive, postMessageToLiveAgent } from "./liveAgent";
export { messageIdOf } from "./messageIds";
export { openUrl } from "./openUrl";
export {
  AGENT_CONNECTION_PLACEHOLDER_MESSAGE,
  ConversationReqType,
  type ConversationRequest,
  connectRequest,
  type QuestionBody,
} from "./request";
export type { PromoCardData, SalesComponents, SalesSelectionList } from "./salesComponents";
export { editAgain, sendAgain, sendMessage, sendPendingRequest, sendText } from "./sendMessage";
export {
  addConversation,
  getVozidiSelector,
  isChatOpen$,
  isUnreadMessage$,
  removeConversation,
  resetThreadsHistory,
  selectAgentStatus,
  selectCloseModalLabels,
  selectConversationId,
  selectConversationRequest,
  selectConversationResults,
  selectIsAgentTyping,
  selectIsAgentUnreadMessage,
  selectIsAnswering,
  selectIsChatActive,
  selectShowCloseModal,
  selectShowMoreOverlay,
  selectStaticCMSData,
  selectThreadsHistoryHasError,
  selectThreadsHistoryIsLoading,
  selectThreadsHistoryItems,
  setAnalyticsData,
  setConversationRequest,
  setIsAgentUnreadMessage,
  setIsVozidiResumed,
  setShowCloseModal,
  toggleMoreOverlay,
  vozidiDispatch,
} from "./state";
export type { StaticCMSData } from "./staticContent";
export {
  formatTimestamp,
  getThreadsHistoryDefaultPageSize,
  type HistoryItem,
  type Thread,
  type ThreadRecord,
} from "./threads";
export {
  type AgentAnswer,
  type AgentNotificationRecord,
  isAgentAvailable,
  isWaitingForAgent,
  NotificationType,
  type TranscriptAnswer,
} from "./transcript";
