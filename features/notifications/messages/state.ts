import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { createQueryApi } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { type RootState, reducerManager, registerQueryService } from "@quarvel/core/store";
import { ContentType } from "@quarvel/core/types";
import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { ExtendedData, MessageStatus, MessagesAnswer, UnreadAnswer } from "./answers";
import { askMessageCenter } from "./askMessageCenter";

const routes = QUERY_API_ROUTES.MESSAGE_CENTER;

/** The answer that lists the messages. */
export const MESSAGES = "messages";

export const messageCenterApi = createQueryApi({
  reducerPath: "messageCenterApi",
  baseQuery: askMessageCenter,
  // Until the customer leaves: a later visit shows what is known while it asks again.
  keepUnusedDataFor: Number.POSITIVE_INFINITY,
  endpoints: (build) => ({
    getMessages: build.query<MessagesAnswer, { limit?: number }>({
      query: ({ limit }) => ({ url: routes.messages, params: { limit, contentType: ContentType.MESSAGE } }),
      extraOptions: { list: "messages" },
      transformResponse: (answer: MessagesAnswer) => withConfirmed(MESSAGES, answer),
      // The first messages and all of them are one list: the longer answer replaces the shorter.
      serializeQueryArgs: ({ endpointName }) => endpointName,
    }),
    hasUnreadMessages: build.query<Partial<UnreadAnswer>, void>({ query: () => routes.hasUnreadMessages }),
    messagesExtendedData: build.query<ExtendedData, void>({ query: () => routes.extendedData }),
  }),
});

registerQueryService(messageCenterApi);

const { getMessages, messagesExtendedData } = messageCenterApi.endpoints;

/**
 * What the customer did to a message. It lies over the server's list until that was asked for after the change was
 * confirmed, so an answer that was under way undoes nothing, and a refusal takes back this change alone.
 */
interface StatusChange {
  key: string;
  messageId: string;
  status: MessageStatus;
  stage: "sending" | "confirmed" | "inNextAnswer";
}

interface MessageCenterState {
  hasUnreadMessages: boolean;
  lastUpdated?: number;
  changes: StatusChange[];
}

const initialState: MessageCenterState = { hasUnreadMessages: false, changes: [] };

const slice = createSlice({
  name: "messageCenter",
  initialState,
  reducers: {
    setHasUnreadMessages(state, { payload }: PayloadAction<boolean>) {
      state.hasUnreadMessages = payload;
    },
    changeSent(state, { payload }: PayloadAction<Omit<StatusChange, "stage">>) {
      state.changes.push({ ...payload, stage: "sending" });
    },
    changeConfirmed(state, { payload }: PayloadAction<string>) {
      for (const change of state.changes) if (change.key === payload) change.stage = "confirmed";
    },
    changeRefused(state, { payload }: PayloadAction<string>) {
      state.changes = state.changes.filter(({ key }) => key !== payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addMatcher(getMessages.matchPending, (state) => {
        for (const change of state.changes) if (change.stage === "confirmed") change.stage = "inNextAnswer";
      })
      .addMatcher(getMessages.matchFulfilled, (state, { meta }) => {
        state.changes = state.changes.filter(({ stage }) => stage !== "inNextAnswer");
        state.lastUpdated = meta.fulfilledTimeStamp;
      }),
});

reducerManager.registerReducer("messageCenterReducer", slice.reducer);

export const { setHasUnreadMessages, changeSent, changeConfirmed, changeRefused } = slice.actions;

const own = (state: RootState) =>
  (state.messageCenterReducer as MessageCenterState | undefined) ?? initialState;

export const selectHasUnreadMessages = (state: RootState) => own(state).hasUnreadMessages;
export const selectLastUpdated = (state: RootState) => own(state).lastUpdated;

const messagesRequest = getMessages.select({});
const extendedDataRequest = messagesExtendedData.select();

export const selectMessagesAnswer = (state: RootState) => messagesRequest(state as never).data;
export const selectExtendedData = (state: RootState) => extendedDataRequest(state as never).data;
export const selectInboxTexts = (state: RootState) => selectExtendedData(state)?.texts?.inbox;

/** As the customer has left them; nothing while none have come. */
export const selectMessages = createSelector(
  [(state: RootState) => selectMessagesAnswer(state)?.messages, (state: RootState) => own(state).changes],
  (messages, changes) => {
    const statuses = new Map(changes.map(({ messageId, status }) => [messageId, status]));
    return messages?.map((message) => {
      const status = statuses.get(message.id);
      return status ? { ...message, status } : message;
    });
  },
);
