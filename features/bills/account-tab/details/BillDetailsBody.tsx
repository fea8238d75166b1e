/*
 * Renders the bill details of one service: its amount, messages, one main button and a list of
 * further actions. BillDetailsCard takes the service from a card's own list, while a caller that
 * has already picked one can render BillDetailsBody directly. Labels, links and loading flags are
 * derived once from the card and the service, and are then shared by the button and the action
 * list. That lets the list leave out the action that the button already offers.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  BillAndPayActionList,
  InnerServices,
  PaymentArrangementStatusCard,
  useBillLinks,
} from "@quarvel/features/bills/classic-card";
import type { BillCardData, BillService } from "@quarvel/features/bills/model";
import {
  billLabels,
  fill,
  formatCombinedBillServices,
  isCombinedUnlinked,
  isServiceHasError,
  JustPaid,
  productTypesOf,
} from "@quarvel/features/bills/wording";
import { ButtonWithSpinner } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { PriceBlock } from "../PriceBlock";
import { primaryCta } from "../rules";
import { BillAndPaymentVovOvavazStackedMessage } from "../StackedMessages";

const billDetailsTestIds = {
  billDetailsModal: getGeneratedTestID("bill_details_modal", "bill_details"),
  billDetailsMakePaymentCta: getGeneratedTestID("billDetailsMakePayment", "bill_details"),
  billDetailsCombinedHeaderText: getGeneratedTestID("bill_details_combined_header_text", "bill_details"),
};

/** The same on the page that the server describes, whose record holds one service. */
export function BillDetailsCard(card: BillCardData) {
  // A card with no services, or with an empty list, renders nothing. Services after the first are
  // ignored.
  const [service] = card.services ?? [];
  return service ? <BillDetailsBody card={card} service={service} /> : null;
}

export function BillDetailsBody({ card, service }: { card: BillCardData; service: BillService }) {
  const styles = useStyles();
  const labels = billLabels(card.redesignLabels, card.vovOvavazBillingLabels);
  const links = useBillLinks(card, service, { isBillingDetailsFlow: true });
  // This is false for a service that isn't "Combined", and the caption then shows the account
  // number instead of the product types.
  const productTypes = service.combinedAccountType === "Combined" && productTypesOf(service.accountNumber);

  const { paymentLink, autoPayLink, viewBillLink, billDetails } = links;
  // primaryCta's result is the key into this object, so a new value there needs an entry here.
  // Each entry holds the props that are spread onto the button.
  const buttons = {
    makePaymentCTA: {
      text: paymentLink?.title,
      onPress: paymentLink?.onPress,
      showSpinner: links.isPaymentLoading,
    },
    manageAutoPayCTA: {
      text: labels.manageAutoPayCTA,
      onPress: autoPayLink?.onPress,
      showSpinner: links.isManageAutoPayLoading,
    },
    seeBillingOverviewCTA: {
      text: labels.seeBillingOverviewCTA,
      onPress: billDetails.open,
      showSpinner: billDetails.isOpening,
    },
  };
  // A combined service that isn't linked gets the link to its bill, without a spinner, and
  // primaryCta isn't asked at all.
  const button = isCombinedUnlinked(service)
    ? { text: viewBillLink?.title, onPress: viewBillLink?.onPress }
    : buttons[primaryCta(service)];
  // Entries are matched by their visible text, not by what they do. If the payment link's title is
  // on the button, an entry with exactly that title counts as repeated, but one worded differently
  // doesn't.
  const isRepeated = ({ text }: { text: string }) => text === button.text;

  // The price is left out for a service with an error, and the button when its link gives no
  // onPress, so that no dead button appears. The caption gets its test ID only when it lists
  // product types.
  return (
    <View testID={billDetailsTestIds.billDetailsModal}>
      <View style={styles.top}>
        <View style={styles.amount}>
          <TextWithStyle
            testID={productTypes ? billDetailsTestIds.billDetailsCombinedHeaderText : undefined}
            text={
              productTypes
                ? formatCombinedBillServices(productTypes, labels.combinedBillText, "services")
                : fill(labels.accountLabel, { X: service.accountNumber })
            }
            styleName="bodySmRegular"
            customStyle={styles.caption}
          />
          {!isServiceHasError(service) && <PriceBlock service={service} isHero />}
          <BillAndPaymentVovOvavazStackedMessage service={service} labels={labels} align="center" />
        </View>
        <JustPaid service={service} />
        <PaymentArrangementStatusCard
          service={service}
          labels={labels}
          scheduledPaymentLink={links.scheduledPaymentLink}
        />
        <InnerServices service={service} />
        {button.onPress && (
          <ButtonWithSpinner testID={billDetailsTestIds.billDetailsMakePaymentCta} {...button} />
        )}
      </View>
      <BillAndPayActionList
        {...{ service, labels, links }}
        lists={card.redesignLabels}
        isLeftOut={isRepeated}
        style={styles.actions}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  top: { gap: Spacing.M, padding: Spacing.L, backgroundColor: colors.FULL_WIDTH_CARD },
  amount: { alignItems: "center", gap: Spacing.XS, marginBottom: Spacing.XS },
  caption: { textAlign: "center", color: colors.MEDIUM_EMPHASIS },
  actions: {
    margin: Spacing.L,
    borderWidth: 1,
    borderRadius: BorderRadius.L,
    borderColor: colors.NESTED_CARD_STROKE,
  },
}));
