/*
 * Shows AutoPay with a switch, a swipe in the footer and Save in the header. The switch is local
 * state that starts from isEnrolled and follows it when it changes; moving it sends nothing. Save
 * calls update or turnOff on the autopay object it is given, depending on where the switch stands,
 * and that object also tells when a request is running. Cancel reports the click and pops the
 * page.
 */
import { PageName, PageUrl } from "@quarvel/core/analytics";
import {
  LinkName,
  manageAutoPayModalPage,
  oneClickPaymentCtaButtons,
  sendAnalyticsLinkClick,
  sendLinkClick,
} from "@quarvel/features/payments/analytics";
import { CancelNavigationButton } from "@quarvel/frame/navigation/headers/builders";
import { useHeaderSave } from "@quarvel/frame/navigation/headers/save";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AutoPayPage } from "./AutoPayPage";
import { AutoPayDiscountMessage } from "./offers/discount";
import { Offers } from "./offers/Offers";
import {
  ArrangedPayment,
  AutoPayPaymentMethodZidarudu,
  type AutoPayProps,
  AutoPaySwipe,
  ContextualMessage,
  Heading,
} from "./sections";
import { text } from "./texts";

/** The switch only says what is wanted: the swipe enrols, and Save changes an enrolment. */
export function ClassicAutoPay(props: AutoPayProps) {
  const { data, autopay } = props;
  const { label, isEnrolled, hasNewMethod, isSending, isOutcomeOpen } = autopay;
  const [isOn, setIsOn] = useState(isEnrolled);
  // Else Save would turn off what the site has turned on.
  const [wasEnrolled, setWasEnrolled] = useState(isEnrolled);
  // Setting state while rendering makes React start this component over before it shows the
  // outdated switch. wasEnrolled has to be set along with isOn: otherwise the condition would stay
  // true and the render would never settle.
  if (isEnrolled !== wasEnrolled) {
    setWasEnrolled(isEnrolled);
    setIsOn(isEnrolled);
  }

  // Save is for enrolled accounts with something to change. Enrolled, on and with the same method,
  // it is disabled; with a new method it updates; switched off, it turns AutoPay off, even if a
  // new method was chosen as well.
  useHeaderSave({
    saveButtonDisabled: !isEnrolled || (isOn && !hasNewMethod),
    saveButtonPressed: isOn ? autopay.update : autopay.turnOff,
    showSpinner: isSending,
  });
  const navigation = useNavigation();
  const { isBillingDetailsFlow } = data;
  // A layout effect sets the button before the screen is painted, so the header does not first
  // appear without it.
  useLayoutEffect(() => {
    const headerLeft = () => (
      <CancelNavigationButton onPress={() => cancelButtonPressed(isBillingDetailsFlow)} />
    );
    navigation.setOptions({ headerLeft });
  }, [navigation, isBillingDetailsFlow]);

  // The message under the switch appears just while the switch is off but the account is still
  // enrolled. It goes away during sending, when the outcome is about to change.
  return (
    <AutoPayPage footer={isOn && <AutoPaySwipe {...props} />}>
      <Heading {...props} />
      <ContextualMessage data={data} />
      <ArrangedPayment data={data} />
      <View>
        <Hairline />
        <View style={styles.switchRow}>
          <MyQuarvelIcons.AutoPay size={IconSize._MD} />
          <Text styleName="bodyBaseMedium" text={label("switchTitle")} customStyle={styles.switchTitle} />
          <Toggle
            accessibilityLabel={label("switchTitle")}
            value={isOn}
            onValueChange={setIsOn}
            disabled={isSending}
          />
        </View>
        {isOn ? <AutoPayPaymentMethodZidarudu {...props} /> : <Hairline />}
        {isEnrolled && !isOn && !isSending && (
          <AutoPayDiscountMessage text={text(isOutcomeOpen ? "autopay.notKnownYet" : "autopay.stillOn")} />
        )}
      </View>
      <Offers {...props} />
    </AutoPayPage>
  );
}

/**
 * The flow decides which analytics event is sent; the page is popped in either case.
 */
function cancelButtonPressed(isBillingDetailsFlow: boolean | undefined): void {
  if (isBillingDetailsFlow) sendAnalyticsLinkClick(PageUrl[PageName.BILLING_DETAILS_PAGE], LinkName.CANCEL);
  else sendLinkClick(oneClickPaymentCtaButtons.dismissAndNavigateToHome, manageAutoPayModalPage);
  rootNavigation.pop();
}

const styles = StyleSheet.create({
  switchRow: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 64 },
  switchTitle: { flex: 1 },
});
