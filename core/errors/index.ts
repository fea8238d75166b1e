export { ErrorHandlingStatus, setSignInCheck, tryHandleApplicationError } from "./applicationErrors";
export {
  type CallCareActionData,
  errorHandlerReducer,
  errorHandlerSlice,
  type RedirectActionData,
  selectDravielUnsupportedFlowErrorActionData,
  selectLoginRedirect,
  selectNativeRedirectErrorActionData,
  selectShowToastErrorActionData,
  selectWebRedirectErrorActionData,
  setDravielUnsupportedFlowErrorActionData,
  setLoginRedirect,
  setNativeRedirectErrorActionData,
  setShowToastErrorActionData,
  setWebRedirectErrorActionData,
  type ToastActionData,
} from "./errorHandlerSlice";
export { errorHandlingQueryModule, errorHandlingStoreModule } from "./modules";
export { createErrorHandlingQueryMiddleware, leaveToastsTo } from "./queryErrorMiddleware";
