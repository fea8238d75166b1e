/*
 * Shows the autopay state of one account and opens its autopay page when pressed. The service
 * comes with the card's data or, failing that, is built from the account in focus. The state the
 * data tells is compared with the one from useAutopayOn; while they differ, the card speaks for
 * the newer state itself and drops the delivered details. A press goes through getCTAButton, which
 * is given the opener for the native screen.
 */
import { OpeningMark } from "@quarvel/features/bills/history";
import { autoPayCtaOf, getCTAButton, openAutopayOf, useOpener } from "@quarvel/features/bills/links";
import type { AutoPayCardData, BillService } from "@quarvel/features/bills/model";
import { billLabels, isAutoPayAccount, useAutopayOn } from "@quarvel/features/bills/wording";
import {
  CommonBillAndPaymentAlertStatus,
  ManagePaymentMethodIconMapper,
} from "@quarvel/features/payments/parts";
import { knownAccount } from "@quarvel/features/payments/service";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type AccountInFocus, onBuiltPage, onSkeletonPage } from "./accountInFocus";
import { autoPayTestIds as ids } from "./testIds";
import { type LanderCardProps, useCardImpression } from "./useCardImpression";

/** Whether autopay is on, and what it pays with. */
function AutoPayCard({ inFocus, ...delivered }: AutoPayCardData & LanderCardProps & AccountInFocus) {
  // A delivered service wins over the one in focus as a whole; the two are not merged.
  const service = delivered.service ?? serviceInFocus(inFocus);
  const isToldOn = service !== undefined && isAutoPayAccount(service);
  // Hooks must run on every render, so this one is called with a substitute number when there is
  // no service; the result is then not drawn.
  const isOn = useAutopayOn(service?.accountNumber ?? "", "AutoPay", isToldOn);
  // If the data says on and the customer has just turned it off, isToldOn is true and isOn false,
  // so badge, subtitle, method and alert are replaced. The title stays as delivered. Once both
  // agree, the delivered card shows again.
  const card = isOn === isToldOn ? delivered : { ...delivered, ...justTurned(isOn) };
  const { badge, paymentMethod, billAndPaymentStatus } = card;
  const styles = useStyles();
  const autopay = useOpener(() => service && openAutopayOf(service));
  useCardImpression(card.adb_reporting, card.shouldDelayAnalytics);
  // Has to stay below the hooks above, whose number and order may not change between renders.
  if (!service) return null;

  // When no link comes back, the card has neither a press handler nor an opening mark.
  const link = getCTAButton({
    ctaButton: autoPayCtaOf(service),
    accountNumber: service.accountNumber,
    serviceName: service.serviceName,
    openNativeScreen: autopay.open,
  });
  return (
    <PageCard testID={ids.autoPayCard} onPress={link?.onPress} style={styles.card}>
      <View style={styles.row}>
        <MyQuarvelIcons.AutoPay size={IconSize._MD} testID={ids.autoPayIcon} />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text
              testID={ids.autoPayMainTitle}
              styleName="headingXsMedium"
              text={card.title || billLabels().autoPayTitle}
              customStyle={styles.title}
            />
            {badge && (
              <View>
                <Badge variation="status" upperCase={false} {...badge} />
              </View>
            )}
          </View>
          {!!paymentMethod && (
            <View style={styles.method}>
              <ManagePaymentMethodIconMapper
                icon={card.methodIcon}
                size={IconSize._MD}
                testID={ids.autoPayPaymentMethodIcon}
              />
              <Text
                testID={ids.autoPayPaymentMethod}
                styleName="bodySmRegular"
                text={paymentMethod}
                customStyle={styles.quiet}
              />
            </View>
          )}
          <Text
            testID={ids.autoPayPaymentMethodSubtitle}
            styleName="bodySmRegular"
            text={card.subtitle}
            customStyle={styles.quiet}
          />
        </View>
        {link && <OpeningMark isOpening={autopay.isOpening} testID={ids.autoPayChevronIcon} />}
      </View>
      {billAndPaymentStatus?.alertStatus && (
        <View testID={ids.autoPayAlertStatus}>
          <CommonBillAndPaymentAlertStatus billAndPaymentStatus={billAndPaymentStatus} />
        </View>
      )}
    </PageCard>
  );
}

export const AutoPayOnSkeletonPage = onSkeletonPage(AutoPayCard);
export const AutoPayOnBuiltPage = onBuiltPage(AutoPayCard);
/**
 * The home version differs just in the flag that useCardImpression gets.
 */
export const HomeAutoPayCard = (card: AutoPayCardData) => (
  <AutoPayOnBuiltPage {...card} shouldDelayAnalytics />
);

/** What the card says until the carrier tells of it, too. */
const justTurned = (isOn: boolean) => ({
  badge: isOn
    ? { text: billLabels().autopayTurnedOnBadge, type: "badgeSecondarySuccess" }
    : { text: billLabels().autopayTurnedOffBadge, type: "badgeSecondaryNeutral" },
  subtitle: undefined,
  paymentMethod: undefined,
  billAndPaymentStatus: undefined,
});

/**
 * The empty autoPayCTA comes first in the spread, so one that the known account carries replaces
 * it. Without an account number there is no service, and the card draws nothing.
 */
function serviceInFocus({ accountNumber }: AccountInFocus["inFocus"]): BillService | undefined {
  return accountNumber ? { autoPayCTA: {}, ...knownAccount(accountNumber) } : undefined;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.xs },
  method: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  title: { color: colors.textHeading },
  quiet: { flexShrink: 1, color: colors.textBodySubtle },
}));
