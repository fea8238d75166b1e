import { translate } from "@quarvel/core/i18n";
import { refusalOf } from "@quarvel/core/network";
import { openWebView } from "@quarvel/features/cart";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { RetryPositions, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { isUnsent, type MissedAdd } from "./sendToCart";
import { text } from "./texts";

/** A product page's words for a line that can only be added on the site. */
export interface WebRedirectionToast {
  title?: string;
  text?: string;
  actionButtonLabel?: string;
}

/** The customer's cart on the site. */
export const goToCart = (): Promise<void> => openWebView();

export const showQuarvelToastGeneralErrorAndGoToCart = ({
  actionButtonLabel,
  ...options
}: ToastRecord = {}): void => {
  showToastOfPage({
    title: translate("generalErrorModal.titleText"),
    text: "",
    iconType: ToastIconType.ERROR_ALERT_ICON,
    showCloseButton: true,
    action: goToCart,
    actionButtonLabel: actionButtonLabel || text("buyingToCart.goToCart"),
    actionPosition: RetryPositions.RIGHT,
    ...options,
  });
};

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
          actionButtonLabel: labels.actionButtonLabel,
          actionPosition,
        }
      : { actionPosition },
  );
}

/** Without a connection the site's cart is no way on either. */
const ownWordsOf = (missed: MissedAdd) =>
  isUnsent(missed)
    ? { title: text("buyingToCart.offline"), text: text("buyingToCart.offlineText") }
    : refusalOf(missed.error);

/** Says what became of an add that failed: by the toast that is given, unless there are plainer words. */
export function tellMissedAdd(missed: MissedAdd, toast: ToastRecord = {}): void {
  const words = ownWordsOf(missed);
  if (words)
    showToastOfPage({
      ...words,
      iconType: ToastIconType.ERROR_ALERT_ICON,
      showCloseButton: true,
    });
  else
    showQuarvelToastGeneralErrorAndGoToCart({
      text: missed.kind === "unknown" ? text("buyingToCart.unknownText") : "",
      ...toast,
      ...failureWords("refused", missed.error),
    });
}

/** The same for a new line, which the customer may add on the site. */
export function tellMissedLine(missed: MissedAdd, labels: WebRedirectionToast | undefined): void {
  if (missed.kind === "refused" && !ownWordsOf(missed)) showQuarvelToastGoToCartToAddMoreLine(labels);
  else tellMissedAdd(missed);
}
