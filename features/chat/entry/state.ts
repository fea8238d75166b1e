import { type RootState, reducerManager } from "@quarvel/core/store";
import type { ChatEligibility } from "@quarvel/features/chat/wire";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export interface ChatOrigin {
  pageUrl?: string;
  pageFriendlyName?: string;
}

interface HostChatState {
  /** `keepAlive`: a chat has been opened and can be resumed. */
  chatState: { isOpen: boolean; keepAlive: boolean };
  hasUnreadMessage: boolean;
  adbReporting: ChatOrigin;
  /** Null while it is not known. */
  eligibility: ChatEligibility | null;
}

const initialState: HostChatState = {
  chatState: { isOpen: false, keepAlive: false },
  hasUnreadMessage: false,
  adbReporting: {},
  eligibility: null,
};

/** What the app knows of the chat; the conversation has a store of its own. */
const slice = createSlice({
  name: "zelvoChat",
  initialState,
  reducers: {
    updateChatState(state, { payload }: PayloadAction<Partial<HostChatState["chatState"]>>) {
      Object.assign(state.chatState, payload);
    },
    setHasUnreadMessage(state, { payload }: PayloadAction<boolean>) {
      state.hasUnreadMessage = payload;
    },
    setAdbReporting(state, { payload }: PayloadAction<ChatOrigin>) {
      state.adbReporting = payload;
    },
    setZelvoChatData(state, { payload }: PayloadAction<ChatEligibility | null>) {
      state.eligibility = payload;
    },
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { updateChatState, setHasUnreadMessage, setAdbReporting, setZelvoChatData } = slice.actions;

const own = (state: RootState): HostChatState => state[slice.name];

export const selectZelvoChatState = (state: RootState) => own(state).chatState;
export const selectZelvoChatHasUnreadMessage = (state: RootState) => own(state).hasUnreadMessage;
export const selectZelvoChatAnalytics = (state: RootState) => own(state).adbReporting;
/** Only a clear no takes the way to help away. */
export const selectIsChatRefused = (state: RootState) => own(state).eligibility?.isEligible === false;
