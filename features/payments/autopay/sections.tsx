import { useAppSelector } from "@quarvel/core/store";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { formatPaymentMethod, PaymentMethodSelection, PaymentRow } from "@quarvel/features/payments/methods";
import { AutoPayStatus, type Cta } from "@quarvel/features/payments/model";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { SwipeToFooter } from "@quarvel/features/payments/parts";
import { autopayOffersSelector, type ManageAutoPayData } from "@quarvel/features/payments/state";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { EdgeBar } from "@quarvel/ui/page-pieces";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { paymentAfterAutopay, shortDay } from "./autopay";
import { AutoPayDiscountMessage } from "./offers/discount";
import { autopayTermsOf } from "./saveAutopay";
import { text } from "./texts";
import type { AutoPay } from "./useAutoPay";
import { refreshAutoPayData } from "./useAutoPayData";

export interface AutoPayProps {
  data: ManageAutoPayData;
  autopay: AutoPay;
}

export function Heading({ data, autopay: { label, isEnrolled, isAccountLander } }: AutoPayProps) {
  const styles = useStyles();
  const details = text("autopay.serviceDetails", {
    service: data.serviceName ?? "Quarvel",
    account: data.accountNumber,
  });
  return (
    <View style={styles.heading}>
      <View style={styles.title}>
        <Text
          accessibilityRole="header"
          styleName="uiHeadingPage"
          text={label(isEnrolled ? "enrolledTitle" : "pageTitle")}
        />
        {isEnrolled && isAccountLander && (
          <View>
            <Badge
              variation="status"
              type="badgeSecondarySuccess"
              text={label("onLabel")}
              upperCase={false}
            />
          </View>
        )}
      </View>
      <Text styleName="bodySmRegular" text={details} customStyle={styles.subtle} />
      <Text styleName="bodyBaseRegular" text={label("explanation")} />
    </View>
  );
}

export function ContextualMessage({
  data: { contextualMessage, accountNumber },
}: Pick<AutoPayProps, "data">) {
  const styles = useStyles();
  const [isLoading, setIsLoading] = useState(false);
  if (!contextualMessage?.title && !contextualMessage?.text) return null;

  const { title, text, cta } = contextualMessage;
  function follow(action: Cta) {
    if (isLoading) return;
    if (action.nativeFlowId === NATIVE_FLOW_ID.oneClickPayment)
      void openOneClickPayment(accountNumber, setIsLoading);
    else nativeFlowNavigationHandler.navigate({ ...action, accountNumber, requiresAuth: true });
  }
  const link = cta?.title ? { text: cta.title, onPress: () => follow(cta) } : undefined;
  return (
    <View aria-busy={isLoading} style={isLoading && styles.busy}>
      <InlineMessage showBackplate preset="warning" header={title} message={text} link={link} />
    </View>
  );
}

/** Where the site has AutoPay, and the payments that wait for their day. */
const BILLING_CENTER = "/acctmgmt/billing/mybillingcenter";

/** Leads to the site, and asks anew once the customer is back. */
function useBillingCenter({ accountNumber }: ManageAutoPayData) {
  const wasOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasOpened.current) void refreshAutoPayData();
      wasOpened.current = false;
    }, []),
  );
  return () => {
    wasOpened.current = true;
    nativeFlowNavigationHandler.navigate({ url: BILLING_CENTER, accountNumber, requiresAuth: true });
  };
}

/** An arranged payment doesn't take the place of an automatic one: the customer decides before both are charged. */
export function ArrangedPayment({ data }: Pick<AutoPayProps, "data">) {
  const openBillingCenter = useBillingCenter(data);
  const payment = paymentAfterAutopay(data);
  if (!payment) return null;

  return (
    <InlineMessage
      showBackplate
      preset="warning"
      header={text("autopay.paidTwiceTitle")}
      message={text("autopay.paidTwiceText", payment)}
      link={{ text: text("autopay.cancelPayment"), onPress: openBillingCenter }}
    />
  );
}

/** What pays, and when it pays next. */
export function AutoPayPaymentMethodZidarudu({ data, autopay }: AutoPayProps) {
  const { label, method, enrolledMethod, hasNewMethod, picker, isEnrolled, isSending, isOutcomeOpen } =
    autopay;
  const { discount } = useAppSelector(autopayOffersSelector(data.accountNumber));
  const { autoPayStatus, paymentDate } = data.autoPayDetails ?? {};
  const hasPaid = autoPayStatus === AutoPayStatus.Applied_NoActionRequired;
  const nextPayment =
    autoPayStatus === AutoPayStatus.Paused_BalanceDue
      ? label("pausedLabel")
      : !hasPaid && shortDay(paymentDate);
  return (
    <View>
      <PaymentMethodSelection
        method={method}
        onPress={picker.open}
        isLoading={picker.isLoading || (isSending && isEnrolled)}
        disabled={isSending}
      />
      {isEnrolled && nextPayment && <PaymentRow label={label("nextPaymentLabel")} value={nextPayment} />}
      <Hairline />
      {enrolledMethod && hasNewMethod && !isSending && (
        <AutoPayDiscountMessage
          text={
            isOutcomeOpen
              ? text("autopay.notKnownYet")
              : text("autopay.notSavedYet", { method: formatPaymentMethod(enrolledMethod) })
          }
        />
      )}
      {discount?.message && <AutoPayDiscountMessage text={discount.message} />}
    </View>
  );
}

export const legalOf = ({ data, autopay: { label } }: AutoPayProps, isSwipeShown: boolean) => ({
  legalText: label(isSwipeShown ? "legalText" : "enrolledLegalText"),
  longLegalContent: autopayTermsOf(data)?.content,
  longLegalModalText: label("termsTitle"),
});

/** The swipe with what it agrees to. Without that text nobody turns AutoPay on here. */
export function AutoPaySwipe(props: AutoPayProps) {
  const { data, autopay } = props;
  const legal = legalOf(props, true);
  if (!autopay.isEnrolled && !legal.longLegalContent) return <TermsNotLoaded data={data} />;
  return <SwipeToFooter swipeTo={autopay.swipeTo} {...legal} />;
}

function TermsNotLoaded({ data }: Pick<AutoPayProps, "data">) {
  const { bottom } = useSafeAreaInsets();
  const openBillingCenter = useBillingCenter(data);
  return (
    <ScreenFooter>
      <EdgeBar style={{ paddingBottom: bottom + Space.md }}>
        <InlineMessage
          showBackplate
          preset="warning"
          message={text("autopay.termsNotLoaded")}
          link={{ text: text("autopay.goToSite"), onPress: openBillingCenter }}
        />
      </EdgeBar>
    </ScreenFooter>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  heading: { gap: Space._2Xs },
  title: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.xs },
  subtle: { color: colors.textBodySubtle },
  busy: { opacity: Opacity._60 },
}));
