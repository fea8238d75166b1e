import { formatCents, formatMoney } from "@quarvel/core/utils/pure";
import {
  EDIT_PAYMENT_AMOUNT_ACTION_SHEET,
  EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET,
} from "@quarvel/features/payments/model";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spoken } from "@quarvel/ui/page-pieces";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { amountMessage, openNow } from "../amount/amountRules";
import { EditPaymentAmountActionSheet } from "../amount/EditPaymentAmountActionSheet";
import { EditSpecifyPaymentAmountActionSheet } from "../amount/EditSpecifyPaymentAmountActionSheet";
import { WarningMessage } from "../amount/WarningMessage";
import { useLabel } from "../labels";
import { paymentHeaderTestIds as ids } from "../testIds";
import { getPaymentDueDateText } from "./dueText";
import type { PaymentPage } from "./usePaymentPage";

/** The top of the older page: the amount, which is changed in sheets. */
export function OneClickPaymentHeader({ page }: { page: PaymentPage }) {
  const styles = useStyles();
  const label = useLabel();
  const { data, amount, points } = page;
  const { pastDueCents } = openNow(data.service);
  const message = amountMessage(amount, data, label, false);
  const { primaryText, secondaryText } = data.makeAPaymentHeaderInfo?.billAndPaymentStatus?.alertStatus ?? {};
  const warning = [primaryText, secondaryText].filter(Boolean).join(". ");

  function onEditPaymentAmount() {
    reportClick(data.analytics?.editPaymentAmountLinkClick);
    void SheetManager.show(
      amount.type === "other" ? EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET : EDIT_PAYMENT_AMOUNT_ACTION_SHEET,
    );
  }

  return (
    <View style={styles.header}>
      <TextWithStyle
        testID={ids.paymentMessageAmountTestId}
        styleName="heading3XlMedium"
        text={formatMoney(amount.amountDue)}
      />
      <TextWithStyle
        testID={ids.paymentMessageSubTitleTestId}
        styleName="bodySmRegular"
        text={getPaymentDueDateText(data, label)}
        customStyle={styles.quiet}
      />
      {pastDueCents > 0 && (
        <TextWithStyle
          testID={ids.paymentPastDueRedTextTestId}
          styleName="bodySmMedium"
          text={label("pastDueAmount", formatCents(pastDueCents))}
          customStyle={styles.late}
        />
      )}
      {message && (
        <Spoken words={message}>
          <TextWithStyle styleName="bodySmRegular" text={message} customStyle={styles.wrong} />
        </Spoken>
      )}
      {points && points.applied > 0 && (
        <View style={styles.points}>
          <TextWithStyle
            testID={ids.paymentRewardsAmountTestId}
            styleName="bodySmMedium"
            text={formatMoney(points.applied)}
            customStyle={styles.gain}
          />
          <TextWithStyle
            testID={ids.paymentRewardsSubTitleTestId}
            styleName="bodySmRegular"
            text={label("pointsSubtitle")}
            customStyle={styles.quiet}
          />
        </View>
      )}
      <ButtonWithStyle
        variant="btnDefLink"
        text={label("editAmount")}
        disabled={page.isLocked}
        onPress={onEditPaymentAmount}
      />
      {warning && <WarningMessage text={warning} />}
      <EditPaymentAmountActionSheet data={data} amount={amount} onSave={page.updatePaymentAmount} />
      <EditSpecifyPaymentAmountActionSheet data={data} amount={amount} onSave={page.updatePaymentAmount} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  header: { alignItems: "center", gap: Spacing["2XS"] },
  quiet: { textAlign: "center", color: colors.MEDIUM_EMPHASIS },
  late: { color: colors.RED },
  wrong: { textAlign: "center", color: colors.RED },
  gain: { color: colors.GREEN },
  points: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: Spacing["2XS"] },
}));
