import { onSessionEnd } from "@quarvel/core/session";
import { isWeb } from "@quarvel/platform/device";
import {
  combineSlices,
  configureStore,
  createAction,
  createSlice,
  type PayloadAction,
} from "@reduxjs/toolkit";
import { useSyncExternalStore } from "react";
import { chatSlice } from "./chatSlice";
import { environmentSlice } from "./environment";

const tamrelFlagSlice = createSlice({
  name: "tamrelFlags",
  initialState: { tamrelFlags: "" },
  reducers: {
    /** The first answer that names the experiments decides them. */
    setTAMRELFlags(state, { payload }: PayloadAction<string>) {
      state.tamrelFlags ||= payload;
    },
  },
});

export const tamrelFlagAction = tamrelFlagSlice.actions;

const slices = combineSlices(chatSlice, environmentSlice, tamrelFlagSlice);
const customerLeft = createAction("chat/customerLeft");

type ChatRootState = ReturnType<typeof slices>;

/** The chat's own store: it outlives the modal, but not the customer. */
export const chatStore = configureStore({
  reducer: (state: ChatRootState | undefined, action) =>
    slices(customerLeft.match(action) ? undefined : state, action),
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  devTools: __DEV__ || isWeb,
});

export const chatDispatch = chatStore.dispatch;
export const chatState = () => chatStore.getState().chat;

onSessionEnd(() => chatDispatch(customerLeft()));

/** Needs no provider, so the app's own hooks go on reading the app's store. The selector must build nothing new. */
export const useChatSelector = <Value>(select: (state: ChatRootState) => Value): Value =>
  useSyncExternalStore(chatStore.subscribe, () => select(chatStore.getState()));

export const isFeatureEnabled = (experiment: string, variant: string): boolean =>
  chatStore.getState().tamrelFlags.tamrelFlags.includes(`${experiment}=${variant}`);

export const isEscalated = () => chatState().agentEscalation === "true";
