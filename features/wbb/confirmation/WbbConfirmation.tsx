import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { formatPaymentMethod } from "@quarvel/features/payments/methods";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { BillingSummary } from "@quarvel/features/wbb/billing";
import { selectEmail, useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Fact, Words } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  createConfirmationPageLoadAnalyticIDs,
  createOrderConfirmedSystemEventAnalyticIDsAndData,
} from "./analyticsIds";
import { getDeliveryDay, getSubmitOrderDate } from "./orderDates";
import { type PlacedOrder, placedOrder } from "./placedOrder";
import { text } from "./texts";
import { UpNextFooter } from "./UpNextFooter";

/** The order is placed. From here the only way leads out of the flow. */
export function WbbConfirmation() {
  const order = placedOrder.useValue();
  const { top } = useSafeAreaInsets();
  const { pageLoad, systemEvent } = useWbbAnalytics();
  useReportPageOnFocus(() => pageLoad(createConfirmationPageLoadAnalyticIDs()), []);
  useEffect(() => {
    if (order) systemEvent(createOrderConfirmedSystemEventAnalyticIDsAndData(order));
  }, [order, systemEvent]);
  return (
    <Page
      footer={
        <Button
          label={text("wbbConfirmation.done")}
          onPress={() => rootNavigation.navigate(NavigationTabs.HOME)}
        />
      }
    >
      <View style={{ paddingTop: top }}>
        <ConfirmationHeader />
      </View>
      {order && <OrderDetails {...order} />}
      <UpNextFooter />
    </Page>
  );
}

function ConfirmationHeader() {
  const { header, emailConfirmation } = useTolerantWbbFeed()?.labels?.confirmationOrderDetails ?? {};
  const email = useAppSelector(selectEmail);
  return (
    <View style={styles.header}>
      <MyQuarvelPictograms.CheckCircle size={72} />
      <Words isTitle styleName="headingXlBold" text={header || text("wbbConfirmation.header")} />
      {!!email && (
        <View accessible>
          <Words styleName="bodyBaseRegular" color="textBodySubtle" text={emailConfirmation} />
          <Words styleName="bodyBaseMedium" text={email} />
        </View>
      )}
    </View>
  );
}

function OrderDetails(order: PlacedOrder) {
  const { customerOrderId, placedAt, cart, deliveryLines, method, summary, doubt } = order;
  const days = cart?.productOrderItem?.map(({ estimatedDelivery }) =>
    getDeliveryDay(estimatedDelivery?.dateFrom),
  );
  return (
    <>
      <View style={styles.facts}>
        <Detail label={text("wbbConfirmation.number")} value={customerOrderId} />
        <Detail label={text("wbbConfirmation.placed")} value={getSubmitOrderDate(placedAt)} />
        <Detail
          label={text("wbbConfirmation.arrives")}
          value={[...new Set(days)].filter(Boolean).join(" · ")}
        />
        <Detail label={text("wbbConfirmation.delivery")} value={deliveryLines.join(", ")} />
        {!doubt && <Detail label={text("wbbConfirmation.payment")} value={formatPaymentMethod(method)} />}
      </View>
      <Spacer />
      {doubt ? <InlineMessage preset="informative" {...doubt} /> : <BillingSummary summary={summary} />}
      <Spacer />
    </>
  );
}

const Detail = ({ label, value }: { label: string; value?: string }) =>
  value ? (
    <View testID="orderDetailRowContainerTestId">
      <Fact label={label} value={value} />
    </View>
  ) : null;

const Spacer = () => (
  <View testID="wbbOutlineSpacerTestId">
    <Hairline />
  </View>
);

const styles = StyleSheet.create({
  header: { gap: Space.xs },
  facts: { gap: Space.sm },
});
