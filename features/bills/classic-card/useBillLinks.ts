import type { PageModel } from "@quarvel/core/analytics";
import { handleBillDetailsNavigation } from "@quarvel/features/bills/history";
import { type CtaOptions, getCTAButton, openAutopayOf, useOpener } from "@quarvel/features/bills/links";
import type { BillCardData, BillService } from "@quarvel/features/bills/model";
import { openOneClickPayment } from "@quarvel/features/payments/openers";

interface BillLinksOptions {
  pageVisit?: PageModel;
  isBillingDetailsFlow?: boolean;
}

export type BillLinks = ReturnType<typeof useBillLinks>;

/** The buttons of one service, for its footer and its action list alike. */
export function useBillLinks(card: BillCardData, service: BillService, options: BillLinksOptions = {}) {
  const { pageVisit, isBillingDetailsFlow = false } = options;
  const { accountNumber, serviceName, paymentCTA } = service;
  const button = (ctaButton: CtaOptions["ctaButton"], openNativeScreen?: () => void) =>
    getCTAButton({
      ctaButton,
      openNativeScreen,
      serviceName,
      pageVisit,
      componentOrder: card.templateIndex,
      isImpressionLinkClick: !isBillingDetailsFlow,
    });

  const viewBillLink = button(service.viewBillCTA);
  const payment = useOpener(() =>
    openOneClickPayment(accountNumber, undefined, undefined, serviceName, paymentCTA),
  );
  const autopay = useOpener(() => openAutopayOf(service, isBillingDetailsFlow));
  const billDetails = useOpener(() =>
    handleBillDetailsNavigation(service, card.billHistoryConfig, viewBillLink),
  );

  return {
    viewBillLink,
    paymentLink: button(paymentCTA, payment.open),
    autoPayLink: button(service.autoPayCTA, autopay.open),
    scheduledPaymentLink: button(service.scheduledPaymentCTA),
    billDetails,
    isPaymentLoading: payment.isOpening,
    isManageAutoPayLoading: autopay.isOpening,
  };
}
