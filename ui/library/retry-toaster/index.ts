export { useRetryToaster } from "./useRetryToaster";
