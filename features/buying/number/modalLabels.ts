import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { text } from "./texts";

/** What the card's content says in the two modals; the app has words of its own for what is left out. */
export interface NumberModalLabels {
  invalidTransferredNumberMessage?: string;
  noAreaCodesAvailable?: string;
  /** Of a failure that may pass, and of its link. */
  errorTitle?: string;
  errorLinkText?: string;
  /** Of one that will not. */
  errorEscalationTitle?: string;
  errorEscalationSubtitle?: string;
}

export const cannotMoveMessage = (labels?: NumberModalLabels) =>
  labels?.invalidTransferredNumberMessage || text("buyingNumber.cannotMove");

export const noAreaCodesMessage = (labels?: NumberModalLabels) =>
  labels?.noAreaCodesAvailable || text("buyingNumber.noAreaCodes");

export const ErrorProps = (labels?: NumberModalLabels): ToastRecord => ({
  iconType: ToastIconType.URGENT,
  title: labels?.errorEscalationTitle || text("buyingNumber.finalTitle"),
  text: labels?.errorEscalationSubtitle || text("buyingNumber.finalText"),
  showCloseButton: true,
});

export const tryAgainErrorProps = (
  labels: NumberModalLabels | undefined,
  tryAgain: () => void,
): ToastRecord => ({
  iconType: ToastIconType.WARNING,
  text: labels?.errorTitle || text("buyingNumber.errorTitle"),
  showCloseButton: true,
  linkText: labels?.errorLinkText || text("buyingNumber.tryAgain"),
  linkTextBottomPosition: true,
  onLinkPress: tryAgain,
});
