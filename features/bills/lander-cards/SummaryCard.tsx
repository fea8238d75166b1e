/*
 * Shows an account's name, number, amount due and status, with buttons to pay or see the bill.
 * SummaryCard first settles which account is meant, from the card's data or else the page, and
 * draws nothing without one. Summary then hands that one service object to the amount, the status,
 * the just-paid note and the buttons, so they all speak of the same account. The home version and
 * the two page versions share this code.
 */
import { isEmpty } from "@quarvel/core/utils/pure";
import { BILLING_CENTER, getCTAButton, namesTheWay, useOpener } from "@quarvel/features/bills/links";
import type { BillService, SummaryCardData } from "@quarvel/features/bills/model";
import {
  bareAmount,
  billLabels,
  currencyOf,
  fill,
  JustPaid,
  mayOwe,
  StatusText,
  useCurrentStatus,
} from "@quarvel/features/bills/wording";
import { type Cta, isCredit } from "@quarvel/features/payments/model";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { CommonBillAndPaymentAlertStatus } from "@quarvel/features/payments/parts";
import { knownAccount } from "@quarvel/features/payments/service";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { useFontScale } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { type AccountInFocus, onBuiltPage, onSkeletonPage } from "./accountInFocus";
import { type LanderCardProps, useCardImpression } from "./useCardImpression";

/**
 * These values are also the keys of ctas, the button titles, the links and the test ids, so they
 * must match the keys in the card's data.
 */
const BillAndPaymentCTAKey = {
  MakeAPayment: "makeAPaymentCTA",
  SeeBillDetails: "seeBillDetailsCTA",
} as const;

type CardOfAccount = SummaryCardData & LanderCardProps & { service: BillService };

/** What one account owes, when it is paid, and the ways on from here. */
function SummaryCard({ inFocus, ...card }: SummaryCardData & LanderCardProps & AccountInFocus) {
  // A default applies only to undefined, so a number in the card's data wins over the page's.
  const { accountNumber = inFocus.accountNumber } = card;
  if (!accountNumber) return null;
  // Name by preference: the card's data, the page, then the known account.
  const { serviceName = inFocus.serviceName ?? knownAccount(accountNumber).serviceName } = card;
  return <Summary {...card} service={{ ...card, accountNumber, serviceName }} />;
}

export const SummaryOnSkeletonPage = onSkeletonPage(SummaryCard);
export const SummaryOnBuiltPage = onBuiltPage(SummaryCard);
export const HomeSummaryCard = (card: SummaryCardData) => (
  <SummaryOnBuiltPage {...card} shouldDelayAnalytics />
);

function Summary({ service, ...card }: CardOfAccount) {
  const { billAndPaymentStatus } = card;
  const { textHeading, textBodySubtle } = useColors();
  // Any font scale above 1 puts the amount below the names instead of beside them; at 1.2 it is
  // stacked, at exactly 1 it is not.
  const isStacked = useFontScale() > 1;
  const status = useCurrentStatus(service.accountNumber, billAndPaymentStatus?.informationalStatus?.text);
  // For accessibility a space is put after each digit that another digit follows, so 318 becomes
  // "3 1 8" and can be read digit by digit.
  const accountLine = fill(billLabels().accountLabel, { X: service.accountNumber });
  useCardImpression(card.adb_reporting, card.shouldDelayAnalytics);

  return (
    <PageCard style={styles.card}>
      <View style={isStacked ? styles.stackedHeader : styles.header}>
        <View style={styles.names}>
          <Text
            styleName="headingSmMedium"
            numberOfLines={2}
            text={service.serviceName}
            customStyle={{ color: textHeading }}
          />
          <Text
            styleName="bodyXsRegular"
            text={accountLine}
            accessibilityLabel={accountLine.replace(/\d(?=\d)/g, "$& ")}
            customStyle={{ color: textBodySubtle }}
          />
        </View>
        <AmountDue service={service} message={card.amountMessage} isStacked={isStacked} />
      </View>
      <StatusText html={status} accountNumber={service.accountNumber} />
      <CommonBillAndPaymentAlertStatus billAndPaymentStatus={billAndPaymentStatus} />
      <JustPaid service={service} />
      <Buttons service={service} ctas={card.ctas} />
    </PageCard>
  );
}

interface AmountDueProps {
  service: BillService;
  message: string | undefined;
  isStacked: boolean;
}

function AmountDue({ service, message, isStacked }: AmountDueProps) {
  const { amount, isPastDue } = service;
  const hasCredit = isCredit(service);
  // Past due outranks credit, and credit outranks the plain colour. The hook must stay above the
  // early return below.
  const color = useColors((isPastDue && "textUrgent") || (hasCredit && "textSuccess") || "textBody");
  const { pastDueLabel, creditLabel } = billLabels();
  if (isEmpty(amount?.amountDue)) return null;
  // Used only when the card brings no message of its own. It follows the same order as the colour:
  // past due, then credit, then nothing.
  const ownMessage = (isPastDue && `<span>${pastDueLabel}</span>`) || (hasCredit ? creditLabel : "");
  return (
    <View style={!isStacked && styles.right}>
      <Text styleName="heading2XlMedium" customStyle={{ color }}>
        <Text styleName="bodyLgRegular" text={currencyOf(amount)} customStyle={{ color }} />
        {bareAmount(amount?.amountDue)}
      </Text>
      <StatusText size="xs" html={message || ownMessage} accountNumber={service.accountNumber} />
    </View>
  );
}

/** Those that the server names, in its order, else both. */
function Buttons({ service, ctas }: { service: BillService; ctas: SummaryCardData["ctas"] }) {
  const { MakeAPayment, SeeBillDetails } = BillAndPaymentCTAKey;
  const { accountNumber, serviceName } = service;
  const labels = billLabels();
  const titles: Record<string, string> = {
    [MakeAPayment]: labels.makePaymentCTA,
    [SeeBillDetails]: labels.seeBillDetailsCTA,
  };
  // Any ctas in the data are taken as they are, even an empty object, which leads to no buttons at
  // all. Without ctas, details are offered in every case and payment only if mayOwe allows it.
  const buttons: Record<string, Cta> = ctas ?? {
    ...(mayOwe(service) && { [MakeAPayment]: {} }),
    [SeeBillDetails]: {},
  };
  // The data may name payment alone. The empty object keeps the code below working, and no details
  // button is drawn, since drawing goes by the listed entries.
  const details = buttons[SeeBillDetails] ?? {};
  // Used when the delivered details do not say where to go. For account 318820417 the address ends
  // in ?selectedAcct=318820417, and the other fields of details are kept.
  const ownDetails = { ...details, url: `${BILLING_CENTER}?selectedAcct=${accountNumber}` };
  // The opener also tells when the payment is loading, which the payment button shows as a
  // spinner.
  const payment = useOpener(() =>
    openOneClickPayment(accountNumber, undefined, undefined, serviceName, buttons[MakeAPayment]),
  );
  // A key in ctas other than these two finds no link here, so its button would have no press
  // handler.
  const links: Record<string, { onPress: () => void } | undefined> = {
    [MakeAPayment]: getCTAButton({
      ctaButton: buttons[MakeAPayment],
      accountNumber,
      serviceName,
      openNativeScreen: payment.open,
    }),
    [SeeBillDetails]: getCTAButton({
      ctaButton: namesTheWay(details) ? details : ownDetails,
      accountNumber,
      serviceName,
    }),
  };
  // Entries keep the order of the data's keys. The first of several buttons is primary; with a
  // single entry, position is 0 but the length is not above 1, so that button is secondary.
  const listed = Object.entries(buttons);
  if (listed.length === 0) return null;

  return (
    <View style={styles.buttons}>
      {listed.map(([key, { title }], position) => (
        <Button
          key={key}
          testID={`billAndPaymentSummaryCard-${key}`}
          label={title || titles[key]}
          variant={position === 0 && listed.length > 1 ? "primary" : "secondary"}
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
