import { useAppSelector } from "@quarvel/core/store";
import { makePaymentErrorModalPage, sendLinkClick } from "@quarvel/features/payments/analytics";
import type { WebLink } from "@quarvel/features/payments/model";
import { mayBePaidWords } from "@quarvel/features/payments/parts";
import { billAndPaymentLabelsSelector, type PaymentNotice } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { InfoBlock } from "@quarvel/ui/library/info-block";
import { getToastIcon, RetryPositions, ToastIconType } from "@quarvel/ui/library/toast";
import { Spoken } from "@quarvel/ui/page-pieces";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { useLabel } from "../labels";
import { errorGroupOf } from "./paymentErrors";
import type { PaymentOutcome } from "./paymentOutcome";

const ATTEMPTS_IN_APP = 2;

interface ErrorInfoProps {
  accountNumber: string;
  refusal: Extract<PaymentOutcome, { kind: "refused" }>;
  paymentAttempts: number;
  payOnWebCTA?: WebLink;
  /** Both only clear the way for another swipe. */
  onClickRetryButton: () => void;
  onCancelClick: () => void;
  /** There while nobody knows whether an earlier payment was made; `seeHistory` until the customer has looked. */
  earlier?: { notice: PaymentNotice; seeHistory?: () => void };
}

/** Why a payment was refused, with another try at first and the web site after that. */
export function OneClickPaymentErrorInfo({
  accountNumber,
  refusal: { code, reason },
  paymentAttempts,
  payOnWebCTA,
  onClickRetryButton,
  onCancelClick,
  earlier,
}: ErrorInfoProps) {
  const label = useLabel();
  const cardLabels = useAppSelector(billAndPaymentLabelsSelector);
  const group = errorGroupOf(code);
  const usual =
    paymentAttempts >= ATTEMPTS_IN_APP && payOnWebCTA
      ? {
          text: reason?.text ?? label("oneClickSubmitPaymentErrorOnWebSubTitle"),
          retryButtonLabel: payOnWebCTA.title || label("payOnWeb"),
          retry: () => onClickPayOnWeb(payOnWebCTA, accountNumber),
        }
      : {
          text: reason?.text ?? label(group?.text ?? "oneClickSubmitPaymentErrorSubTitle"),
          retryButtonLabel: cardLabels?.retryLabel || label("retryLabel"),
          retry: onClickRetryButton,
        };

  const seeHistory = earlier?.seeHistory;
  const offer = {
    ...usual,
    ...(seeHistory && { retryButtonLabel: label("seePaymentHistory"), retry: seeHistory }),
    // The bank may have refused this one because it has the other.
    ...(earlier && {
      text: `${reason?.text || label(group?.text ?? "thisTryNotCharged")} ${mayBePaidWords(earlier.notice)}`,
    }),
  };
  const usualTitle = group ? label(group.title) : cardLabels?.modalErrorTitle || label("modalErrorTitle");
  const title = reason?.title ?? usualTitle;

  return (
    <Spoken words={`${title}. ${offer.text}`} style={styles.block}>
      <InfoBlock
        {...offer}
        errorAlertStyle
        icon={getToastIcon(ToastIconType.ERROR_ALERT_ICON)}
        title={title}
        // More words need the whole width.
        retryPosition={earlier || reason ? RetryPositions.BOTTOM : RetryPositions.RIGHT}
        showCloseButton
        closeImageAccessibilityLabel={cardLabels?.headerCancelBtnLabel || label("headerCancelBtnLabel")}
        handleCloseInfoBlock={onCancelClick}
      />
    </Spoken>
  );
}

function onClickPayOnWeb({ actions, ...link }: WebLink, accountNumber: string): void {
  const inFocus = { ban: accountNumber };
  // Whoever comes back from paying there must not find the old balance ready to be swiped.
  rootNavigation.pop();
  if (actions?.length) return void urlNavigationHandler.handleNavigationActions(actions, undefined, inFocus);
  sendLinkClick(link, makePaymentErrorModalPage);
  urlNavigationHandler.navigateToURL({ urlToNavTo: link.url ?? "", handoffType: link.handoffType, inFocus });
}

const styles = StyleSheet.create({ block: { marginBottom: Spacing["2XS"], marginHorizontal: Spacing.XS } });
