/*
 * Lists three ways on from a bill history: the bills on the web, the payment history through its
 * own opener, and billing support on the web. Links from the route params come first, and built-in
 * ones stand in where they are missing. Each press reports the click before it opens anything.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { BILLING_SUPPORT, openWebLink, sendLinkClick, useOpener } from "@quarvel/features/bills/links";
import { PaymentPageDestinationUrl } from "@quarvel/features/payments/analytics";
import type { WebLink } from "@quarvel/features/payments/model";
import { openPaymentHistory } from "@quarvel/features/payments/openers";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LinkRow } from "../LinkRow";
import type { BillHistoryParams } from "../names";
import { text } from "../texts";

/** For an account that brings no links of its own. */
const BillHistoryCustomUrls = {
  BILL_DETAILS: "/acctmgmt/passthrough/history?selectedAcct=",
  BILLING_SUPPORT,
} as const;

/**
 * Returns a row's title and press together, so the link name reported is the title shown.
 */
const onTheWeb = (title: string, link: WebLink, accountNumber: string) => ({
  title,
  onPress() {
    sendLinkClick(link.url ?? "", title, false);
    openWebLink(link, accountNumber);
  },
});

export function BillHistoryLinks({
  accountNumber,
  serviceName,
  viewAndDownloadBillsHandoff,
  billingSupportUrl,
}: BillHistoryParams) {
  // Only the url is replaced; the handoff's other fields stay. An empty url gives way as well, and
  // account 004417285 then gets the path that ends in selectedAcct=004417285.
  const bills = {
    ...viewAndDownloadBillsHandoff,
    url: viewAndDownloadBillsHandoff?.url || BillHistoryCustomUrls.BILL_DETAILS + accountNumber,
  };
  const support = { url: billingSupportUrl || BillHistoryCustomUrls.BILLING_SUPPORT };
  const payments = useOpener(() => {
    sendLinkClick(PaymentPageDestinationUrl.PAYMENT_HISTORY_PAGE, text("billHistory.paymentHistory"), true);
    // The flag turned round: with SVC_ENABLE_ACCOUNT_LANDER on, isClassic is false.
    const isClassic = !featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");
    return openPaymentHistory({ accountNumber, headerTitle: serviceName, isClassic });
  });

  return (
    <CardContainer>
      <LinkRow
        {...onTheWeb(text("billHistory.viewBills"), bills, accountNumber)}
        icon={<MyQuarvelIcons.Bill size={IconSize._MD} />}
      />
      <LinkRow
        title={text("billHistory.paymentHistory")}
        icon={<MyQuarvelIcons.History size={IconSize._MD} />}
        onPress={payments.open}
        isOpening={payments.isOpening}
      />
      <LinkRow
        {...onTheWeb(text("billHistory.billingSupport"), support, accountNumber)}
        icon={<MyQuarvelIcons.QuestionCircle size={IconSize._MD} />}
        isLast
      />
    </CardContainer>
  );
}
