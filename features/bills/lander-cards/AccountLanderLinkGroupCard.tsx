/*
 * Draws one card of link rows for the account named by the card's ban. A link whose nativeFlowId
 * has an entry in the flow table gets that entry's icon, click report and opener; other links go
 * to the general native flow handler with the account number added. Each row holds its own opener,
 * so the busy mark belongs to the pressed row alone. The same card is exported twice, wrapped for
 * each of the two page engines, which supply the account in focus.
 */
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { membershipOf, programmeIconName } from "@quarvel/features/benefits/membership";
import { LinkRow } from "@quarvel/features/bills/history";
import { sendLinkClick, useOpener } from "@quarvel/features/bills/links";
import type { GroupLink, LinkGroupCardData } from "@quarvel/features/bills/model";
import { PaymentPageDestinationUrl } from "@quarvel/features/payments/analytics";
import { openManagePaymentMethods, openPaymentHistory } from "@quarvel/features/payments/openers";
import { knownAccount } from "@quarvel/features/payments/service";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { type AccountInFocus, onBuiltPage, onSkeletonPage } from "./accountInFocus";

const BENEFITS_URL = "native://KINDREL_BENEFITS_PAGE";

interface RowProps {
  link: GroupLink;
  ban: string;
  serviceName: string;
  isLast: boolean;
}

interface Flow {
  icon: (link: GroupLink) => IconName;
  reportedUrl: string;
  open: (row: RowProps) => unknown;
}

/**
 * Keyed by flow id. A lookup with an id that is not listed gives undefined, though the type says
 * Flow, so whoever reads it must test the result first.
 */
const FLOWS: Record<string, Flow> = {
  [NATIVE_FLOW_ID.managePaymentMethods]: {
    icon: () => "CreditCard2",
    reportedUrl: PaymentPageDestinationUrl.STORED_PAYMENT_METHODS,
    // The fallback is handed over only when the link has a url to fall back on; otherwise onFailed
    // stays undefined.
    open: ({ ban, serviceName, link }) =>
      openManagePaymentMethods(ban, undefined, {
        serviceName,
        onFailed: link.url
          ? () => nativeFlowNavigationHandler.onUrlNavigation({ ...link, accountNumber: ban })
          : undefined,
      }),
  },
  [NATIVE_FLOW_ID.paymentHistory]: {
    icon: () => "History",
    reportedUrl: PaymentPageDestinationUrl.PAYMENT_HISTORY_PAGE,
    open: ({ ban, serviceName }) => openPaymentHistory({ accountNumber: ban, headerTitle: serviceName }),
  },
  [NATIVE_FLOW_ID.kindrelBenefits]: {
    icon: ({ fanDetails }) => programmeIconName(membershipOf({ kindrelType: fanDetails?.fanProgramType })),
    reportedUrl: BENEFITS_URL,
    open: ({ ban }) =>
      urlNavigationHandler.navigateToURL({ urlToNavTo: BENEFITS_URL, pageParams: { accountNumber: ban } }),
  },
};

function LinkGroupCard({ ban, links = [], inFocus }: LinkGroupCardData & AccountInFocus) {
  // Without an account or links nothing is drawn, not even an empty card.
  if (!ban || links.length === 0) return null;
  const serviceName = inFocus.serviceName ?? knownAccount(ban).serviceName;
  return (
    <PageCard style={{ padding: 0 }}>
      {links.map((link, index) => (
        <CtaItemRow
          key={link.nativeFlowId ?? link.url}
          {...{ link, ban, serviceName }}
          isLast={index === links.length - 1}
        />
      ))}
    </PageCard>
  );
}

export const LinkGroupOnSkeletonPage = onSkeletonPage(LinkGroupCard);
export const LinkGroupOnBuiltPage = onBuiltPage(LinkGroupCard);

function CtaItemRow(row: RowProps) {
  const { link, ban, isLast } = row;
  const flow = FLOWS[link.nativeFlowId ?? ""];
  // The click is reported before the flow opens, so the report does not wait for the opening.
  // Links outside the table send no report from here.
  const { open, isOpening } = useOpener(() => {
    if (flow) sendLinkClick(flow.reportedUrl, link.title ?? "", true);
    if (flow) return flow.open(row);
    return nativeFlowNavigationHandler.navigate({ ...link, accountNumber: ban });
  });
  const icon = flow && <MyQuarvelIconByName name={flow.icon(link)} size={IconSize._MD} />;
  return <LinkRow title={link.title} icon={icon} onPress={open} isOpening={isOpening} isLast={isLast} />;
}
