/*
 * Stacks the body of the bill card: balance, past due text, autopay message, status, payment just
 * made and the members of a combined bill. A service with an error shows that error in place of
 * all of it. While a roll is given, the balance is drawn in its moving form; once the caller drops
 * the roll, the resting form takes its place.
 */
import type { BillService } from "@quarvel/features/bills/model";
import {
  BillAndPaymentError,
  BillAndPaymentPastDueText,
  type BillLabels,
  isServiceHasError,
  JustPaid,
} from "@quarvel/features/bills/wording";
import { ServiceIcons } from "@quarvel/features/payments/model";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { Balance, Message, RollingBalance } from "./Balance";
import { BillAndPaymentStatusMessage } from "./BillAndPaymentStatusMessage";
import { InnerServices } from "./InnerServices";
import type { BillLinks } from "./useBillLinks";

interface ContentProps {
  service: BillService;
  labels: BillLabels;
  links: BillLinks;
  /** There while the amount rolls over from the service that was shown before. */
  roll?: { previous: BillService; onEnd: () => void };
}

/**
 * The rolling balance is keyed by account number because its animation runs once per mount.
 * Switching again in the middle of a roll therefore mounts a new one that starts from 0, instead
 * of swapping the figures in a roll that is half done.
 */
export function BillAndPaymentContent({ service, labels, links, roll }: ContentProps) {
  // Returning here also skips the roll, so its onEnd is not called for a service with an error.
  if (isServiceHasError(service)) return <BillAndPaymentError error={service.error} />;
  return (
    <View style={styles.content}>
      {roll ? (
        <RollingBalance key={service.accountNumber} service={service} {...roll} />
      ) : (
        <Balance service={service} />
      )}
      <BillAndPaymentPastDueText
        text={labels.amountPastDueMessage}
        amountPastDue={service.accountBalanceSummaryDetails?.amountPastDue}
        currency={service.amount?.currency}
      />
      {service.autoPayMessage && (
        <View testID="autoPayMessage_testID" style={styles.autopay}>
          <BillAndPaymentImages icon={ServiceIcons.AUTO_PAY} />
          <Message message={service.autoPayMessage} />
        </View>
      )}
      <BillAndPaymentStatusMessage
        service={service}
        labels={labels}
        scheduledPaymentLink={links.scheduledPaymentLink}
      />
      <JustPaid service={service} />
      <InnerServices service={service} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S },
  autopay: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
});
