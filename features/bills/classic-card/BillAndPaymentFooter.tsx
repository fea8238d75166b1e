/*
 * Draws at most one button below the bill. The service and a feature flag decide its kind, while
 * the links supply its title, press handler and spinner. If the link that a kind needs is missing,
 * nothing is drawn.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { BillService } from "@quarvel/features/bills/model";
import { ButtonWithSpinner } from "@quarvel/ui/library/buttons/analytics";
import { ButtonType } from "@quarvel/ui/theme";
import { footerButton } from "./footerButton";
import { billAndPaymentTestIds as ids } from "./testIds";
import type { BillLinks } from "./useBillLinks";

/** The card's one button. */
export function BillAndPaymentFooter({ service, links }: { service: BillService; links: BillLinks }) {
  const { paymentLink, viewBillLink, billDetails } = links;
  const button = footerButton(service, useFeatureFlagEnabled("SVC_ABP_STATUS_REDESIGN"));

  // Both payment kinds share one button; the disabled one differs in its look and in not taking
  // presses.
  if (button === "payment" || button === "disabledPayment") {
    if (!paymentLink) return null;
    return (
      <ButtonWithSpinner
        buttonId="makeAPayment"
        testID={ids.paymentCtaTestId}
        buttonType={button === "payment" ? ButtonType.BIG_BLUE : ButtonType.DISABLED}
        disabled={button === "disabledPayment"}
        text={paymentLink.title}
        onPress={paymentLink.onPress}
        showSpinner={links.isPaymentLoading}
      />
    );
  }
  // The title comes from this link even for "billHistory", where the press opens the bill details
  // instead. Without the link neither kind is shown.
  if (!viewBillLink) return null;
  return (
    <ButtonWithSpinner
      buttonId="seeBillDetails"
      testID={ids.footerViewBillLinkTestId}
      buttonType={ButtonType.BLUE_FRAME}
      text={viewBillLink.title}
      onPress={button === "billHistory" ? billDetails.open : viewBillLink.onPress}
      showSpinner={billDetails.isOpening}
    />
  );
}
