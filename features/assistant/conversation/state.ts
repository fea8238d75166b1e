/*
 * Keeps the assistant's state in three slices: the open chat, the list of past threads and the
 * loaded texts. Their reducers are registered with the app's store when the module loads, which
 * must happen before a selector runs, because the selectors look the state up by slice name.
 * Changes go through the exported actions. Selectors read from a state that they are given, while
 * currentChat reads the store at the moment of the call, so code that waits in between has to call
 * it again. The two observables at the end turn single flags into streams.
 */
import type { AppDispatch } from "@quarvel/core/store";
import { getAppSelector, type RootState, reducerManager, store } from "@quarvel/core/store";
import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { distinctUntilChanged, Observable } from "rxjs";
import type { LinkAnalytics } from "./analytics";
import type { ConversationMeta } from "./answer";
import { type ConversationItem, ConversationType } from "./items";
import type { ConversationRequest } from "./request";
import { getCloseModalLabels, type StaticCMSData, withBuiltInTexts } from "./staticContent";
import type { HistoryItem } from "./threads";
import { isAgentAvailable, type NotificationType } from "./transcript";

interface Chat {
  /**
   * In the order in which they were added. updateConversation addresses an item by its position
   * here, the removing actions by an id.
   */
  items: ConversationItem[];
  /**
   * Absent until a conversation has an id. The next question then goes out without one.
   */
  meta?: ConversationMeta;
  /** For the conversation screen to send. */
  request?: ConversationRequest;
  isActive: boolean;
  /** The customer has come back to the chat and has not written since. */
  isResumed: boolean;
  analyticsData?: LinkAnalytics;
  isMoreOverlayShown: boolean;
  isCloseModalShown: boolean;
  agentStatus?: NotificationType;
  /** The line of business whose agents were asked for last: whoever wants another one gets them again. */
  agentLob?: string;
  transcriptIndex: number;
  isAgentTyping: boolean;
  isAgentUnreadMessage: boolean;
  /** The contact centre wants it back with every message. */
  genesysData?: Record<string, unknown>;
}

/**
 * The start, the result of a reset and the base of an opened thread. The optional fields are left
 * out on purpose of the type: after a reset they are undefined, and nothing of the former chat's
 * agent or link remains.
 */
const NO_CHAT: Chat = {
  items: [],
  isActive: false,
  isResumed: false,
  isMoreOverlayShown: false,
  isCloseModalShown: false,
  transcriptIndex: 0,
  isAgentTyping: false,
  isAgentUnreadMessage: false,
};

/**
 * Makes a reducer that writes one field, with the payload typed by that field:
 * setter("transcriptIndex") takes a number.
 */
const setter =
  <Field extends keyof Chat>(field: Field) =>
  (chat: Pick<Chat, Field>, { payload }: PayloadAction<Chat[Field]>) => {
    // Stands in braces so that nothing is returned: Immer rejects a reducer that both changes its
    // draft and returns a value.
    chat[field] = payload;
  };

const chatSlice = createSlice({
  name: "vozidi",
  initialState: NO_CHAT,
  reducers: {
    addConversation(chat, { payload }: PayloadAction<ConversationItem>) {
      // The cast only spares TypeScript the comparison with Immer's draft type. The push still
      // goes to the draft.
      (chat as Chat).items.push(payload);
    },
    updateConversation(chat, { payload }: PayloadAction<{ index: number; item: ConversationItem }>) {
      // A position that no longer exists is ignored. Writing to index 5 of a chat with two items
      // would leave holes in the list.
      if (payload.index in chat.items) (chat as Chat).items[payload.index] = payload.item;
    },
    /** By its id: an item's index may have changed while its request was under way. */
    removeConversation(chat, { payload: id }: PayloadAction<string>) {
      const index = chat.items.findIndex((item) => item.id === id);
      // For an unknown id the index is -1, and splice(-1, 1) would remove the last item instead of
      // none.
      if (index >= 0) chat.items.splice(index, 1);
    },
    /** It is sent again, and stands once. */
    removeMessage(chat, { payload: messageID }: PayloadAction<string>) {
      // Takes every item with this id, so a bubble and a failure that share it go together.
      chat.items = chat.items.filter((item) => item.messageID !== messageID);
    },
    resetConversation: () => NO_CHAT,
    // Builds on the empty chat, so that a pending request, an agent's status or link data of the
    // former chat does not carry over. As the chat counts as resumed, the next typed words go out
    // as FIRST_RESUME_FOLLOW_UP if the thread holds a message of the customer and no agent session
    // is active.
    threadOpened: (_, { payload }: PayloadAction<Pick<Chat, "items" | "meta">>) => ({
      ...NO_CHAT,
      ...payload,
      isActive: true,
      isResumed: true,
    }),
    setIsVozidiResumed(chat) {
      chat.isResumed = true;
    },
    customerWrote(chat) {
      chat.isResumed = false;
    },
    toggleMoreOverlay(chat, { payload }: PayloadAction<boolean | undefined>) {
      // Without a payload the overlay flips. A given false is kept, since ?? replaces only null
      // and undefined.
      chat.isMoreOverlayShown = payload ?? !chat.isMoreOverlayShown;
    },
    setAgentStatus(chat, { payload }: PayloadAction<NotificationType>) {
      chat.agentStatus = payload;
      // Once no agent is available, the typing sign and the closing question have lost their
      // subject, so both are taken back with the status.
      if (isAgentAvailable(payload)) return;
      chat.isAgentTyping = false;
      chat.isCloseModalShown = false;
    },
    setAgentLob: setter("agentLob"),
    setConversationMeta: setter("meta"),
    setConversationRequest: setter("request"),
    setIsChatActive: setter("isActive"),
    setAnalyticsData: setter("analyticsData"),
    setShowCloseModal: setter("isCloseModalShown"),
    setTranscriptIndex: setter("transcriptIndex"),
    setIsAgentTyping: setter("isAgentTyping"),
    setIsAgentUnreadMessage: setter("isAgentUnreadMessage"),
    setGenesysData: setter("genesysData"),
  },
});

interface History {
  items: HistoryItem[];
  /**
   * One value instead of two flags, so a list cannot be loading and failed at once. Setting it
   * leaves the items as they are.
   */
  state: "idle" | "loading" | "failed";
}

const NO_HISTORY: History = { items: [], state: "idle" };

const historySlice = createSlice({
  name: "vozidiHistory",
  initialState: NO_HISTORY,
  reducers: {
    setThreadsState(history, { payload }: PayloadAction<History["state"]>) {
      history.state = payload;
    },
    // Replaces the whole list and ends the loading or failed state in the same step.
    threadsLoaded: (_, { payload: items }: PayloadAction<HistoryItem[]>): History => ({
      items,
      state: "idle",
    }),
    resetThreadsHistory: () => NO_HISTORY,
  },
});

/**
 * What is loaded becomes the whole state: a second load does not merge with the first. Names that
 * it lacks are filled in by selectStaticCMSData.
 */
const contentSlice = createSlice({
  name: "vozidiContent",
  initialState: {} as Partial<StaticCMSData>,
  reducers: { staticContentLoaded: (_, { payload }: PayloadAction<Partial<StaticCMSData>>) => payload },
});

reducerManager.registerReducer(chatSlice.name, chatSlice.reducer);
reducerManager.registerReducer(historySlice.name, historySlice.reducer);
reducerManager.registerReducer(contentSlice.name, contentSlice.reducer, { isKept: true });

export const {
  addConversation,
  customerWrote,
  removeConversation,
  removeMessage,
  resetConversation,
  setAgentLob,
  setAgentStatus,
  setAnalyticsData,
  setConversationMeta,
  setConversationRequest,
  setGenesysData,
  setIsAgentTyping,
  setIsAgentUnreadMessage,
  setIsChatActive,
  setIsVozidiResumed,
  setShowCloseModal,
  setTranscriptIndex,
  threadOpened,
  toggleMoreOverlay,
  updateConversation,
} = chatSlice.actions;
export const { resetThreadsHistory, setThreadsState, threadsLoaded } = historySlice.actions;
export const { staticContentLoaded } = contentSlice.actions;

export const vozidiDispatch: AppDispatch = store.dispatch;
export const getVozidiSelector = getAppSelector;

const chatOf = (state: RootState): Chat => state[chatSlice.name];
const historyOf = (state: RootState): History => state[historySlice.name];

/** The chat as it is now, for the steps that change it. */
export const currentChat = () => getVozidiSelector(chatOf);

export const selectConversationResults = (state: RootState) => chatOf(state).items;
export const selectConversationRequest = (state: RootState) => chatOf(state).request;
export const selectConversationId = (state: RootState) => chatOf(state).meta?.conversationId;
export const selectIsChatActive = (state: RootState) => chatOf(state).isActive;
export const selectShowMoreOverlay = (state: RootState) => chatOf(state).isMoreOverlayShown;
export const selectShowCloseModal = (state: RootState) => chatOf(state).isCloseModalShown;
export const selectAgentStatus = (state: RootState) => chatOf(state).agentStatus;
export const selectIsAgentTyping = (state: RootState) => chatOf(state).isAgentTyping;
export const selectIsAgentUnreadMessage = (state: RootState) => chatOf(state).isAgentUnreadMessage;

/**
 * A loading item that is marked as a pause does not count as an answer under way.
 */
export const selectIsAnswering = (state: RootState) =>
  chatOf(state).items.some((item) => item.type === ConversationType.LOADING && !item.isPause);

export const selectThreadsHistoryItems = (state: RootState) => historyOf(state).items;
export const selectThreadsHistoryIsLoading = (state: RootState) => historyOf(state).state === "loading";
export const selectThreadsHistoryHasError = (state: RootState) => historyOf(state).state === "failed";

const contentOf = (state: RootState): Partial<StaticCMSData> => state[contentSlice.name];

/**
 * Memoized because withBuiltInTexts builds a new object on each call. While the loaded content is
 * unchanged, readers get the same object and see no false change.
 */
export const selectStaticCMSData = createSelector([contentOf], withBuiltInTexts);

export const selectCloseModalLabels = createSelector(
  [selectStaticCMSData, selectAgentStatus],
  getCloseModalLabels,
);

/**
 * Each subscriber first gets the present value, then one value per change.
 */
const observe = (selector: (state: RootState) => boolean) =>
  new Observable<boolean>((subscriber) => {
    // Runs after every dispatch, whatever it changed. Readings of false, false, true reach the
    // subscriber as false, true.
    const tell = () => subscriber.next(getVozidiSelector(selector));
    tell();
    // The store's unsubscribe function is returned as the teardown, so ending the subscription
    // also ends the listening.
    return store.subscribe(tell);
  }).pipe(distinctUntilChanged());

export const isChatOpen$ = observe(selectIsChatActive);
export const isUnreadMessage$ = observe(selectIsAgentUnreadMessage);
