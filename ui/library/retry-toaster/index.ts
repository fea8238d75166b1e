export { type RetryToasterCallbacks, useRetryToaster } from "./useRetryToaster";
