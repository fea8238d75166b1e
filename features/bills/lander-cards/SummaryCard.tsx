import { getCTAButton, useOpener } from "@quarvel/features/bills/links";
import type { SummaryCardData } from "@quarvel/features/bills/model";
import { StatusText } from "@quarvel/features/bills/wording";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { CommonBillAndPaymentAlertStatus } from "@quarvel/features/payments/parts";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { useFontScale } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { type LanderCardProps, useCardImpression } from "./useCardImpression";

const BillAndPaymentCTAKey = {
  MakeAPayment: "makeAPaymentCTA",
  SeeBillDetails: "seeBillDetailsCTA",
} as const;

/** What one account owes, when it is paid, and the ways on from here. */
export function AccountLanderBillAndPaymentSummaryCard(card: SummaryCardData & LanderCardProps) {
  const { accountNumber, serviceName, accountLine, billAndPaymentStatus } = card;
  const { textHeading, textBodySubtle } = useColors();
  const isStacked = useFontScale() > 1;
  useCardImpression(card.adb_reporting, card.shouldDelayAnalytics);
  if (!accountNumber) return null;

  return (
    <PageCard style={styles.card}>
      <View style={isStacked ? styles.stackedHeader : styles.header}>
        <View style={styles.names}>
          <Text
            styleName="headingSmMedium"
            numberOfLines={2}
            text={serviceName}
            customStyle={{ color: textHeading }}
          />
          <Text
            styleName="bodyXsRegular"
            text={accountLine}
            accessibilityLabel={accountLine?.replace(/\d(?=\d)/g, "$& ")}
            customStyle={{ color: textBodySubtle }}
          />
        </View>
        <AmountDue {...card} isStacked={isStacked} />
      </View>
      <StatusText html={billAndPaymentStatus?.informationalStatus?.text} />
      <CommonBillAndPaymentAlertStatus billAndPaymentStatus={billAndPaymentStatus} />
      <Buttons {...card} accountNumber={accountNumber} />
    </PageCard>
  );
}

export const HomeSummaryCard = (card: SummaryCardData) => (
  <AccountLanderBillAndPaymentSummaryCard {...card} shouldDelayAnalytics />
);

function AmountDue({
  amountText,
  currency,
  isPastDue,
  isCredit,
  amountMessage,
  isStacked,
}: SummaryCardData & { isStacked: boolean }) {
  const color = useColors((isPastDue && "textUrgent") || (isCredit && "textSuccess") || "textBody");
  if (!amountText) return null;
  return (
    <View style={!isStacked && styles.right}>
      <Text styleName="heading2XlMedium" customStyle={{ color }}>
        <Text styleName="bodyLgRegular" text={currency || "$"} customStyle={{ color }} />
        {amountText}
      </Text>
      <StatusText size="xs" html={amountMessage} />
    </View>
  );
}

function Buttons({ accountNumber, serviceName, ctas = {} }: SummaryCardData & { accountNumber: string }) {
  const { MakeAPayment, SeeBillDetails } = BillAndPaymentCTAKey;
  const payment = useOpener(() =>
    openOneClickPayment(accountNumber, undefined, undefined, serviceName, ctas[MakeAPayment]),
  );
  const links: Record<string, { onPress: () => void } | undefined> = {
    [MakeAPayment]: getCTAButton({
      ctaButton: ctas[MakeAPayment],
      serviceName,
      openNativeScreen: payment.open,
    }),
    [SeeBillDetails]: getCTAButton({ ctaButton: ctas[SeeBillDetails], serviceName }),
  };
  const buttons = Object.entries(ctas);
  if (buttons.length === 0) return null;

  return (
    <View style={styles.buttons}>
      {buttons.map(([key, { title }], position) => (
        <Button
          key={key}
          testID={`billAndPaymentSummaryCard-${key}`}
          label={title}
          variant={position === 0 && buttons.length > 1 ? "primary" : "secondary"}
          showSpinner={key === MakeAPayment && payment.isOpening}
          onPress={links[key]?.onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.sm },
  header: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: Space.md },
  stackedHeader: { gap: Space.xs },
  names: { flexShrink: 1, gap: Space._3Xs },
  right: { alignItems: "flex-end" },
  buttons: { gap: Space.xs, marginTop: Space._2Xs },
});
