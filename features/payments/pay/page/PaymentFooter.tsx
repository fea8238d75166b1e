/*
 * Shows the bottom of the payment page, in one of three forms. A notice about a sent payment comes
 * first, then a warning with a retry button if the figures are missing, and otherwise the terms
 * with the swipe. In the last form a refusal and a note on uncounted payments can stand above the
 * swipe. The newer and the older layout share one set of swipe props, and everything shown comes
 * from the page, its submission and the store, with no state kept here.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { PaymentPageDestinationUrl, sendMakePaymentLinkClick } from "@quarvel/features/payments/analytics";
import { openPaymentHistory } from "@quarvel/features/payments/openers";
import { paymentNoticeWords, SwipeToFooter } from "@quarvel/features/payments/parts";
import { useUncountedPayments } from "@quarvel/features/payments/state";
import { Button, SwipeTo, type SwipeToProps } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { amountAskedIn } from "../amount/amountRules";
import { useLabel } from "../labels";
import { OneClickPaymentErrorInfo } from "../submit/OneClickPaymentErrorInfo";
import { SentPaymentNotice } from "../submit/SentPaymentNotice";
import { TermsTextLink } from "./TermsTextLink";
import type { PaymentPage } from "./usePaymentPage";

/** The terms and the swipe, and over them what became of the last try. */
export function PaymentFooter({ page, isNewer }: { page: PaymentPage; isNewer: boolean }) {
  const label = useLabel();
  const { bottom } = useSafeAreaInsets();
  const { data, method, terms, submission } = page;
  const { outcome, notice, earlier } = submission;
  const { accountNumber, serviceName } = data.service;
  // Hooks must run on every render, so this has to stay above the early returns.
  const uncounted = useUncountedPayments(accountNumber, amountAskedIn(data));

  // The submission is told first that another payment is meant; then new figures are asked for,
  // without waiting for them.
  function payAgain() {
    submission.meanAnother();
    void page.askAgain();
  }

  // The inner `page` hides the prop of that name. Only if openPaymentHistory resolves to something
  // truthy does the earlier payment count as looked for; otherwise the refusal keeps its link to
  // the history.
  async function lookForEarlier() {
    const page = { accountNumber, headerTitle: serviceName, isClassic: !isNewer };
    if (await openPaymentHistory(page)) earlier?.onLookedFor();
  }

  // Checked before the figures, so that missing figures can't hide what became of a payment. A
  // spent submission gets no way to pay again.
  if (notice) {
    return (
      <SentPaymentNotice
        notice={notice}
        accountNumber={accountNumber}
        serviceName={serviceName}
        phoneNumber={data.errorsInfo?.phoneNumber}
        isClassic={!isNewer}
        onLookedUp={submission.lookedUp}
        onPayAgain={submission.isSpent ? undefined : payAgain}
      />
    );
  }

  // Without figures there is no amount to swipe for, so the swipe is left out altogether rather
  // than disabled.
  if (page.figures === "missing") {
    return (
      <View style={[styles.footer, styles.notChecked, { paddingBottom: bottom + Space.md }]}>
        <InlineMessage
          isSpoken
          showBackplate
          preset="warning"
          header={label("amountNotChecked")}
          message={label("notLoadedText")}
        />
        <Button label={label("retryLabel")} onPress={page.askAgain} />
      </View>
    );
  }

  // Stays silent while figures are asked for, as the swipe's own text says so, and also when the
  // method is usable. What remains is an expired method or none.
  function onDisabledSwipeTouch() {
    if (page.figures === "asked") return;
    if (method && !method.expired) return;
    // The same word is the key in errorsInfo and in the labels. With `||` an empty server text
    // falls back to the label, too. A method that was chosen for another amount goes before both.
    const reason = method ? "paymentMethodIsExpired" : "addPaymentMethod";
    showToast({
      title: page.isMethodForOtherAmount
        ? label("chooseForAmount")
        : data.errorsInfo?.[reason] || label(reason),
      iconType: ToastIconType.URGENT,
      showCloseButton: false,
      toastCustomTimeout: 5,
      toastPosition: 8,
    });
  }

  // While figures are being checked, the text names no amount, since the old one may no longer
  // hold. After that, a set day makes it a scheduled payment, and no day a payment now.
  const swipeTo: SwipeToProps = {
    ref: submission.swipe,
    text:
      page.figures === "asked"
        ? label("checkingAmount")
        : label(page.day ? "swipeToSchedule" : "swipeToPay", formatMoney(page.amount.amountDue)),
    disabled: page.isSwipeDisabled,
    onSwipeComplete: page.onPaymentSwipeSuccess,
    onDisabledTouch: onDisabledSwipeTouch,
  };
  const reportTerms = () =>
    sendMakePaymentLinkClick({ title: "Terms of service", url: PaymentPageDestinationUrl.MAKE_PAYMENT });

  // Retry and cancel both just dismiss the refusal; neither sends a payment, which takes another
  // swipe. Once the history has been looked at, seeHistory is undefined while the earlier
  // payment's notice stays.
  return (
    <>
      {outcome?.kind === "refused" && (
        <OneClickPaymentErrorInfo
          accountNumber={accountNumber}
          refusal={outcome}
          paymentAttempts={submission.paymentAttempts}
          payOnWebCTA={data.payOnWebCTA}
          onClickRetryButton={submission.dismissRefusal}
          onCancelClick={submission.dismissRefusal}
          earlier={
            earlier && {
              notice: earlier.notice,
              seeHistory: earlier.isLookedFor ? undefined : () => void lookForEarlier(),
            }
          }
        />
      )}
      {uncounted && !page.isLocked && (
        <View style={styles.uncounted}>
          <InlineMessage showBackplate preset="informative" message={paymentNoticeWords(uncounted).text} />
        </View>
      )}
      {isNewer ? (
        <SwipeToFooter
          swipeTo={swipeTo}
          legalText={`${label("termsPreLink")} [[${label("termsLink")}]].`}
          longLegalModalText={label("termsTitle")}
          longLegalContent={terms?.content}
          onLegalLinkClick={reportTerms}
        />
      ) : (
        <View style={[styles.footer, { paddingBottom: bottom + Space.md }]}>
          <TermsTextLink
            preLinkText={label("termsPreLink")}
            linkText={label("termsLink")}
            termsAndConditionsModalTitle={label("termsTitle")}
            termsAndConditionsContent={terms?.content}
            onTermsAndConditionLinkClick={reportTerms}
          />
          <SwipeTo {...swipeTo} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Space.xs, paddingHorizontal: Space.lg },
  uncounted: { paddingHorizontal: Space.lg, paddingBottom: Space.md },
  notChecked: { gap: Space.md, paddingTop: Space.md },
});
