import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import { RetryPositions, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { navigateToNextStep } from "./nextStep";

const { baseUrl, checkCartStatus: route } = QUERY_API_ROUTES.BUY_A_NEW_DEVICE;

export interface CartStatus {
  /** False when the cart can't take another line as it is, or the account can't. */
  cartHealth?: boolean;
  warning?: { message?: string; description?: string; handOffURL?: string; handOffText?: string };
}

/** Asked before a flow that adds a line begins. */
export const checkCartStatus = () => ask<CartStatus>(`${baseUrl}/${route}`, undefined, () => true);

/** What stands in the way of another line; nothing where the flow may go on. */
export const cartWarningOf = ({ cartHealth, warning }: CartStatus): CartStatus["warning"] =>
  cartHealth === false ? warning : undefined;

export const createToastContext = (warning: NonNullable<CartStatus["warning"]>): ToastRecord => ({
  title: warning.message ?? "",
  text: warning.description ?? "",
  iconType: ToastIconType.WARNING,
  actionButtonLabel: warning.handOffText ?? "",
  action: () => void navigateToNextStep({ url: warning.handOffURL }),
  actionPosition: RetryPositions.RIGHT_CENTERED,
  showCloseButton: false,
  toastCustomTimeout: 5,
});
