import { formatMoney, getFontSize } from "@quarvel/core/utils/pure";
import type { MakeAPaymentHeaderInfo } from "@quarvel/features/payments/model";
import { CommonBillAndPaymentAlertStatus } from "@quarvel/features/payments/parts";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useFontScale } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { Text, textStyles } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { FontSize } from "@quarvel/ui/theme";
import { Pressable, View } from "react-native";
import { amountMessage } from "../amount/amountRules";
import { AMOUNT_LINE_HEIGHT, EditPaymentAmount } from "../amount/EditPaymentAmount";
import { useLabel } from "../labels";
import { getPaymentDueDateText } from "./dueText";
import type { PaymentPage } from "./usePaymentPage";

/** The top of the newer page: what is due, and the amount, which is typed in its place. */
export function MakePaymentHeader({ page }: { page: PaymentPage }) {
  const styles = useStyles();
  const label = useLabel();
  const { data, amount, isLocked, isTypingAmount, setIsTypingAmount } = page;
  const info = {
    billAndPaymentStatusHeader: getPaymentDueDateText(data, label),
    ...data.makeAPaymentHeaderInfo,
  };
  const message = amountMessage(amount, data, label, true);

  function edit(linkClick = data.analytics?.editPaymentAmountLinkClick) {
    reportClick(linkClick);
    setIsTypingAmount(true);
  }

  return (
    <View>
      <MakePaymentHeaderTitle makeAPaymentHeaderInfo={info} />
      {isTypingAmount && !isLocked ? (
        <EditPaymentAmount
          look="medium"
          value={amount.amountDue}
          onChange={(amountDue) => page.updatePaymentAmount({ type: "other", amountDue })}
          onBlur={() => setIsTypingAmount(false)}
        />
      ) : (
        <Pressable
          tabIndex={-1}
          disabled={isLocked}
          onPress={() => edit(data.analytics?.editDirectInputAmountLinkClick)}
        >
          <BigAmount amountDue={amount.amountDue} />
        </Pressable>
      )}
      {message && <SpokenText styleName="bodySmRegular" text={message} customStyle={styles.urgent} />}
      <Button
        variant="frameless"
        label={label("editAmount")}
        icon={<MyQuarvelIcons.Pencil size={20} colorKey={isLocked ? "iconNeutralDisabled" : "iconLink"} />}
        disabled={isLocked}
        onPress={() => edit()}
        style={styles.edit}
      />
      <CommonBillAndPaymentAlertStatus
        billAndPaymentStatus={info.billAndPaymentStatus}
        customStyles={{ container: styles.alert }}
      />
    </View>
  );
}

function MakePaymentHeaderTitle({
  makeAPaymentHeaderInfo: info,
}: {
  makeAPaymentHeaderInfo: MakeAPaymentHeaderInfo;
}) {
  const styles = useStyles();
  const html = info.billAndPaymentStatus?.informationalStatus?.text;
  // HTML does not grow with the system's text size by itself.
  const fontScale = useFontScale();
  const { fontSize = 0, lineHeight = 0 } = textStyles.bodySmRegular;
  const size = { fontSize: getFontSize(fontScale, fontSize), lineHeight: getFontSize(fontScale, lineHeight) };
  const p = { ...textStyles.bodySmRegular, ...styles.urgent, ...size, marginTop: 0, marginBottom: 0 };
  return (
    <View style={styles.title}>
      <Text styleName="bodySmRegular" text={info.billAndPaymentStatusHeader} customStyle={styles.due} />
      {!!html && (
        <HtmlRenderContent
          htmlText={html}
          customTagsStyles={{ p, b: { ...p, ...textStyles.bodySmMedium, ...size } }}
        />
      )}
    </View>
  );
}

function BigAmount({ amountDue }: { amountDue: string }) {
  const styles = useStyles();
  const money = formatMoney(amountDue);
  return (
    <View accessible role="img" aria-label={money} style={styles.amount}>
      <Text styleName="headingLgMedium" text="$" allowFontScaling={false} customStyle={styles.sign} />
      <Text
        styleName="numbers4XlMedium"
        text={money.slice(1)}
        allowFontScaling={false}
        numberOfLines={1}
        adjustsFontSizeToFit
        customStyle={styles.figures}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { gap: Space._3Xs, marginBottom: Space.xs },
  due: { textAlign: "center", color: colors.textBodySubtle },
  urgent: { textAlign: "center", color: colors.textUrgent },
  amount: { flexDirection: "row", justifyContent: "center" },
  sign: { marginTop: Space.sm, color: colors.textHeading },
  figures: {
    flexShrink: 1,
    paddingRight: Space._2Xs,
    fontSize: FontSize["8XL"],
    lineHeight: AMOUNT_LINE_HEIGHT,
    letterSpacing: -2.5,
    color: colors.textHeading,
  },
  edit: { alignSelf: "center" },
  alert: { marginTop: Space.md },
}));
