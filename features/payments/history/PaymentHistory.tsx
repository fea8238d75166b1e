/*
 * Draws the payment history of one account as a page: the shared list, a help line beneath it, and
 * a details modal for the payment that was opened. One history object from usePaymentHistory feeds
 * all three, so opening a row and closing the modal both change state held in that hook. The help
 * line here leads to a screen named by the server.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import type { PaymentActivity } from "@quarvel/features/payments/model";
import {
  HelpLine,
  PaymentDetailsModal,
  paymentHistoryPaymentDetailsModalTestIdPrefix,
} from "@quarvel/features/payments/parts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type ScreenProps, screenFromServer } from "@quarvel/frame/navigation/screens";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { PaymentHistoryParams } from "./names";
import { PaymentList } from "./PaymentList";
import { MailIcon } from "./pictures";
import { useDetails } from "./useDetails";
import { type History, usePaymentHistory } from "./usePaymentHistory";
import type { Label } from "./wording";

/** The classic page. */
export default function PaymentHistory({ route }: ScreenProps<"PaymentHistoryPage">) {
  const { FLOATING_CARD } = useColors();
  const history = usePaymentHistory(route.params?.accountNumber ?? "");
  const { label, details } = history;
  return (
    <View style={{ flex: 1, backgroundColor: FLOATING_CARD }}>
      <PaymentList history={history} emptyPicture={<MailIcon />} help={<CaseLink history={history} />} />
      {details && <Details {...details} account={route.params} label={label} />}
    </View>
  );
}

function CaseLink({ history: { caseLink, label } }: { history: History }) {
  // The link comes with the stored labels, so it is missing while the history loads and after a
  // failed load. Without a page id there is nowhere to go, and the line stays out.
  const { pageId, analytics } = caseLink ?? {};
  if (!pageId) return null;
  const navigateToCaseCreation = () => {
    if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
    rootNavigation.navigate(screenFromServer(pageId));
  };
  return (
    <HelpLine
      text={label("createCaseText")}
      linkText={label("createCaseLink")}
      onPress={navigateToCaseCreation}
    />
  );
}

interface DetailsProps {
  payment: PaymentActivity;
  account: PaymentHistoryParams;
  label: Label;
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Visibility and the close handler pass through in modal untouched; summary carries the amount,
 * the status and its icon. The confirmation row is handed over whatever the status.
 */
function Details({ payment, account, label, ...modal }: DetailsProps) {
  const { rows, ...summary } = useDetails(payment, account, label);
  return (
    <PaymentDetailsModal
      {...modal}
      {...summary}
      testIdPrefix={paymentHistoryPaymentDetailsModalTestIdPrefix}
      rows={[
        rows.account,
        rows.confirmation,
        { ...rows.date, hasDivider: true, isSmall: true },
        { ...rows.postedVia, isSmall: true },
        { ...rows.method, hasDivider: true, isSmall: true },
        rows.splitType,
      ]}
    />
  );
}
