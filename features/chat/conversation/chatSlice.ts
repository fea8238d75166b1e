/*
 * Holds the whole state of one chat and the rules by which it changes. Messages, bot answers and
 * agent frames become transcript entries, whose key and time are made in the action before the
 * reducer runs. An answer can make a hand-over due, the connect call gives the chat to an agent,
 * and agent frames then move it through queue, connection and exit until the bot has it again.
 * Counters, typing, queue and failure fields are kept in step with the entries along the way.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import type {
  AgentConnectAnswer,
  AgentConnectRequest,
  AgentFrame,
  AgentMessageRequest,
  AgentResponse,
  BotAnswer,
  HistoryAnswer,
  HistoryRecord,
  SurveyAnswer,
} from "@quarvel/features/chat/wire";
import { uuid } from "@quarvel/platform/uuid";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { type MessageFailure, type TranscriptEntry, textsOf } from "./transcript";

/** Beware: "false" is truthy. */
type TextFlag = "true" | "false";

interface AgentDetails {
  status?: "AGENT_STATUS_CONNECTING" | "AGENT_STATUS_CONNECTED";
  agentName?: string;
  liveAgentData?: AgentConnectRequest["liveAgentData"];
}

/**
 * The payload is stored with its id so that the message can be found again and sent unchanged.
 */
export interface FailedMessage {
  messageID: string;
  messageRequestPayload: AgentMessageRequest;
}

interface AsyncChat {
  isScrollEligible: boolean;
  isLoading: boolean;
  nextPage?: number;
}

export interface ChatState {
  /**
   * Taken from the first answer that names one and kept until the chat is cleared.
   */
  conversationId: string;
  chatTranscript: TranscriptEntry[];
  /**
   * Begins as the newest bot answer in the transcript, but is changed on its own afterwards, so
   * the two can differ.
   */
  recentAgentResponse: BotAnswer;
  hasButtonOptions: boolean;
  /**
   * Bot answers since the chat began or since the last agent left.
   */
  botCount: number;
  /**
   * Messages with words in them; starts again at zero when an agent connects or exits.
   */
  userMessageCount: number;
  /** Questions to the bot, wait tasks and hand-overs that are under way. */
  awaitedAnswers: number;
  /** The paging of the history. */
  asyncChat: AsyncChat;

  /** The bot has offered a hand-over; the connect call is due. */
  initializeLiveAgentEscalation: TextFlag;
  /** An agent holds the chat. */
  agentEscalation: TextFlag;
  agentDetails: AgentDetails;
  agentStatusCode: number | string;
  /** The hand-over shows a queue, whose entries replace each other. */
  isNewEWT: boolean;
  /** The first one that the queue named, in seconds. */
  waitTime: number;
  agentIsTyping: boolean;
  /**
   * Once true it stays so until the chat data is cleared, even if another agent connects.
   */
  agentExited: boolean;
  failedUserMessagesToLiveAgent: FailedMessage[];
  deviceToken: string | null;

  /** Answers are ignored while it is false. */
  chatInProgress: boolean;
  /** The first message is on its way. */
  chatInitializing: boolean;
  /** The call without which the chat cannot go on, when it has failed. */
  failedStep: "start" | "handOver" | "survey" | null;
  resetChat: boolean;
  isSurvey: boolean;
  isEndChatSession: boolean;

  muted: boolean;
  playSound: boolean;
  isNetworkConnected: boolean;
  slidAssocAccts: string;
}

const NO_PAGING: AsyncChat = { isScrollEligible: false, isLoading: false };
/**
 * The oldest go first: an eleventh failed message pushes out the first.
 */
const MOST_FAILED_MESSAGES = 10;

const initialState: ChatState = {
  conversationId: "",
  chatTranscript: [],
  recentAgentResponse: {},
  hasButtonOptions: false,
  botCount: 0,
  userMessageCount: 0,
  awaitedAnswers: 0,
  asyncChat: NO_PAGING,
  initializeLiveAgentEscalation: "false",
  agentEscalation: "false",
  agentDetails: {},
  agentStatusCode: 0,
  isNewEWT: false,
  waitTime: 0,
  agentIsTyping: false,
  agentExited: false,
  failedUserMessagesToLiveAgent: [],
  deviceToken: null,
  chatInProgress: false,
  chatInitializing: false,
  failedStep: null,
  resetChat: false,
  isSurvey: false,
  isEndChatSession: false,
  muted: false,
  playSound: false,
  isNetworkConnected: true,
  slidAssocAccts: "",
};

/**
 * Gives a different key on every call, so it belongs in a `prepare` step and not in a reducer.
 */
const stamp = (time: string | number = Date.now()) => ({
  responseId: uuid(),
  timestamp: new Date(Tempo.timeOf(time)),
});

/**
 * Any sender other than "user" is shown as an agent. The `isChatHistory` mark is what later lets a
 * first page replace the old history.
 */
const historyEntry = ({ sender, text, timestamp, agentName }: HistoryRecord): TranscriptEntry => ({
  ...stamp(timestamp),
  isChatHistory: true,
  ...(sender === "user"
    ? { responseType: "user", userMessage: text }
    : { responseType: "agent", agentName, agentResponse: { response: text } }),
});

/** Some services begin a page with its newest. Those of one minute say nothing of their order, so it isn't sorted. */
const inOrder = (entries: TranscriptEntry[]): TranscriptEntry[] =>
  Number(entries[0]?.timestamp) > Number(entries.at(-1)?.timestamp) ? [...entries].reverse() : entries;

/**
 * Components come in two shapes. With `isSanity` any record of type "button" counts. Otherwise
 * only the first component is looked at, and one of its values must be exactly "Button": a button
 * in second place gives false.
 */
function offersButtons({ isSanity, components }: AgentResponse = {}): boolean {
  if (!Array.isArray(components)) return false;
  if (isSanity) return components.some((record) => record?.componentType === "button");
  return Object.values(components[0] ?? {}).includes("Button");
}

const messageIn = (state: ChatState, messageID: string) =>
  state.chatTranscript.find((entry) => entry.messageID === messageID);

/** Takes the queue's entry out, also when the customer has written something since. */
function leaveQueue({ isNewEWT, chatTranscript }: ChatState): TranscriptEntry | undefined {
  // Entries of the customer are skipped. In a transcript of a queue entry followed by a customer
  // message, the first is taken out and the second stays. If there is no such entry the index is
  // -1, the lookup gives undefined and nothing is removed.
  const index = chatTranscript.findLastIndex((entry) => entry.responseType !== "user");
  if (!isNewEWT || chatTranscript[index]?.state !== "queued") return undefined;
  return chatTranscript.splice(index, 1)[0];
}

function followAgent(state: ChatState, { responseType, agentName }: TranscriptEntry) {
  // A frame without a name leaves the known one in place.
  if (agentName) state.agentDetails.agentName = agentName;
  if (responseType === "agentConnected") {
    state.agentDetails.status = "AGENT_STATUS_CONNECTED";
    // The agent before may have passed the chat on, and has given it back to the bot.
    state.agentEscalation = "true";
    state.userMessageCount = 0;
  }
  // Both end the queue, but a hold leaves `agentEscalation` as it is: only an exit hands the chat
  // back to the bot.
  if (responseType === "agentExited" || responseType === "asyncAgentHold") {
    state.isNewEWT = false;
    state.agentExited = true;
  }
  // Everything tied to this agent goes, including unsent messages, which no longer have anyone to
  // receive them.
  if (responseType === "agentExited") {
    state.agentEscalation = "false";
    state.agentDetails = {};
    state.failedUserMessagesToLiveAgent = [];
    state.botCount = 0;
    state.userMessageCount = 0;
  }
}

/**
 * Clears the failure in both places, the list and the entry's mark; the entry itself stays in the
 * transcript.
 */
function forgetFailure(state: ChatState, messageID: string) {
  const kept = state.failedUserMessagesToLiveAgent;
  state.failedUserMessagesToLiveAgent = kept.filter((message) => message.messageID !== messageID);
  const entry = messageIn(state, messageID);
  if (entry) entry.hasError = false;
}

/** One that is sent again stands once, at the end. */
function dropMessage(state: ChatState, messageID = "") {
  // The default matters: bot answers have no `messageID`, so filtering by undefined would remove
  // them all.
  forgetFailure(state, messageID);
  state.chatTranscript = state.chatTranscript.filter((entry) => entry.messageID !== messageID);
}

/**
 * Makes a reducer that replaces one field outright, with the payload typed after that field.
 * Nothing is merged, so an object such as the paging must be given whole.
 */
const storing =
  <Field extends keyof ChatState>(field: Field) =>
  (state: ChatState, { payload }: PayloadAction<ChatState[Field]>) => {
    state[field] = payload;
  };

/** A reducer that adds an entry. Its key and time are made with the action, so that the reducer stays pure. */
const adding = <Given>(
  entryOf: (given: Given) => TranscriptEntry,
  add: (state: ChatState, entry: TranscriptEntry) => void,
) => ({
  prepare: (given: Given) => ({ payload: entryOf(given) }),
  reducer: (state: ChatState, { payload }: PayloadAction<TranscriptEntry>) => add(state, payload),
});

type OfMessage<More = object> = PayloadAction<{ messageID: string } & More>;

export const chatSlice = createSlice({
  name: "chat",
  initialState,
  reducers: {
    setChatInitializing(state, { payload }: PayloadAction<boolean>) {
      state.chatInitializing = payload;
      // Turning it on also opens the chat for answers; turning it off leaves the chat in progress.
      // It must therefore be set before the first question is sent.
      state.chatInProgress ||= payload;
    },
    // The connection state describes the device and not the chat, so it survives. `startChat` puts
    // back the muting and the linked accounts itself.
    clearChatData: ({ isNetworkConnected }) => ({ ...initialState, isNetworkConnected }),

    updateUserMessage: adding(
      (message: { userMessage: string; messageID: string }) => ({
        ...message,
        ...stamp(),
        responseType: "user",
        hasError: false,
      }),
      (state, entry) => {
        // Nothing is shown before the first answer, so the opening request leaves no entry.
        if (state.chatTranscript.length === 0) return;
        // The old entry has to go before the new one is pushed, as both have the same id and would
        // be removed together.
        dropMessage(state, entry.messageID);
        if (entry.userMessage) state.userMessageCount++;
        state.chatTranscript.push(entry);
      },
    ),
    updateFailureChatResponse(state, { payload }: OfMessage<MessageFailure>) {
      const entry = messageIn(state, payload.messageID);
      // A message that never got an entry, such as the opening request, is passed over without a
      // mark.
      if (entry) Object.assign(entry, { ...payload, hasError: true });
    },
    removeUserMessage: (state, { payload }: OfMessage) => dropMessage(state, payload.messageID),

    updateSuccessChatResponse: adding(
      ({ chatResponse, askedAt }: { chatResponse: BotAnswer; askedAt?: number }) => ({
        ...chatResponse,
        ...stamp(),
        askedAt,
        responseType: "agent",
      }),
      (state, entry) => {
        if (!state.chatInProgress) return;
        // A later answer with a different id does not move the conversation.
        state.conversationId ||= entry.conversationId ?? "";
        state.playSound = !state.muted;
        if (entry.isEscalation) {
          state.initializeLiveAgentEscalation = "true";
          // An offer that brings components is taken for a queue display. From then on a queued
          // entry gives way to the next agent frame.
          if (entry.agentResponse?.components?.length) state.isNewEWT = true;
        }
        state.hasButtonOptions = offersButtons(entry.agentResponse);
        state.botCount++;
        state.chatTranscript.push(entry);
        // The same entry goes to both places, but later changes to one don't reach the other.
        state.recentAgentResponse = entry;
      },
    ),
    setRecentAgentResponse({ recentAgentResponse: recent }, { payload }: PayloadAction<AgentResponse>) {
      // Merges into the agent response, so a single flag can be reset while the rest of the answer
      // remains.
      recent.agentResponse = { ...recent.agentResponse, ...payload };
    },
    updateRecentAgentResponse(state, { payload }: PayloadAction<BotAnswer>) {
      state.recentAgentResponse = { ...state.recentAgentResponse, ...payload };
    },
    countAwaitedAnswers(state, { payload }: PayloadAction<1 | -1>) {
      // A count and not a flag, because work can overlap: two questions make it 2, and the chat is
      // still waiting when the first one ends.
      state.awaitedAnswers += payload;
    },

    updateChatHistoryResponse: {
      prepare: (given: { chatHistoryResponse: HistoryAnswer; meta?: { append: true } }) => ({
        payload: {
          entries: inOrder((given.chatHistoryResponse.response?.conversation ?? []).map(historyEntry)),
          append: given.meta?.append ?? false,
        },
      }),
      reducer(state, { payload }: PayloadAction<{ entries: TranscriptEntry[]; append: boolean }>) {
        // A first page begins the history anew.
        const later = state.chatTranscript.filter((entry) => payload.append || !entry.isChatHistory);
        // New entries go in front. With h3, h4 and a live message present, an appended page of h1
        // and h2 gives h1, h2, h3, h4, live; as a first page it gives h1, h2, live.
        state.chatTranscript = [...payload.entries, ...later];
      },
    },
    removeEntry(state, { payload }: PayloadAction<string>) {
      state.chatTranscript = state.chatTranscript.filter(({ responseId }) => responseId !== payload);
    },
    setAsyncScroll: storing("asyncChat"),
    resetAsyncScroll(state) {
      state.asyncChat = NO_PAGING;
    },

    updateInitializeLiveAgentEscalation: storing("initializeLiveAgentEscalation"),
    updateLiveAgentEscalationDetails(state, { payload }: PayloadAction<AgentConnectRequest>) {
      const { liveAgentData, deviceToken = null } = payload;
      // Replaces the details of any earlier agent, name included. While a queue is showing, the
      // status stays unset until an agent connects.
      state.agentDetails = { liveAgentData, ...(!state.isNewEWT && { status: "AGENT_STATUS_CONNECTING" }) };
      // Set as soon as the connection is being made, before any agent has answered; a failed
      // connection takes it back.
      state.agentEscalation = "true";
      state.hasButtonOptions = false;
      state.deviceToken = deviceToken;
    },
    updateUnableToConnectToLiveAgent: adding(
      ({ chatResponse }: { chatResponse: AgentConnectAnswer }) => ({
        ...stamp(),
        responseType: "agent",
        agentResponse: chatResponse,
      }),
      (state, entry) => {
        // The queue entry is removed first, so that the refusal stands in its place and not below
        // a wait that is over.
        leaveQueue(state);
        state.agentEscalation = "false";
        state.agentIsTyping = false;
        state.failedUserMessagesToLiveAgent = [];
        // Becomes 0 when the answer carries no code.
        state.agentStatusCode = entry.agentResponse?.statusCode ?? 0;
        state.chatTranscript.push(entry);
      },
    ),
    updateAgentState: adding(
      (frame: AgentFrame) => ({
        ...frame,
        ...stamp(frame.agentResponse?.timestamp),
        askedAt: Date.now(),
      }),
      (state, given) => {
        if (!state.chatInProgress) return;
        // Read before `followAgent` runs, because an exit clears the details and its own entry
        // should still bear the agent's name.
        const { agentName, liveAgentData } = state.agentDetails;
        const entry: TranscriptEntry = {
          ...given,
          agentName: given.agentName || agentName,
          isAgentAsync: liveAgentData?.isAsyncAgent,
        };
        // Must come before `followAgent`: an exit or a hold switches `isNewEWT` off, after which
        // the queue entry would no longer be found.
        const queued = leaveQueue(state);
        // When one queue entry follows another, the new one takes over the old one's words and
        // keeps the rest of its own fields.
        if (queued && entry.state === "queued")
          entry.agentResponse = { ...entry.agentResponse, response: textsOf(queued) };
        followAgent(state, entry);
        state.agentIsTyping = false;
        // Only the first wait above zero is kept: 300 followed by 120 stays 300.
        state.waitTime ||= entry.waitTime ?? 0;
        state.chatTranscript.push(entry);
      },
    ),
    setAgentIsTyping: storing("agentIsTyping"),
    saveFailedUserMessage(state, { payload }: PayloadAction<FailedMessage>) {
      // Kept only while an agent holds the chat and the device is offline; any other failure isn't
      // put on this list.
      if (state.agentEscalation === "false" || state.isNetworkConnected) return;
      const all = [...state.failedUserMessagesToLiveAgent, payload];
      state.failedUserMessagesToLiveAgent = all.slice(-MOST_FAILED_MESSAGES);
    },
    failedMessageSentToLiveAgent: (state, { payload }: OfMessage) => forgetFailure(state, payload.messageID),
    markFormDisplayed(state, { payload }: PayloadAction<string>) {
      const entry = state.chatTranscript.find(({ responseId }) => responseId === payload);
      // Marks the transcript entry alone; `recentAgentResponse` doesn't learn of it.
      if (entry) entry.formDisplayed = true;
    },

    surveySuccessChatResponse(
      state,
      { payload: { chatResponse } }: PayloadAction<{ chatResponse: SurveyAnswer & { stayPut?: boolean } }>,
    ) {
      // These flags are only ever raised here, so a later answer without them takes nothing back.
      // `leaveChat` relies on `isSurvey` to decide whether the chat may finish at once.
      if (chatResponse.isSurvey) state.isSurvey = true;
      // With `stayPut` the service may end the session while the chat stays open for the customer.
      if (chatResponse.isEndChatSession && !chatResponse.stayPut) state.isEndChatSession = true;
    },
    surveyFailureChatResponse(state) {
      state.failedStep = "survey";
    },

    setFailedStep: storing("failedStep"),
    resetChat: storing("resetChat"),
    setMuted: storing("muted"),
    setPlaySound: storing("playSound"),
    setIsNetworkConnected: storing("isNetworkConnected"),
    updateSlidAssocAccts: storing("slidAssocAccts"),
  },
});

export const chatAction = chatSlice.actions;
