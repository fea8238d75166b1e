/*
 * Shows the bill-and-payment skeleton page for the account number in the route and goes one step
 * back when the page asks to leave. Route params may be missing altogether; the number is then
 * undefined and the page chooses.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

/** One account's bill cards on a page of their own. */
export default function BillsAndPaymentsScreen({
  route,
  navigation,
}: ScreenProps<"MyQuarvelRnBillAndPaymentUnified">) {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ flex: 1, paddingTop: Space.md, backgroundColor }}>
      <SkeletonPage
        skeletonId="bill-and-payment-skeleton"
        contextParams={{ accountNumber: route.params?.accountNumber }}
        redirectToMainPage={navigation.goBack}
      />
    </View>
  );
}
