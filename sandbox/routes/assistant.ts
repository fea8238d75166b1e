/*
 * Runs the assistant's chat: a bot answers questions until connect hands the conversation to an
 * agent, whose turns are then fetched by polling transcript. The handlers share the Conversation
 * found by its id, above all its agentTurns and handOverPosition. Each connect or transcript
 * answer that carries nextPosition tells where the next poll should start. The chat itself is open
 * to guests, while the list of past threads and the single thread stand outside the guest routes.
 */
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import type {
  AgentDetails,
  AggregateInfo,
  AnswerRecord,
  QuestionBody,
  Thread,
  ThreadRecord,
  TranscriptAnswer,
} from "@quarvel/features/assistant/conversation";
import {
  agentNews,
  dismissAgent,
  handOver,
  isDeskClosed,
  isHandedOver,
  teamOf,
  tellAgent,
  waitSeconds,
} from "../data/conversations/agent/desk";
import { staticTexts } from "../data/conversations/assistantTexts";
import {
  agentTurn,
  answerRecord,
  assistantBot,
  closedTurn,
  idsOf,
  queuedTurn,
  stampOf,
  threadOf,
} from "../data/conversations/assistantWriter";
import {
  answerOnce,
  type Conversation,
  conversationOf,
  pastConversations,
  saidIn,
} from "../data/conversations/conversation";
import { subjectsFor } from "../data/conversations/offered";
import { titlesOf } from "../data/conversations/subjects";
import { own } from "../frame/guards";
import { type Call, defineGuestRoutes, defineRoutes, type GuestCall, refuse } from "../frame/routes";

/** The contact centre writes some ids as numbers and some as texts, and not every line of business has a first team. */
const ROUTING_IDS = {
  wireless: { Primary: { agentGroupID: 10004119, businessUnitID: 19000778, siteID: 306, agentType: "care" } },
  internet: {
    Secondary: { agentGroupID: "10004120", businessUnitID: "19000779", siteID: "306", agentType: "tech" },
  },
};

/** The caller's own team stands first: the app takes it where nothing names one. */
const routingIds = (call: GuestCall) => ({ [teamOf(call)]: ROUTING_IDS[teamOf(call)], ...ROUTING_IDS });

/**
 * The bot is called inside the callback given to answerOnce together with the message id, so it
 * does not run until answerOnce asks for an answer.
 */
function question(call: GuestCall): AnswerRecord {
  const { conversationId, searchTerm, requestType, payload, messageID }: QuestionBody = call.body;
  const conversation = conversationOf(call, conversationId);
  const message = { text: searchTerm, payload, isFromLink: requestType === "CONTEXTUAL_INVOCATION" };
  return answerOnce(conversation, messageID, () =>
    answerRecord(conversation, assistantBot.answer(call, conversation, message)),
  );
}

function connect(call: GuestCall): TranscriptAnswer {
  const { conversationId, agentDetails }: { conversationId: string; agentDetails?: AgentDetails } = call.body;
  const conversation = conversationOf(call, conversationId);
  // Checked before anything changes: a request without a group id leaves the conversation as it
  // was.
  if (!agentDetails?.agentGroupID) return refuse(400, { message: "The request has no routing ids" });
  // A closed desk answers before handOver is reached, so the conversation is not passed on.
  if (isDeskClosed(conversation)) return closedTurn(call);
  // The hand-over comes first because the waiting time and the position in the answer are read
  // from the conversation after it.
  handOver(call, conversation, "assistant");
  return {
    ...queuedTurn(call, waitSeconds(call, conversation)),
    original: { nextPosition: conversation.handOverPosition },
  };
}

/** One turn for each poll. Without news it tells only how things stand. */
function transcript(call: GuestCall): TranscriptAnswer {
  const conversation = conversationOf(call, call.query.chatSessionId);
  // A poll cannot reach back behind the hand-over: index 2 with a hand-over position of 5 reads
  // from 5. A missing index counts as 0.
  const position = Math.max(Number(call.query.index ?? 0), conversation.handOverPosition);
  const { turns, isTyping } = agentNews(call, conversation, position);
  // Several turns may be waiting, but one is taken. The position then rises by one, so the rest
  // stay for later polls.
  const [turn] = turns;
  // Looks at the turn just before the position: at position 3 that is agentTurns[2]. Where there
  // is none, the agent counts as gone.
  const hasEnded = (conversation.agentTurns[position - 1]?.kind ?? "left") === "left";
  // The queue is asked first, because a conversation that still waits may have no agent turn yet
  // and would otherwise look closed.
  const quietState = waitSeconds(call, conversation) > 0 ? "QUEUED" : hasEnded ? "CLOSED" : "ACTIVE";
  // A turn moves nextPosition on, from 4 to 5 say, while a quiet poll repeats 4. Typing is held
  // back while more than one turn waits, as the next text is already there to fetch.
  return {
    ...(turn ? agentTurn(call, turn) : { state: quietState }),
    typing: isTyping && turns.length <= 1 ? "AGENT_IS_TYPING" : "",
    genesysData: { interactionId: `${conversation.id}-${conversation.handOverPosition}` },
    original: { nextPosition: turn ? position + 1 : position },
  };
}

function threads(call: Call): Thread[] {
  const { userId, accessId } = call.customer;
  // The userId in the query has to be one of the customer's two ids. With any other, find comes
  // back empty and own receives undefined.
  own([userId, accessId].find((id) => id === call.query.userId));
  // Sorting is stable, so the reverse beforehand settles ties: of two threads with the same date,
  // the one later in pastConversations stands first.
  const newestFirst = pastConversations(call)
    .map((conversation) => threadOf(call, conversation))
    .reverse()
    .sort((one, other) => Date.parse(other.updatedDate) - Date.parse(one.updatedDate));
  // A missing, zero or unreadable pageSize becomes undefined, and slice then returns the whole
  // list.
  return newestFirst.slice(0, Number(call.query.pageSize) || undefined);
}

/** How things stand with a thread's agent, in the words that the call for one is answered with. */
function agentOf(call: Call, conversation: Conversation): TranscriptAnswer | undefined {
  const { agentTurns } = conversation;
  // A conversation that is still with the bot has no agent part in its thread record.
  if (!isHandedOver(conversation)) return undefined;
  const waitTime = waitSeconds(call, conversation);
  // Counts the turns whose time has come: with three turns of which two are due, the app goes on
  // polling from 2.
  const nextPosition = agentTurns.filter(({ at }) => at <= call.now()).length;
  return {
    ...(waitTime > 0
      ? queuedTurn(call, waitTime)
      : { state: "ASSIGNED", agentName: agentTurns.at(-1)?.agentName }),
    original: { nextPosition },
  };
}

function thread(call: Call): ThreadRecord {
  // Searched in the same list that threads draws on, and not through conversationOf as in the chat
  // routes.
  const conversation = own(pastConversations(call).find(({ id }) => id === call.params.asyncId));
  // The stored sender "bot" goes out as "assistant"; other senders keep their word.
  const messages = saidIn(call, conversation).map(({ sender, agentName, text, at }) => ({
    sender: sender === "bot" ? ("assistant" as const) : sender,
    agentName,
    text,
    timestamp: stampOf(call, at),
  }));
  return { ...idsOf(conversation), messages, agent: agentOf(call, conversation) };
}

export default defineRoutes({
  ...defineGuestRoutes({
    [`POST ${ASSISTANT_ROUTES.question}`]: question,
    // The body may be missing here, and conversationOf then gets an undefined id.
    [`POST ${ASSISTANT_ROUTES.meta}`]: (call) => idsOf(conversationOf(call, call.body?.conversationId)),
    [`POST ${ASSISTANT_ROUTES.end}`]: (call) =>
      dismissAgent(call, conversationOf(call, call.body.conversationId)),
    [`GET ${ASSISTANT_ROUTES.staticContent}`]: staticTexts,
    [`GET ${ASSISTANT_ROUTES.forYou}`]: (call) => ({
      data: titlesOf(subjectsFor(call, assistantBot.subjects), call.language).map((title) => ({ title })),
    }),
    // routingIds writes the caller's team twice, but a key keeps the place where it was first
    // written, so the team stays in front.
    [`GET ${ASSISTANT_ROUTES.aggregateInfo}`]: (call): AggregateInfo => ({
      shownZelvo: true,
      taggedUrl: { pageAttributeDetails: { pageDetails: routingIds(call) } },
    }),
    [`POST ${ASSISTANT_ROUTES.connect}`]: connect,
    [`POST ${ASSISTANT_ROUTES.agentMessage}`]: (call) => {
      const { conversationId, searchTerm, additionalParams, messageID }: QuestionBody = call.body;
      const conversation = conversationOf(call, conversationId);
      // A message that carries an appState is not passed to the agent. The handler returns nothing
      // in either case.
      if (!additionalParams?.appState)
        tellAgent(call, conversation, "assistant", { text: searchTerm, id: messageID });
    },
    [`GET ${ASSISTANT_ROUTES.transcript}`]: transcript,
  }),
  [`GET ${ASSISTANT_ROUTES.threads}`]: threads,
  [`GET ${ASSISTANT_ROUTES.threads}/:asyncId`]: thread,
});
