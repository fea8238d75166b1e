/*
 * Shows how the payment held in the store went, above a fixed button that goes back. The screen
 * takes the receipt from the store and the card from `typedCard`, and hands both to
 * `PaymentStatus`. That part asks for the account in one place, passes the answer to the amounts
 * and uses it to decide when the card-on-file offer may appear. The card has to be in `typedCard`
 * before the screen first renders, since it is read just once, and it is emptied there when the
 * screen goes.
 */
import { useAppSelector } from "@quarvel/core/store";
import { oneClickPaymentCtaButtons } from "@quarvel/features/payments/analytics";
import { CardOnFile } from "@quarvel/features/payments/card-on-file";
import { formatDay } from "@quarvel/features/payments/dates";
import { formatPaymentMethod } from "@quarvel/features/payments/methods";
import type { TypedCard } from "@quarvel/features/payments/model";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Hairline } from "@quarvel/ui/design-system/card";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { EdgeBar } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { labelsOf } from "../labels";
import { makePaymentDataSelector, type Receipt } from "../state";
import { paymentStatusInfoTestIds as ids } from "../testIds";
import { PaymentStatusAmountPaid } from "./PaymentStatusAmountPaid";
import { PaymentStatusFooter } from "./PaymentStatusFooter";
import { ADD_SERVICE_CARD, SlimAddServiceCard } from "./SlimAddServiceCard";
import { StatusRow } from "./StatusRow";
import { typedCard } from "./typedCard";
import { useAccountAfterPayment } from "./useAccountAfterPayment";

export function PaymentStatusScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const receipt = useAppSelector(makePaymentDataSelector);
  // An earlier receipt beneath goes only once this one is drawn, and empties it.
  const [card] = useState(() => typedCard.value);
  // The button reports itself under the shared analytics names, which are apart from the label the
  // customer sees.
  const { title: linkName, url: linkDestinationUrl } = oneClickPaymentCtaButtons.dismissAndNavigateToHome;
  // Does nothing on mounting; the empty dependency list leaves the cleanup for unmounting. Run on
  // a rerender instead, it would empty the value while the screen is still up.
  useEffect(
    () => () => {
      typedCard.value = undefined;
    },
    [],
  );

  // Without a receipt the page still draws, empty but for its button, so there is a way back in
  // that case too. The button's label then comes from `labelsOf` without any labels of the
  // receipt's own. The bottom inset is added to the bar's padding to keep the button clear of the
  // system's edge.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {receipt && <PaymentStatus receipt={receipt} card={card} />}
      </ScrollView>
      <ScreenFooter>
        <EdgeBar style={{ paddingBottom: bottom + Space.md }}>
          <Button
            label={labelsOf(receipt?.labels)("done")}
            onPress={() =>
              rootNavigation.goBack({ linkClickData: { linkName, linkDestinationUrl, linkPosition: "Body" } })
            }
          />
        </EdgeBar>
      </ScreenFooter>
    </View>
  );
}

/**
 * A component of its own, so it can call `useAccountAfterPayment` with a definite account number.
 * The screen can't do that while its receipt may be missing, as a hook must not stand behind a
 * condition.
 */
function PaymentStatus({ receipt, card }: { receipt: Receipt; card?: TypedCard }) {
  const styles = useStyles();
  const label = labelsOf(receipt.labels);
  const { method } = receipt;
  const { accountNumber, serviceName, isDravielBan } = receipt.account;
  const account = useAccountAfterPayment(accountNumber);
  // Needs both a method name and the digits. With a name and 1234 the note reads •••• 1234; if
  // either is missing it is falsy and `StatusRow` leaves the note out.
  const lastFour = method.methodName && method.shortCardNumber && `•••• ${method.shortCardNumber}`;

  // The offer waits for "loaded" because the hook has put the fresh answer into the store by then.
  // After a failed load it stays away, while the receipt's own facts are shown regardless, since
  // they don't depend on the request.
  return (
    <>
      <PaymentStatusHeader receipt={receipt} />
      <View style={styles.facts}>
        <StatusRow label={label("account")} value={serviceName} note={accountNumber} />
        <StatusRow
          label={label("paymentMethod")}
          value={formatPaymentMethod(method)}
          note={lastFour}
          testIDs={{ value: ids.methodName, note: ids.shortCardNumber }}
        />
        <StatusRow label={label("confirmation")} value={receipt.confirmationNumber} />
        <Hairline />
        <PaymentStatusAmountPaid receipt={receipt} account={account} />
      </View>
      {account.state === "loaded" && (
        <CardOnFile
          accountNumber={accountNumber}
          isDravielBan={isDravielBan}
          balanceSummaryPaymentMethod={method}
          userCardInfo={card}
        />
      )}
      <SlimAddServiceCard cardName={ADD_SERVICE_CARD} />
      <PaymentStatusFooter receipt={receipt} />
    </>
  );
}

/**
 * The title and mark tell a scheduled payment from one made at once, and only the scheduled one
 * gets a second line with its day.
 */
function PaymentStatusHeader({ receipt: { isScheduled, day, labels } }: { receipt: Receipt }) {
  const styles = useStyles();
  const label = labelsOf(labels);
  const Mark = isScheduled ? MyQuarvelIcons.CalendarCheck : MyQuarvelIcons.CheckCircleFilled;
  return (
    <View style={styles.header}>
      <Mark size={IconSize._2XL} colorKey="iconSuccess" />
      <TextWithStyle
        testID="primaryText"
        role="heading"
        styleName="headingXlBold"
        text={label(isScheduled ? "scheduledTitle" : "paidTitle")}
      />
      {isScheduled && (
        <TextWithStyle
          testID="secondaryText"
          styleName="bodyRegular"
          text={label("scheduledSubtitle", formatDay(day))}
          customStyle={styles.quiet}
        />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { gap: Space.sm, padding: Space.lg },
  header: { gap: Space.xs },
  quiet: { color: colors.textBodySubtle },
  facts: { gap: Space.sm, marginVertical: Space.sm },
}));
