/*
 * Takes a press on a chat button or a link to the right assistant screen. A link passes its
 * feature flags, then the session timeout check, then the agent test; what is left either begins
 * with its question or, if a chat is open, adds a prompt to it. The prompt carries the link's
 * ChatDecision, which answerChatDecision later hands to beginWithLink. Questions are not sent
 * here: they wait in the store as a conversation request until the chat screen picks them up.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import {
  AnalyticsEvtCode,
  addConversation,
  addSalesGreeting,
  type ChatDecision,
  ComponentTypes,
  ConversationReqType,
  checkChatSessionTimeout,
  endChat,
  getChatDecisionConversation,
  getVozidiSelector,
  isAgentSessionActive,
  isChatDecision,
  removeConversation,
  type SystemItem,
  selectConversationResults,
  selectIsChatActive,
  setAnalyticsData,
  setConversationRequest,
  setIsVozidiResumed,
  vozidiDispatch,
  vozidiFormResponse,
} from "@quarvel/features/assistant/conversation";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  deepLinkParamsOf,
  getInitialSearchTerm,
  getLinkType,
  pageParamsOf,
  SALES_UPGRADE_PN_MSG,
  VozidiLinkType,
} from "./assistantLink";

const { VOZIDI_NAVIGATOR, VOZIDI_CHAT, VOZIDI_DOORWAY } = VozidiStackScreenName;

/**
 * Reads the store at each call, so it must be asked again after a timeout check or an ended chat.
 */
export const isChatSessionActive = () => getVozidiSelector(selectIsChatActive);

const navigate = (hasConversation: boolean) =>
  rootNavigation.navigate(VOZIDI_NAVIGATOR, { screen: hasConversation ? VOZIDI_CHAT : VOZIDI_DOORWAY });

/**
 * With no chat open this counts as a new request and names the component; with one open it counts
 * as a resumption, and componentName goes unused.
 */
function reportOpening(componentName: string): void {
  if (!isChatSessionActive()) {
    const linkName = ComponentTypes.VOZIDI_CHAT_ICON;
    vozidiFormResponse(AnalyticsEvtCode.CHAT_REQUEST_SUBMIT, { linkName, componentName });
    return;
  }
  vozidiDispatch(setIsVozidiResumed());
  vozidiFormResponse(AnalyticsEvtCode.CHAT_RESUME_SUBMIT);
}

/** A chat button leads back to the open conversation, else to the doorway. */
export function onChatPress(): void {
  checkChatSessionTimeout();
  reportOpening(ComponentTypes.ZIDARUDU_HOME);
  navigate(isChatSessionActive());
}

export function onUrlNavigate(link: LinkDescriptor): void {
  const pageParams = pageParamsOf(link);
  const { flowIdentifier = "", referralUrl } = pageParams;
  const linkType = getLinkType(pageParams);
  const isSales = linkType === VozidiLinkType.SALES_UPGRADE;
  if (flowIdentifier && !featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOZIDI_CONTEXTUAL_INVOCATION"))
    return;
  if (isSales && !featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOZIDI_PUSH_NOTIFICATIONS")) return;

  // Comes before the first look at the session, so the report, the prompt and the screen all rest
  // on the state it leaves.
  checkChatSessionTimeout();
  if (referralUrl) reportOpening(ComponentTypes.WEB_WRAPPED_PAGE);
  // No link disturbs a conversation with an agent.
  if (isAgentSessionActive()) return void navigate(true);

  const searchTerm = getInitialSearchTerm(pageParams, linkType);
  const invocation = isSales ? ComponentTypes.PUSH_NOTIFICATION : ComponentTypes.CONTEXTUAL_INVOCATION;
  const analyticsData = { linkName: searchTerm, componentName: `${invocation}_${flowIdentifier}` };
  const wish = { analyticsData, linkType, deepLinkParams: deepLinkParamsOf(pageParams), pageParams };
  const bringsQuestion = isSales || searchTerm !== "";

  // With "my bill" and an open chat the customer is asked first; without a chat the words become
  // the pending request. A plain link takes the second branch too, where it stores its analytics
  // data alone.
  if (bringsQuestion && isChatSessionActive()) showChatDecisionPrompt(searchTerm, wish);
  else beginWithLink(searchTerm, wish);
  // A prompt or a pending request needs the chat screen even if no chat was open before.
  navigate(bringsQuestion || isChatSessionActive());
}

/** Leaves the link's question for the conversation screen to send. */
function beginWithLink(searchTerm: string, { analyticsData, linkType, deepLinkParams }: ChatDecision): void {
  vozidiDispatch(setAnalyticsData(analyticsData));
  const additionalParams = { deepLinkParams };
  if (linkType === VozidiLinkType.SALES_UPGRADE) {
    addSalesGreeting();
    // The link's own searchTerm is empty here, so the fixed message goes out in its place.
    const requestType = ConversationReqType.PUSH_NOTIFICATION_MESSAGE;
    vozidiDispatch(
      setConversationRequest({
        searchTerm: SALES_UPGRADE_PN_MSG,
        requestType,
        additionalParams,
        isSilent: true,
      }),
    );
  } else if (searchTerm) {
    const requestType = ConversationReqType.CONTEXTUAL_INVOCATION;
    vozidiDispatch(setConversationRequest({ searchTerm, requestType, additionalParams }));
  }
}

/** Asks whether the open chat or the link's is to go on. Only the latest link is asked about. */
function showChatDecisionPrompt(searchTerm: string, decision: ChatDecision): void {
  const earlier = getVozidiSelector(selectConversationResults).find(isChatDecision);
  if (earlier) vozidiDispatch(removeConversation(earlier.id));
  const prompt = getChatDecisionConversation(searchTerm, ConversationReqType.ACTIVE_CHAT_DECISION, decision);
  vozidiDispatch(addConversation(prompt));
}

export function answerChatDecision({ id, searchTerm, response }: SystemItem, choice: "keep" | "new"): void {
  vozidiDispatch(removeConversation(id));
  if (choice === "keep" || !response.chatDecision) return;
  // The old chat ends first, so the greeting and the request belong to the new one.
  endChat();
  beginWithLink(searchTerm, response.chatDecision);
}
