/*
 * Closes the status screen with two ways on, payment history and stored payment methods, and the
 * privacy text under them. Both rows work alike: a press reports the link click, then calls the
 * opener with the row's own loading setter. The opener therefore drives the spinner, and one row
 * can be busy while the other stays free.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { PaymentPageDestinationUrl, sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import { openManagePaymentMethods, openPaymentHistory } from "@quarvel/features/payments/openers";
import { CardContainer, Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { labelsOf } from "../labels";
import type { Receipt } from "../state";

export function PaymentStatusFooter({ receipt: { account, labels } }: { receipt: Receipt }) {
  const { accountNumber, serviceName } = account;
  const label = labelsOf(labels);
  // The openers' flag is the reverse of the feature flag: with the account lander enabled, the
  // history opens with `isClassic` false.
  const isClassic = !useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  return (
    <View style={styles.footer}>
      <Text role="heading" styleName="headingSmBold" text={label("moreOptions")} />
      <CardContainer>
        <View style={styles.options}>
          <MoreSectionItem
            icon="History"
            title={label("paymentHistory")}
            url={PaymentPageDestinationUrl.PAYMENT_HISTORY_PAGE}
            open={(setIsLoading) =>
              openPaymentHistory({ accountNumber, headerTitle: serviceName, isClassic, setIsLoading })
            }
          />
          <Hairline />
          <MoreSectionItem
            icon="Bank"
            title={label("paymentMethods")}
            url={PaymentPageDestinationUrl.STORED_PAYMENT_METHODS}
            open={(setIsLoading) => openManagePaymentMethods(accountNumber, setIsLoading, { serviceName })}
          />
        </View>
      </CardContainer>
      <View style={styles.privacy}>
        <Text styleName="bodySmMedium" text={label("privacyLabel")} />
        <Text styleName="legalRegular" text={label("privacyText")} />
      </View>
    </View>
  );
}

interface MoreSectionItemProps {
  icon: IconName;
  title: string;
  /** For analytics. */
  url: string;
  /**
   * The result is ignored, so the opener has to call the setter with false itself; until then the
   * row stays disabled.
   */
  open: (setIsLoading: (isLoading: boolean) => void) => unknown;
}

function MoreSectionItem({ icon, title, url, open }: MoreSectionItemProps) {
  // Changes only through the setter given to `open`. While it is true a second press does nothing,
  // and the spinner stands where the chevron was.
  const [isLoading, setIsLoading] = useState(false);
  function onPress() {
    // Sent before the opener runs, so the click is counted however the opening turns out.
    sendAnalyticsLinkClick(url, title);
    open(setIsLoading);
  }
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={onPress}
      style={styles.option}
    >
      <MyQuarvelIconByName name={icon} size={IconSize._MD} />
      <Text styleName="headingXsMedium" text={title} customStyle={styles.title} />
      {isLoading ? (
        <ActivityIndicator aria-hidden />
      ) : (
        <MyQuarvelIcons.ChevronRight size={20} colorKey="iconLink" />
      )}
    </Pressable>
  );
}

/**
 * `title` takes the free width, which holds the chevron or spinner at the far edge whatever the
 * length of the text. The minimum height keeps a row easy to hit and lets it grow with larger
 * text.
 */
const styles = StyleSheet.create({
  footer: { gap: Space.sm, marginTop: Space.sm },
  options: { paddingHorizontal: Space.md },
  option: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.xs,
  },
  title: { flex: 1 },
  privacy: { gap: Space._3Xs, marginTop: Space.sm },
});
