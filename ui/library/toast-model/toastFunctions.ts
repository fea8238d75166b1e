import { createContext, useContext } from "react";
import type { ToastRecord } from "./toastRecord";

export interface NetworkErrorToast {
  /** As the request rejected with it. */
  error: unknown;
  errorLabels: { errorTitle?: string; errorText?: string; warningTitle?: string; warningText?: string };
  toastCustomTimeout?: number;
  shouldRetry?: boolean;
  actionData?: Pick<ToastRecord, "action" | "actionButtonLabel" | "actionPosition">;
  showCloseButton?: boolean;
}

export interface ToastFunctions {
  genericShowToast(toast: ToastRecord): void;
  showToastWithButton(toast: ToastRecord): void;
  showToastGeneralMessage(toast: ToastRecord): void;
  showToastGeneralError(): void;
  showToastSuccess(toast: ToastRecord): void;
  showToastInfoWithAction(toast: ToastRecord): void;
  showToastNetworkError(request: NetworkErrorToast): void;
}

const nothing = () => {};

/** Outside a provider nothing can be shown. */
export const ToastMessageContext = createContext<ToastFunctions>({
  genericShowToast: nothing,
  showToastWithButton: nothing,
  showToastGeneralMessage: nothing,
  showToastGeneralError: nothing,
  showToastSuccess: nothing,
  showToastInfoWithAction: nothing,
  showToastNetworkError: nothing,
});

/** The functions of the nearest provider: inside a modal, that of the modal. */
export const useToastMessage = () => useContext(ToastMessageContext);
