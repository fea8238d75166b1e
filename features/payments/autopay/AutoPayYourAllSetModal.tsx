/*
 * Confirms that AutoPay is on, names the method that will pay, and offers to pay the bill that is
 * open now. Both parts draw on what useAutoPayData returns: without data only the animation and
 * the title are left, and without an enrolled method the sentence naming it is dropped. The bill
 * part decides by itself whether there is something to pay, and opens the one-click payment from
 * there.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { formatMoney, toCents } from "@quarvel/core/utils/pure";
import { sendAnalyticsPageLoad } from "@quarvel/features/payments/analytics";
import { formatPaymentMethod } from "@quarvel/features/payments/methods";
import { AutoPayStatus, isCredit } from "@quarvel/features/payments/model";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { ManagePaymentMethodIconMapper, PaymentMethodCardTemplate } from "@quarvel/features/payments/parts";
import type { ManageAutoPayData } from "@quarvel/features/payments/state";
import { AppLottiePlayer, LoadingIndicator, lotties } from "@quarvel/ui/design-system/animation";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import { AutoPayPage } from "./AutoPayPage";
import { enrolledMethodOf, shortDay } from "./autopay";
import { text } from "./texts";
import { useAutoPayData } from "./useAutoPayData";

export default function AutoPayYourAllSetModal() {
  const styles = useStyles();
  const data = useAutoPayData();
  const method = data && enrolledMethodOf(data);
  // The optional access lets the page load be reported without data, too; the account number is
  // then undefined.
  useReportPageOnFocus(() =>
    sendAnalyticsPageLoad("INSTANT_AUTOPAY_CONFIRMATION_MODAL", data?.accountNumber),
  );

  return (
    <AutoPayPage>
      <View style={styles.top}>
        <AppLottiePlayer source={lotties.successCircle} autoPlay loop={false} style={styles.animation} />
        <Text
          accessibilityRole="header"
          styleName="heading2XlBold"
          text={text("autopay.allSetTitle")}
          customStyle={styles.centered}
        />
        {method && (
          <Text
            styleName="bodyBaseRegular"
            text={text("autopay.allSetText", { method: formatPaymentMethod(method) })}
            customStyle={[styles.centered, styles.subtle]}
          />
        )}
      </View>
      {data && <OpenBill data={data} />}
    </AutoPayPage>
  );
}

/** The bill that is open now, with the way to pay it by the method just enrolled. */
function OpenBill({ data }: { data: ManageAutoPayData }) {
  // The hooks stand before the early return below, as React needs them to run in the same order on
  // each render.
  const styles = useStyles();
  const [isLoading, setIsLoading] = useState(false);
  const { accountNumber, currentBill, autoPayDetails } = data;
  const amountDue = currentBill?.amount?.amountDue ?? "";
  // No bill, a credit, or an amount of zero cents leaves nothing to pay, so the whole section is
  // dropped, its rule and heading included.
  if (!currentBill || isCredit(currentBill) || !toCents(amountDue)) return null;

  // Found by the same lookup as the method named at the top of the page, so the payment opens with
  // the one the customer has just read about.
  const method = enrolledMethodOf(data);
  const title = text("autopay.payAmount", { amount: formatMoney(amountDue) });
  const date = shortDay(currentBill.billDueDate);
  // Without a date this is falsy, and both the line under the title and the joined screen reader
  // label fall away.
  const due = date && text("autopay.due", { date });
  // While isLoading is true a press does nothing, because the || stops there. Otherwise
  // openOneClickPayment is given setIsLoading, which is what swaps the chevron for the spinner and
  // back.
  return (
    <View style={styles.bill}>
      <Hairline />
      <Text styleName="headingXsBold" text={billTitle(autoPayDetails?.autoPayStatus)} />
      <PaymentMethodCardTemplate
        icon={<ManagePaymentMethodIconMapper icon={method?.methodIcon} />}
        title={title}
        accessibilityLabel={due ? `${title} ${due}` : undefined}
        rightAction={
          isLoading ? (
            <LoadingIndicator />
          ) : (
            <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
          )
        }
        onPress={() => isLoading || openOneClickPayment(accountNumber, setIsLoading, method)}
      >
        {!!due && <Text styleName="bodySmRegular" text={due} customStyle={styles.subtle} />}
      </PaymentMethodCardTemplate>
    </View>
  );
}

/** Right after enrolling, it may not be known yet which bill is the first. */
function billTitle(status: AutoPayStatus | undefined): string {
  if (!status) return text("autopay.billTitle");
  // Just one status counts as covered. Any other known status, including one added to the enum
  // later, gets the open bill title.
  const isCovered = status === AutoPayStatus.Scheduled_NoActionRequired;
  return text(isCovered ? "autopay.coveredBillTitle" : "autopay.openBillTitle");
}

const useStyles = getStylesWithColorsHook((colors) => ({
  top: { alignItems: "center", gap: Space.xs, marginTop: Space.md },
  animation: { width: 2 * Space._6Xl, height: 2 * Space._6Xl },
  centered: { textAlign: "center" },
  subtle: { color: colors.textBodySubtle },
  bill: { gap: Space.md },
}));
