export { isUnableToConnect } from "./agentMessages";
export { linkClickEvent } from "./analytics";
export { forgetCardMemory, useCardMemory, useCardSend } from "./cardMemory";
export { endChat, finishChat, leaveChat, openChat, startChat, surveyAndExitApiCall } from "./chatFlow";
export { type ChatState, chatAction } from "./chatSlice";
export {
  getAgentMessageComponents,
  getJsonObject,
  isItemDetail,
  isTrue,
  kindsOf,
  recordsIn,
  type Slot,
} from "./components";
export { fetchHistoryOnScroll } from "./history";
export { chatEndpoints, getFromChat, postToChat, setChatHost } from "./host";
export { getLinkName, handleHyperLinkClick } from "./links";
export { handleConnectToLiveAgent, submitFormDataToAgent, updateFormDisplayed } from "./liveAgent";
export { messageIdOf } from "./messageIds";
export {
  connectMeHandler,
  onButtonClick,
  optionButtonClickHandler,
  type Reply,
  sendMessage,
  sendText,
} from "./replies";
export { retryMessage } from "./retries";
export { chatDispatch, chatState, isFeatureEnabled, useChatSelector } from "./store";
export { currentEntry, type TranscriptEntry, textsOf } from "./transcript";
