import { getAppDispatch, useAfterReturn, useAppSelector } from "@quarvel/core/store";
import { BroadbandBasicVexlonDetailsNavigationPageName } from "@quarvel/features/broadband/names";
import { BillingSummary, getPriceToday, summaryOfCart } from "@quarvel/features/wbb/billing";
import {
  selectAutopayChoice,
  selectDeliveryLines,
  selectWbbBillingSummary,
  setIsWbbAutopay,
} from "@quarvel/features/wbb/feed";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Page } from "@quarvel/frame/pages/plain-page";
import { UpdateTriggers, useReloadAfter } from "@quarvel/frame/pages/real-time-updates";
import { Hairline } from "@quarvel/ui/design-system/card";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { CheckoutBasket } from "./CheckoutBasket";
import { linesOf } from "./delivery/addressLines";
import { CheckoutItemsDeliveries } from "./delivery/CheckoutItemsDeliveries";
import { DeliveryAddress } from "./delivery/DeliveryAddress";
import {
  acceptedOf,
  agreementsFor,
  areTermsAccepted,
  beginsWithAutopay,
  type Ticks,
} from "./legal/acceptance";
import { LegalsFooter } from "./legal/LegalsFooter";
import { useLegals } from "./legal/useLegals";
import { OrderFooter } from "./order/OrderFooter";
import { mayBeOrdered, useOrder } from "./order/useOrder";
import { AutoPayCard } from "./payment/AutoPayCard";
import { PaymentInfo } from "./payment/PaymentInfo";
import { usePayment } from "./payment/usePayment";
import { RewardCard } from "./RewardCard";
import { text } from "./texts";
import type { LoadedCheckout, useCheckout } from "./useCheckout";

const CART_CHANGES = [UpdateTriggers.CART_UPDATED];

interface CheckoutFormProps extends LoadedCheckout {
  fetching: Pick<ReturnType<typeof useCheckout>, "renew" | "isRenewing" | "onRefused">;
}

export function CheckoutForm({ answer, cartName, autopaySavings, totals, fetching }: CheckoutFormProps) {
  const payment = usePayment();
  const { placeOrder, isPlacing, problem } = useOrder(cartName.serviceAddressId, fetching.onRefused);
  const [ticks, setTicks] = useState<Ticks>({});
  const [totalsAtFirst] = useState(totals);
  const [wasTried, setWasTried] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const paymentTop = useRef(0);

  const { cart, images, security, deliveryAddress } = answer;
  const changedLines = useAppSelector(selectDeliveryLines);
  const deliveryLines = changedLines ?? (deliveryAddress ? linesOf(deliveryAddress) : []);
  const { legals, isReloading, reload } = useLegals(answer.legals);
  const autopayChoice = useAppSelector(selectAutopayChoice);
  const isAutopay = autopayChoice ?? beginsWithAutopay(legals.termsAndConditionsAgreements);
  const billedByAutopay = useAppSelector(selectWbbBillingSummary);
  const summary = (isAutopay && billedByAutopay) || summaryOfCart(answer);
  const agreements = agreementsFor(legals.termsAndConditionsAgreements, isAutopay);
  const accepted = acceptedOf(ticks, agreements);
  const priceToday = getPriceToday(answer);
  const { method } = payment;

  // One order at a time: the next press has to find the first.
  const canRenew = () => !isPlacing && !mayBeOrdered(cartName.serviceAddressId);
  // Left open overnight, the page has yesterday's price and terms.
  useAfterReturn(() => {
    if (!canRenew()) return;
    fetching.renew();
    void reload();
  });
  // A cart that lags behind has no price with AutoPay at first, and is told of again.
  useReloadAfter(CART_CHANGES, () => canRenew() && fetching.renew({ isQuiet: true }));

  function order() {
    setWasTried(true);
    if (changedLines?.length === 0) {
      scroller.current?.scrollTo({ y: 0 });
      return remind("wbbCheckout.sayDelivery");
    }
    if (!method?.paymentMethodId) {
      scroller.current?.scrollTo({ y: paymentTop.current });
      return remind("wbbCheckout.choosePayment");
    }
    if (!areTermsAccepted(accepted, agreements)) {
      scroller.current?.scrollToEnd();
      return remind("wbbCheckout.acceptTerms");
    }
    const request = {
      ...cartName,
      paymentMethodId: method.paymentMethodId,
      isAutopay,
      agreements: agreements?.map(({ type }) => type) ?? [],
    };
    void placeOrder(request, { cart, method, summary, deliveryLines });
  }

  const footer = (
    <OrderFooter
      problem={problem}
      hasNewTotal={totals !== totalsAtFirst}
      priceMonthly={summary.finalPrice}
      priceToday={priceToday}
      isBusy={isPlacing || fetching.isRenewing || isReloading}
      onOrder={order}
    />
  );

  return (
    <Page scroller={scroller} footer={footer}>
      <CheckoutBasket internetTypeFriendlyName={answer.internetTypeFriendlyName} />
      <CheckoutItemsDeliveries images={images} />
      <Rows>
        {security && (
          <Row
            icon={<MyQuarvelIcons.CheckShieldSM size={IconSize._MD} colorKey="iconActive" />}
            {...security}
            onPress={() =>
              rootNavigation.navigate(BroadbandBasicVexlonDetailsNavigationPageName.BASIC_VEXLON_DETAILS)
            }
          />
        )}
        <RewardCard />
      </Rows>
      <HeldWhileSent isSending={isPlacing}>
        <DeliveryAddress cartName={cartName} lines={deliveryLines} />
        <Hairline />
        <View
          style={styles.section}
          onLayout={({ nativeEvent }) => {
            paymentTop.current = nativeEvent.layout.y;
          }}
        >
          <PaymentInfo payment={payment} isMissing={wasTried} isAnythingDue={!!priceToday} />
          <AutoPayCard
            isOn={isAutopay}
            savings={autopaySavings}
            onToggle={(isOn) => getAppDispatch()(setIsWbbAutopay(isOn))}
          />
        </View>
        <Hairline />
        <BillingSummary summary={summary} />
        <Hairline />
        <LegalsFooter
          legals={legals}
          agreements={agreements}
          accepted={accepted}
          onAccept={({ type, html = "" }, isAccepted) =>
            setTicks((before) => ({ ...before, [type]: isAccepted ? html : undefined }))
          }
          isErrorModeOnNoData={wasTried}
          isReloading={isReloading}
          retry={reload}
        />
      </HeldWhileSent>
    </Page>
  );
}

const remind = (message: `wbbCheckout.${"sayDelivery" | "choosePayment" | "acceptTerms"}`) =>
  showToastOfPage({
    title: text("wbbCheckout.missing"),
    text: text(message),
    iconType: ToastIconType.WARNING,
  });

const styles = StyleSheet.create({ section: { gap: Space.md } });
