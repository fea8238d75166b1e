import { PaymentMethodSelection } from "@quarvel/features/payments/methods";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { createEditPaymentLinkClickAnalyticIDs } from "../analyticsIds";
import { text } from "../texts";
import type { Payment } from "./usePayment";

interface PaymentInfoProps {
  payment: Payment;
  /** The customer wanted to order without one. */
  isMissing: boolean;
  /** Before the service has begun. */
  isAnythingDue: boolean;
}

/** What will pay. */
export function PaymentInfo({ payment, isMissing, isAnythingDue }: PaymentInfoProps) {
  return (
    <View style={styles.section}>
      <Words isTitle styleName="headingSmBold" text={text("wbbCheckout.payment")} />
      {!isAnythingDue && (
        <Words styleName="bodySmRegular" color="textBodySubtle" text={text("wbbCheckout.nothingToday")} />
      )}
      <Method {...payment} />
      {isMissing && !payment.method && (
        <InlineMessage isSpoken preset="urgent" message={text("wbbCheckout.choosePayment")} />
      )}
      {payment.picker.sheet}
    </View>
  );
}

function Method({ method, picker, isLoading, hasFailed, retry }: Payment) {
  const { linkClick } = useWbbAnalytics();
  const open = useUnlessHeld(() => {
    linkClick(createEditPaymentLinkClickAnalyticIDs());
    picker.open();
  });
  if (isLoading) return <LoaderSkeletonElement fixedHeight={64} cornerRadius={BorderRadius._16} />;
  if (hasFailed) {
    return (
      <InlineMessage
        preset="urgent"
        message={text("wbbCheckout.methodsNotLoaded")}
        link={{ text: text("wbbCheckout.tryAgain"), onPress: retry }}
      />
    );
  }
  if (method) return <PaymentMethodSelection method={method} isLoading={picker.isLoading} onPress={open} />;
  return (
    <Button
      variant="secondary"
      label={text("wbbCheckout.addMethod")}
      showSpinner={picker.isLoading}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({ section: { gap: Space.xs } });
