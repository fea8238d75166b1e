export {
  getNetworkErrorToastIconType,
  getToastIcon,
  type NetworkErrorToast,
  RetryPositions,
  type ToastEnd,
  type ToastFunctions,
  ToastIconType,
  ToastMessageContext,
  type ToastRecord,
  useToastMessage,
} from "@quarvel/ui/library/toast-model";
export { displayMs } from "./displayTime";
export { showToast } from "./showToast";
export { ToastMessageComponent } from "./ToastMessageComponent";
export { ToastMessageProvider, type ToastMessageProviderProps } from "./ToastMessageProvider";
export { toastMessageService } from "./toastMessageService";
export { useToastMessageInsideModal } from "./useToastMessageInsideModal";
export { useToastMessageLogic } from "./useToastMessageLogic";
export { getToastv2IconType, ZidaruduToastMessage } from "./ZidaruduToastMessage";
