/*
 * Builds the links of one service: its bill, payment, autopay and scheduled payment. Each starts
 * from what the server sent and gets a title and the data for analytics; payment and autopay also
 * get an opener for the native screen, whose loading flag is returned alongside. The bill link is
 * made before the opener for bill details, which is handed that link together with the history
 * settings.
 */
import type { PageModel } from "@quarvel/core/analytics";
import { handleBillDetailsNavigation } from "@quarvel/features/bills/history";
import {
  autoPayCtaOf,
  BILLING_CENTER,
  getCTAButton,
  openAutopayOf,
  useOpener,
  viewBillCtaOf,
} from "@quarvel/features/bills/links";
import type { BillCardData, BillService } from "@quarvel/features/bills/model";
import { billLabels, isAutoPayAccount, mayOwe } from "@quarvel/features/bills/wording";
import type { Cta } from "@quarvel/features/payments/model";
import { openOneClickPayment } from "@quarvel/features/payments/openers";

interface BillLinksOptions {
  pageVisit?: PageModel;
  isBillingDetailsFlow?: boolean;
}

export type BillLinks = ReturnType<typeof useBillLinks>;

/** The buttons of one service, for its footer and its action list alike. */
export function useBillLinks(card: BillCardData, service: BillService, options: BillLinksOptions = {}) {
  const { pageVisit, isBillingDetailsFlow = false } = options;
  const { accountNumber, serviceName, paymentCTA, viewBillCTA, viewAndDownloadBills } = service;
  const labels = billLabels(card.labels, card.redesignLabels);
  // Without a `cta` the button is built from undefined. An empty title from the server is replaced
  // as well as a missing one, because of `||`.
  const button = (ownTitle: string, cta: Cta | undefined, openNativeScreen?: () => void) =>
    getCTAButton({
      ctaButton: cta && { ...cta, title: cta.title || ownTitle },
      openNativeScreen,
      accountNumber,
      serviceName,
      pageVisit,
      componentOrder: card.templateIndex,
      isImpressionLinkClick: !isBillingDetailsFlow,
    });

  // It opens the app's own history, too, which needs no address.
  const viewBill = viewBillCTA ?? viewAndDownloadBills;
  // The fallback keeps the server's title but swaps its address for the billing center. If the
  // server sent no bill link of either kind, there is nothing to fall back on.
  const viewBillLink = button(
    labels.seeBillDetailsCTA,
    viewBillCtaOf(service) ?? (viewBill && { ...viewBill, url: BILLING_CENTER }),
  );
  const payment = useOpener(() =>
    openOneClickPayment(accountNumber, undefined, undefined, serviceName, paymentCTA),
  );
  const autopay = useOpener(() => openAutopayOf(service, { isBillingDetailsFlow }));
  const billDetails = useOpener(() =>
    handleBillDetailsNavigation(service, card.billHistoryConfig, viewBillLink),
  );

  // The details page offers a payment only where the server does.
  const canPay = !isBillingDetailsFlow && mayOwe(service);
  // The empty object in `paymentLink` stands for a payment the server sent no link for: it is
  // enough to get our own title and the native opener. On the details page the same service gets
  // undefined.
  return {
    viewBillLink,
    paymentLink: button(labels.makePaymentCTA, paymentCTA ?? (canPay ? {} : undefined), payment.open),
    autoPayLink: button(
      isAutoPayAccount(service) ? labels.manageAutoPayCTA : labels.setUpAutoPayCTA,
      autoPayCtaOf(service),
      autopay.open,
    ),
    scheduledPaymentLink: button("", service.scheduledPaymentCTA),
    billDetails,
    isPaymentLoading: payment.isOpening,
    isManageAutoPayLoading: autopay.isOpening,
  };
}
