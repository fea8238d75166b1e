import { translate } from "@quarvel/core/i18n";
import { openWebView } from "@quarvel/features/cart";
import { RetryPositions, showToast, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { text } from "./texts";

/** A product page's words for a line that can only be added on the site. */
export interface WebRedirectionToast {
  title?: string;
  text?: string;
  actionButtonLabel?: string;
}

/** The customer's cart on the site. */
export const goToCart = (): void => {
  void openWebView();
};

export const showQuarvelToastGeneralErrorAndGoToCart = (options: ToastRecord = {}): void =>
  showToast({
    title: translate("generalErrorModal.titleText"),
    text: "",
    iconType: ToastIconType.ERROR_ALERT_ICON,
    showCloseButton: true,
    action: goToCart,
    actionButtonLabel: text("buyingToCart.goToCart"),
    actionPosition: RetryPositions.RIGHT,
    ...options,
  });

/** Sends the customer to the cart for a line that cannot be added here. */
export function showQuarvelToastGoToCartToAddMoreLine(labels: WebRedirectionToast | undefined): void {
  const actionPosition = RetryPositions.RIGHT_ALIGNED;
  const hasWords = labels?.title || labels?.text;
  showQuarvelToastGeneralErrorAndGoToCart(
    hasWords
      ? {
          title: labels.title,
          text: labels.text,
          iconType: ToastIconType.WARNING,
          showCloseButton: false,
          actionButtonLabel: labels.actionButtonLabel || text("buyingToCart.goToCart"),
          actionPosition,
        }
      : { actionPosition },
  );
}
