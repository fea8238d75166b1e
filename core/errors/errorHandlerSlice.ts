import type { RootState } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** A place that an error leads to: a web page, or a "native://" name with what its screen needs to know. */
export type RedirectActionData = {
  url: string;
  redirectionType?: string;
  pageParams?: Record<string, unknown>;
};
/** A number to call; the texts beside it are optional. */
export type CallCareActionData = {
  phoneNumber: string;
  title?: string;
  subtitle?: string;
  callButtonLabel?: string;
  cancelButtonLabel?: string;
};
export type ToastActionData = { title: string; message?: string };

/** What the back end's errors ask the app to do. Each stays until it is done and set again. */
interface ErrorHandlerState {
  loginRedirect: boolean;
  webRedirectErrorActionData?: RedirectActionData;
  nativeRedirectErrorActionData?: RedirectActionData;
  showToastErrorActionData?: ToastActionData;
  /** The web page or the number that serves a flow which the Draviel account system does not offer in the app. */
  dravielUnsupportedFlowErrorActionData?: RedirectActionData | CallCareActionData;
}

const initialState: ErrorHandlerState = { loginRedirect: false };

const setter =
  <Name extends keyof ErrorHandlerState>(name: Name) =>
  (state: ErrorHandlerState, { payload }: PayloadAction<ErrorHandlerState[Name]>) => {
    state[name] = payload;
  };

export const errorHandlerSlice = createSlice({
  name: "errorHandler",
  initialState,
  reducers: {
    setLoginRedirect: setter("loginRedirect"),
    setWebRedirectErrorActionData: setter("webRedirectErrorActionData"),
    setNativeRedirectErrorActionData: setter("nativeRedirectErrorActionData"),
    setShowToastErrorActionData: setter("showToastErrorActionData"),
    setDravielUnsupportedFlowErrorActionData: setter("dravielUnsupportedFlowErrorActionData"),
  },
});

export const errorHandlerReducer = errorHandlerSlice.reducer;
export const {
  setLoginRedirect,
  setWebRedirectErrorActionData,
  setNativeRedirectErrorActionData,
  setShowToastErrorActionData,
  setDravielUnsupportedFlowErrorActionData,
} = errorHandlerSlice.actions;

export const ERROR_HANDLER_KEY = "errorHandlerReducer";

const selector =
  <Name extends keyof ErrorHandlerState>(name: Name) =>
  (state: RootState): ErrorHandlerState[Name] | undefined =>
    state[ERROR_HANDLER_KEY]?.[name];

export const selectLoginRedirect = selector("loginRedirect");
export const selectWebRedirectErrorActionData = selector("webRedirectErrorActionData");
export const selectNativeRedirectErrorActionData = selector("nativeRedirectErrorActionData");
export const selectShowToastErrorActionData = selector("showToastErrorActionData");
export const selectDravielUnsupportedFlowErrorActionData = selector("dravielUnsupportedFlowErrorActionData");
