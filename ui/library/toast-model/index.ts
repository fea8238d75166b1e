export { getToastIcon } from "./getToastIcon";
export { getNetworkErrorToastIconType } from "./networkErrorToast";
export {
  type NetworkErrorToast,
  type ToastFunctions,
  ToastMessageContext,
  useToastMessage,
} from "./toastFunctions";
export type { ToastEnd } from "./toastRecord";
export { RetryPositions, ToastIconType, type ToastRecord } from "./toastRecord";
export { ToastSlot } from "./toastSlot";
