/*
 * Puts the trade-in choice on the device's page and provides the screen for its steps. The card
 * gathers the chosen variant, the page's prices, the payment and the product key, hands them to
 * the shared trade-in hook and draws its rows from what comes back. All of these are read from
 * shared state, so another color or payment reaches the trade-in without a prop.
 */
import { BuyANewDeviceStackScreenName } from "@quarvel/features/buying/names";
import { creditedPriceOf, usePagePrices } from "@quarvel/features/buying/price";
import { TradeInNavigationContainer } from "@quarvel/features/trade-in/classic";
import { tradeInScreen } from "@quarvel/features/trade-in/offers";
import { type TradeInCardData, TradeInOptionRows, useTradeInOption } from "@quarvel/features/trade-in/option";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonMultiSelector, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type DevicePageState, paymentOf } from "./device";
import { useActiveVariantKey } from "./useChoice";

/** Whether a phone is handed in for the new one. */
export function TradeInCard({ data }: { data?: TradeInCardData }) {
  const sku = useActiveVariantKey();
  const prices = usePagePrices();
  const payment = useSkeletonMultiSelector(paymentOf);
  const newProductId = useSkeletonSelector(({ productKey }: DevicePageState) => productKey);
  const option = useTradeInOption({
    card: data,
    newSkuId: sku,
    newProductId,
    ...creditedPriceOf(prices, sku, payment),
    isNewLine: true,
    // The flow is registered at the root, next to the stack that holds this page, so it is opened
    // through the root navigation.
    openFlow: (params) =>
      rootNavigation.navigate(BuyANewDeviceStackScreenName.BUY_NEW_DEVICE_TRADE_IN_FLOW, params),
  });
  return (
    <View style={styles.inLine}>
      <TradeInOptionRows option={option} />
    </View>
  );
}

// The page's cards stand closer to its edges than those rows do by themselves.
const styles = StyleSheet.create({ inLine: { marginHorizontal: Spacing.M - Space.lg } });

/** The trade-in's steps over the phone's page. */
export const BuyNewDeviceTradeInFlow = tradeInScreen(TradeInNavigationContainer);
