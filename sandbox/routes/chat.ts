/*
 * Carries a customer's conversation from the bot to an agent and on to the survey. A message to
 * the bot is answered in the same request, whereas connect only hands the conversation over; after
 * that the customer's words are posted and the agent's turns fetched separately, with a position
 * that the client sends back. The handlers share the conversation found by its id, and the sandbox
 * route at the end changes the clock, pace and experiments that they work with.
 */
import { API_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import {
  type AgentConnectAnswer,
  type AgentMessageRequest,
  type AgentMessagesAnswer,
  type BotAnswer,
  type BotRequest,
  type ChatEligibility,
  ChatExperiment,
  EXPERIMENTS_HEADER,
  type HistoryAnswer,
  type SurveyAnswer,
  type SurveyRequest,
} from "@quarvel/features/chat/wire";
import {
  agentNews,
  dismissAgent,
  handOver,
  isDeskClosed,
  tellAgent,
  waitSeconds,
} from "../data/conversations/agent/desk";
import { paceOf } from "../data/conversations/agent/turns";
import {
  agentFrame,
  botAnswer,
  chatBot,
  closedAnswer,
  queuedAnswer,
  welcome,
} from "../data/conversations/chatWriter";
import {
  answerOnce,
  conversationOf,
  hasCustomerSpoken,
  pastConversations,
  saidIn,
} from "../data/conversations/conversation";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";

const HISTORY_PAGE_SIZE = 10;

/**
 * Holds the header's text, at first every experiment as its pair joined by "=", with commas
 * between them. It is an object and not a bare string so that the sandbox route can replace the
 * text in place and later messages send the new one.
 */
const experimentsOf = (call: GuestCall) =>
  call.state("chat experiments", () => ({
    header: Object.values(ChatExperiment)
      .map((pair) => pair.join("="))
      .join(","),
  }));

/**
 * Answers one message to the bot. The experiments' header is set before the first return, so the
 * welcome carries it as well.
 */
function message(call: GuestCall): BotAnswer {
  const {
    conversationId,
    requestMessage,
    displayUserMessage,
    payload,
    initialMessage,
    connectMe,
    messageID,
  }: BotRequest = call.body;
  const conversation = conversationOf(call, conversationId);
  call.reply.header(EXPERIMENTS_HEADER, experimentsOf(call).header);
  // Opening the chat without words gets the welcome and never reaches the bot. An opening that
  // brings a text goes on below like any other message.
  if (initialMessage && !requestMessage) return botAnswer(conversation, welcome(call));
  // A wish for an agent reaches the bot as the word "agent", whatever was typed, while the
  // customer's own words are kept as what is shown.
  const said = connectMe
    ? { text: "agent", shown: displayUserMessage ?? requestMessage }
    : { text: requestMessage ?? "", shown: displayUserMessage, payload };
  // The bot is asked inside the callback, which leaves it to answerOnce to decide by messageID
  // whether a new answer is made.
  return answerOnce(conversation, messageID, () =>
    botAnswer(conversation, chatBot.answer(call, conversation, said)),
  );
}

/** All that was said before this conversation, in pages that count back from the newest. */
function history(call: GuestCall): HistoryAnswer {
  const current = conversationOf(call, call.params.conversationId);
  // The open conversation is left out by identity, since the client already shows it.
  const earlier = pastConversations(call).flatMap((past) => (past === current ? [] : saidIn(call, past)));
  const page = Number(call.query.page ?? 0);
  // Counts back from the end. With 25 earlier messages page 0 is 15 to 25, page 1 is 5 to 15 and
  // page 2 is 0 to 5; a later page has both bounds at 0 and comes out empty.
  const end = Math.max(0, earlier.length - page * HISTORY_PAGE_SIZE);
  const start = Math.max(0, end - HISTORY_PAGE_SIZE);
  // Whoever is not the user is sent as "agent", as the answer here tells only these two apart.
  const conversation = earlier.slice(start, end).map(({ sender, text, at, agentName }) => ({
    sender: sender === "user" ? sender : ("agent" as const),
    text,
    timestamp: new Date(at).toISOString(),
    agentName,
  }));
  // Only when older messages remain does the answer name the next page to ask for; in the example
  // above page 2 stops the scrolling.
  const paging = start > 0 ? { isScrollEligible: true, currentIndex: page + 1 } : { disableScroll: true };
  return { response: { conversation }, ...paging };
}

function connect(call: GuestCall): AgentConnectAnswer {
  const conversation = conversationOf(call, call.body.conversationId);
  // Has to come before handOver, or a conversation would be queued at a desk that is closed.
  if (isDeskClosed(conversation)) return closedAnswer(call);
  handOver(call, conversation, "chat");
  return queuedAnswer(call, waitSeconds(call, conversation));
}

/**
 * Gives the agent's news since the client's last request. It keeps no record of what was fetched:
 * the client's position alone decides that.
 */
function agentMessages(call: GuestCall): AgentMessagesAnswer {
  const conversation = conversationOf(call, call.query.conversationId);
  const position = Number(call.query.position ?? 0);
  // The client counts from the handover, the conversation from its beginning. With a handover at 6
  // and position 2 the news starts at 8, and three turns make nextPosition 5.
  const { turns, isTyping } = agentNews(call, conversation, conversation.handOverPosition + position);
  const entries = turns.map((turn) => agentFrame(call, turn));
  const waitTime = waitSeconds(call, conversation);
  // Without a wait this is false, and spreading false adds nothing, so state and waitTime are then
  // absent from the answer.
  const queue = waitTime > 0 && { state: "queued", waitTime };
  return { statusCode: 200, entries, nextPosition: position + turns.length, isTyping, ...queue };
}

/** Leaving asks for the survey of whoever had something to say; the survey ends the chat. */
function leave(call: GuestCall): SurveyAnswer {
  const { conversationId, surveyResponse }: SurveyRequest = call.body;
  const conversation = conversationOf(call, conversationId);
  dismissAgent(call, conversation);
  // The first survey stays; leaving again does not overwrite it.
  conversation.survey ??= surveyResponse;
  // Leaving usually takes two requests: the first, without a survey, is answered with isSurvey,
  // and the second brings the survey and ends the session. Someone who said nothing is let go at
  // once.
  return hasCustomerSpoken(conversation) && !conversation.survey
    ? { isSurvey: true }
    : { isEndChatSession: true };
}

export default defineGuestRoutes({
  [`GET ${API_ROUTES.ZELVO_CHAT_ELIGIBILITY.eligibility}/eligibility`]: (): ChatEligibility => ({
    isEligible: true,
  }),
  [`POST ${CHAT_ROUTES.message}`]: message,
  [`GET ${CHAT_ROUTES.history}/:conversationId`]: history,
  [`POST ${CHAT_ROUTES.connect}`]: connect,
  [`GET ${CHAT_ROUTES.agent}`]: agentMessages,
  [`POST ${CHAT_ROUTES.agent}`]: (call) => {
    const { conversationId, userMessage, messageID, formData }: AgentMessageRequest = call.body;
    tellAgent(call, conversationOf(call, conversationId), "chat", {
      text: userMessage,
      id: messageID,
      formData,
    });
    // Only confirms receipt. What the agent says in return is fetched by the GET route of the same
    // path.
    return { statusCode: 200 };
  },
  [`POST ${CHAT_ROUTES.survey}`]: leave,
  [`POST ${CHAT_ROUTES.searchEvent}`]: () => ({}),

  /**
   * For the chat and the assistant: `advanceMs` moves the clock, `queueMs` and `typingMs` set the agents' pace from
   * now on, `experiments` is the text of the experiments' header.
   */
  "POST /sandbox/chat": (call) => {
    const pace = paceOf(call);
    const experiments = experimentsOf(call);
    // Adds to what was advanced before, so 60000 sent twice makes two minutes. The other settings
    // are replaced.
    call.browser.clockAheadMs += call.body.advanceMs ?? 0;
    // With ?? a 0 counts as a setting and takes the wait away; only a missing value keeps the old
    // pace.
    pace.queueMs = call.body.queueMs ?? pace.queueMs;
    pace.typingMs = call.body.typingMs ?? pace.typingMs;
    experiments.header = call.body.experiments ?? experiments.header;
    return { ...pace, experiments: experiments.header };
  },
});
