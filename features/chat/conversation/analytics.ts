/*
 * Turns what happens in the chat into analytics events and hands each one to the host. User
 * actions and displays pass through one builder, which lays down the shared page, session and
 * status fields and lets the caller's fields replace them. Link clicks skip that builder and carry
 * just the page fields. For a new bot answer, a dispatcher picks the display events from the
 * answer's `uuid` and `displayType`. Nothing is stored here, so the caller must supply the answer
 * and, for counting, the transcript.
 */
import type { ChatEvent } from "@quarvel/features/chat/entry";
import { type AgentRouting, type BotAnswer, ROUTING_GUIDE_ID } from "@quarvel/features/chat/wire";
import { chatHost } from "./host";

const CHAT_URL = "/myquarvelapp/virtual/chat";
const CHAT_PAGE = { pageName: "myQuarvel Native Chat Pg", pageOriginUrl: CHAT_URL };
const IN_BODY = { linkPosition: "Body", linkDestinationUrl: CHAT_URL };
const REACTIVE = { chatInviteType: "Reactive" };
const SELECTION = "_selection_googleva";

/**
 * Without a host, or with one that has no `triggerAdobeEvent`, the event is dropped silently, so
 * callers need no check of their own.
 */
const deliver = (event: ChatEvent) => chatHost.value?.triggerAdobeEvent?.(event);

/**
 * `fields` is spread last, so a caller can replace any default, as the leaving modal does with the
 * page and the agent transfer with `chatVendor`. A key that is present but undefined replaces its
 * default too.
 */
function userActionEvent(answer: BotAnswer, fields: Partial<ChatEvent>) {
  deliver({
    reportingType: "userAction",
    ...CHAT_PAGE,
    statusCode: "0",
    successFlag: "1",
    errorCode: "N/A",
    chatSessionId: answer.conversationId ?? "",
    chatVendor: "Google_Corla_VA",
    ...fields,
  });
}

/**
 * No session id, vendor or status is added here; a caller that wants them must pass them.
 */
export const linkClickEvent = (fields: Partial<ChatEvent>) =>
  deliver({ reportingType: "linkClick", ...CHAT_PAGE, ...fields });

/**
 * The empty default lets an answer without agent details through; both fields are then undefined.
 */
const routingOf = ({ agentGroupId, businessUnitId }: AgentRouting = {}) => ({
  chatAgentGroup: agentGroupId,
  chatBusinessUnit: businessUnitId,
});

const invitationOf = (answer: BotAnswer) => ({
  ...routingOf(answer.agentResponse?.agentDetails),
  ...REACTIVE,
});

/**
 * The suffix is added just once. "Billing" with intent "pay" gives
 * "Billing_pay_selection_googleva", while "Billing_selection_googleva" gives
 * "Billing_selection_googleva_pay".
 */
export const topicLinkName = (userMessage: string, intent = "") =>
  `${userMessage}_${intent}${userMessage.includes(SELECTION) ? "" : SELECTION}`;

export const triggerChatStartAdobeEvent = (answer: BotAnswer) =>
  userActionEvent(answer, {
    eventCode: "Chat_Dialogue_Start_Submit",
    ...IN_BODY,
    linkName: "First Utterance",
    ...invitationOf(answer),
  });

export const triggerResumeChatAdobeEventPayload = (answer: BotAnswer) =>
  userActionEvent(answer, {
    eventCode: "Chat_Dialogue_Resume_Submit",
    ...IN_BODY,
    linkName: "Resume First Utterance",
    ...invitationOf(answer),
  });

export const triggerChatLeaveAdobeEvent = (answer: BotAnswer) =>
  userActionEvent(answer, {
    eventCode: "Chat_Terminate_Submit",
    pageName: "myQuarvel Native Chat Leaving Modal Pg",
    pageOriginUrl: `${CHAT_URL}/leaving/modal`,
    linkPosition: "Body",
    linkName: "Exit anyway",
    linkDestinationUrl: chatHost.value?.pageAttributes?.userLevelAttributes?.linkDesintationUrl ?? "",
    ...routingOf({ agentGroupId: "", businessUnitId: "" }),
    ...REACTIVE,
  });

// The reports read the code of these two under `EventCode`.
const choiceOf = (answer: BotAnswer, userMessage: string) => ({
  EventCode: "Link_Click",
  ...IN_BODY,
  linkName: topicLinkName(userMessage, answer.intent),
});

export const triggerChatTopicPickerSelectionAdobeEvent = (answer: BotAnswer, userMessage: string) =>
  userActionEvent(answer, { ...choiceOf(answer, userMessage), intent: answer.intent });

export const triggerChatLiveAgentButtonLinkCLickEvent = (answer: BotAnswer, userMessage: string) =>
  userActionEvent(answer, choiceOf(answer, userMessage));

interface Transfer {
  statusCode?: number | string;
  agentStatusMessage: string;
  agentWaitTime?: number;
}

/**
 * Both 200 and "200" count as success and blank the error code, while "503" is passed on as it
 * came. The code goes into `errorCode` alone: the event's own `statusCode` keeps the builder's
 * default.
 */
const transferOf = (answer: BotAnswer, { statusCode, agentStatusMessage, agentWaitTime = 0 }: Transfer) => ({
  eventCode: "Chat_System_Agent_Transfer_Display",
  linkPosition: "",
  linkName: "",
  linkDestinationUrl: "",
  // The connect call writes its codes as texts.
  errorCode: Number(statusCode) === 200 ? "" : statusCode,
  agentStatusMessage,
  agentWaitTime,
  ...invitationOf(answer),
});

/** The hand-over was accepted or refused. */
export const invokeAgentEscalationUserEvent = (answer: BotAnswer, transfer: Transfer) =>
  userActionEvent(answer, transferOf(answer, transfer));

/** An agent has taken the chat. */
export const invokeAgentEscalationAgentTransferScenario = (
  answer: BotAnswer,
  transfer: Transfer,
  chatAgentID?: string,
) => userActionEvent(answer, { ...transferOf(answer, transfer), chatAgentID, chatVendor: "Google_Corla_Va" });

const displayEvent = (eventCode: string, answer: BotAnswer, more?: Partial<ChatEvent>) =>
  userActionEvent(answer, { eventCode, ...IN_BODY, chatIntent: answer.intent, ...more });

const triggerChatTopicPickerDisplayOptions = (answer: BotAnswer) =>
  displayEvent("Chat_System_TopicPicker_Display", answer);

const triggerChatSubTopicOptionDisplayAdobeEvent = (answer: BotAnswer) =>
  displayEvent("Chat_System_SubtopicOptions_Display", answer);

const triggerByPassEventSearchAPILinkDispaly = (answer: BotAnswer, chatBypassAttempt: number) =>
  displayEvent("Chat_System_BypassSearchApiLInks_Display", answer, { chatBypassAttempt });

/**
 * Differs from the other displays: the intent goes under `intent` instead of `chatIntent`, and the
 * agent routing is sent along.
 */
const triggerInfocardEnhancedLAflow = (answer: BotAnswer) =>
  userActionEvent(answer, {
    eventCode: "Chat_System_ChooseYourService_Display",
    linkPosition: "Body",
    intent: answer.intent,
    ...invitationOf(answer),
  });

const routingGuideShownEvent = (answer: BotAnswer) =>
  displayEvent("Chat_System_RoutingGuide_Display", answer);

/** Reports what the newest answer of a transcript offers. */
export function intentEventDispatch(answer: BotAnswer, transcript: BotAnswer[]) {
  const { uuid, displayType } = answer.agentResponse ?? {};
  // Tested by id and apart from `displayType`, so one answer can report the routing guide and a
  // display of its own.
  if (uuid === ROUTING_GUIDE_ID) routingGuideShownEvent(answer);
  if (displayType === "topicPicker") triggerChatTopicPickerDisplayOptions(answer);
  if (displayType === "subTopicOptions") triggerChatSubTopicOptionDisplayAdobeEvent(answer);
  if (displayType === "chooseYourService") triggerInfocardEnhancedLAflow(answer);
  if (displayType === "searchLinks") {
    // The answer counts itself only if it is already in the transcript, so this must run after it
    // is stored: the third such answer then reports 3. Entries from the history carry no
    // `displayType` and don't count.
    const attempts = transcript.filter((entry) => entry.agentResponse?.displayType === "searchLinks");
    triggerByPassEventSearchAPILinkDispaly(answer, attempts.length);
  }
}
