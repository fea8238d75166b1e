import { setTestID } from "@quarvel/core/utils/pure";
import { getServiceAddress, useCachedWbbFeed, type WbbLabels } from "@quarvel/features/wbb/feed";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

const checkoutBasketTestId = setTestID("", "CheckoutBasket", "TextWithStyle");

/** "Upgrade your DSL at 17 Old Mill Road to Velora" */
export function constructCheckoutUpgradeTitleProps(
  labels: WbbLabels["checkout"] = {},
  internetTypeFriendlyName: string | undefined,
  address: string,
): string {
  const parts = [
    labels.nonADSLUpgradeTitlePrefix,
    internetTypeFriendlyName || labels.nonADSLUpgradeTitleDefaultInternetType,
    ...(address ? [labels.nonADSLUpgradeTitleAddressPrefix, `**${address}**`] : []),
    labels.nonADSLUpgradeTitleSuffix,
  ];
  return parts.filter(Boolean).join(" ");
}

/** What is bought, and for which address. */
export function CheckoutBasket({ internetTypeFriendlyName }: { internetTypeFriendlyName?: string }) {
  const { labels, fullAddress } = useCachedWbbFeed(({ labels, addressInfo }) => ({
    labels: labels?.checkout,
    fullAddress: addressInfo?.fullAddress,
  }));
  const color = useColors("textBodySubtle");
  return (
    <View testID="checkoutBasketTestId" style={styles.basket}>
      <Words isTitle testID={checkoutBasketTestId} styleName="headingXlBold" text={labels?.pageTitle} />
      <FormattedText
        textStyleKey="bodyBaseRegular"
        textCustomStyle={{ color }}
        text={constructCheckoutUpgradeTitleProps(
          labels,
          internetTypeFriendlyName,
          getServiceAddress(fullAddress).trim(),
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ basket: { gap: Space.xs } });
