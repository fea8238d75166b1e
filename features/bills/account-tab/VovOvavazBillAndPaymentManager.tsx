/*
 * Draws the account tab's bills and ties them to the rest of the app. The delivered services are
 * replaced by the current ones, and that same card feeds the list, the store that the details read
 * from, the reports and any link that waits for its bill. Pressing a service reports the press and
 * then opens its details; a feature flag decides which of two details screens that is.
 */
import { PageName, useReportPageOnFocus } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { useAppDispatch } from "@quarvel/core/store";
import { NativeUrl } from "@quarvel/core/types";
import {
  PaymentArrangementStatusCard,
  useBillLinks,
  useSharedCardData,
} from "@quarvel/features/bills/classic-card";
import { openAutopayOf, useParkedLink } from "@quarvel/features/bills/links";
import type { BillCardData, BillService } from "@quarvel/features/bills/model";
import {
  type BillLabels,
  billLabels,
  fill,
  isAutoPayAccount,
  JustPaid,
  useCurrentServices,
} from "@quarvel/features/bills/wording";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { BillDetailsScreenName } from "./names";
import { reportAccountTab, reportServicePress } from "./reports";
import { ServiceHeading } from "./ServiceHeading";
import { BillAndPaymentVovOvavazStackedMessage } from "./StackedMessages";
import { setVovovavazAccountBillAndPaymentCardData } from "./state";

/**
 * The flag is read at each press, so a change counts from the next one. Both screens lie in the
 * same stack and take the same parameters, so callers need not know which one opens.
 */
function openBillDetailsStack({ accountNumber, serviceName }: BillService): void {
  const { BILL_DETAILS_STACK, BILL_DETAILS, VOVOVAVAZ_BILL_DETAILS } = BillDetailsScreenName;
  const isServerDriven = featureFlagsManager.getFeatureFlag(
    "SVC_ENABLE_VOVOVAVAZ_BILL_DETAILS_PAGE_SKELETON",
  );
  const params = { accountNumber, serviceName };
  rootNavigation.navigate(BILL_DETAILS_STACK, {
    screen: isServerDriven ? VOVOVAVAZ_BILL_DETAILS : BILL_DETAILS,
    params,
  });
}

/** The account tab's bills: a card for each service. */
export default function VovOvavazBillAndPaymentManager(delivered: BillCardData) {
  // `services` comes after the spread so that the current ones replace those delivered.
  const card = { ...delivered, services: useCurrentServices(delivered.services) };
  const { services = [] } = card;
  const labels = billLabels(card.labels, card.redesignLabels, card.vovOvavazBillingLabels);
  const styles = useStyles();
  useSharedCardData(card);
  useDataForDetails(card);
  // An empty list is not reported as a view.
  useReportPageOnFocus(() => services.length > 0 && reportAccountTab(services));
  // The details open first, so that they lie beneath the autopay or payment page. Any link other
  // than autopay is taken as a payment.
  useParkedLink("accountTab", services, (service, url) => {
    openBillDetailsStack(service);
    // The details have only just opened, and are still being built.
    if (url === NativeUrl.AUTOPAY)
      void openAutopayOf(service, { isBillingDetailsFlow: true, isFromAnywhere: true });
    else
      void openOneClickPayment(
        service.accountNumber,
        undefined,
        undefined,
        service.serviceName,
        service.paymentCTA,
        true,
      );
  });
  // This return cannot move up: the hooks above must run on every render, also when there is
  // nothing to show.
  if (services.length === 0) return null;

  return (
    <>
      <TextWithStyle
        accessibilityRole="header"
        text={card.cardTitle}
        styleName="headingSmBold"
        customStyle={styles.title}
      />
      {services.map((service) => (
        <ServiceCard key={service.accountNumber} {...{ card, service, labels }} />
      ))}
    </>
  );
}

/**
 * Takes the card apart so that the effect can depend on its fields. The card object is new on each
 * render, and depending on it would dispatch every time.
 */
function useDataForDetails({
  services,
  templateIndex,
  redesignLabels,
  vovOvavazBillingLabels,
  billHistoryConfig,
}: BillCardData) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(
      setVovovavazAccountBillAndPaymentCardData({
        services,
        templateIndex,
        redesignLabels,
        vovOvavazBillingLabels,
        billHistoryConfig,
      }),
    );
  }, [dispatch, services, templateIndex, redesignLabels, vovOvavazBillingLabels, billHistoryConfig]);
}

function ServiceCard({
  card,
  service,
  labels,
}: {
  card: BillCardData;
  service: BillService;
  labels: BillLabels;
}) {
  const styles = useStyles();
  // While autopay is loading, its link below is disabled, so a second press does nothing.
  const { autoPayLink, scheduledPaymentLink, isManageAutoPayLoading } = useBillLinks(card, service, {
    isBillingDetailsFlow: true,
  });
  // The report goes out before the navigation, while the customer is still on the account tab.
  const open = () => {
    reportServicePress(card.services ?? [], service, PageName.BILLING_DETAILS_PAGE);
    openBillDetailsStack(service);
  };
  // Only the heading and the messages open the details. The other parts stand outside that
  // touchable, so pressing the autopay link does not open them as well. That link is offered only
  // to accounts that are not on autopay yet.
  return (
    <PageCard style={styles.parts}>
      <Touchable onPress={open} hitSlop={Spacing.XS} style={styles.parts}>
        <ServiceHeading
          service={service}
          secondLine={fill(labels.accountLabel, { X: service.accountNumber })}
        />
        <BillAndPaymentVovOvavazStackedMessage service={service} labels={labels} align="left" />
      </Touchable>
      <JustPaid service={service} />
      <PaymentArrangementStatusCard {...{ service, labels, scheduledPaymentLink }} />
      {autoPayLink && !isAutoPayAccount(service) && (
        <Touchable onPress={autoPayLink.onPress} disabled={isManageAutoPayLoading} style={styles.link}>
          <TextWithStyle text={autoPayLink.title} styleName="bodySmMedium" customStyle={styles.linkWords} />
        </Touchable>
      )}
    </PageCard>
  );
}

/**
 * The link's negative bottom margin cancels its lower padding, so the area to press grows while
 * the card does not get taller.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  title: {
    marginHorizontal: Spacing.L,
    marginTop: Spacing.M,
    marginBottom: Spacing["2XS"],
    color: colors.HIGH_EMPHASIS,
  },
  parts: { gap: Spacing.S },
  link: {
    marginBottom: -Spacing.S,
    paddingVertical: Spacing.S,
    borderTopWidth: 1,
    borderColor: colors.OUTLINE,
  },
  linkWords: { color: colors.BLUE },
}));
