import { OpeningMark } from "@quarvel/features/bills/history";
import { getCTAButton, openAutopayOf, useOpener } from "@quarvel/features/bills/links";
import type { AutoPayCardData } from "@quarvel/features/bills/model";
import {
  CommonBillAndPaymentAlertStatus,
  ManagePaymentMethodIconMapper,
} from "@quarvel/features/payments/parts";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { autoPayTestIds as ids } from "./testIds";
import { type LanderCardProps, useCardImpression } from "./useCardImpression";

/** Whether autopay is on, and what it pays with. */
export function AccountLanderAutoPayCard(card: AutoPayCardData & LanderCardProps) {
  const { service, badge, paymentMethod, billAndPaymentStatus } = card;
  const styles = useStyles();
  const autopay = useOpener(() => service && openAutopayOf(service));
  useCardImpression(card.adb_reporting, card.shouldDelayAnalytics);
  if (!service) return null;

  const link = getCTAButton({
    ctaButton: service.autoPayCTA,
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
              text={card.title}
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

export const HomeAutoPayCard = (card: AutoPayCardData) => (
  <AccountLanderAutoPayCard {...card} shouldDelayAnalytics />
);

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.xs },
  method: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  title: { color: colors.textHeading },
  quiet: { flexShrink: 1, color: colors.textBodySubtle },
}));
