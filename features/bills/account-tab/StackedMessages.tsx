/*
 * Chooses and draws the lines below an amount: whether it is a credit or past due, when it is due,
 * and the status text. The exported component decides which lines appear, and the two helpers draw
 * the first two of them. A service with an error gets its error and nothing else.
 */
import { toCents } from "@quarvel/core/utils/pure";
import { useBillStatus } from "@quarvel/features/bills/classic-card";
import type { BillService } from "@quarvel/features/bills/model";
import {
  BillAndPaymentError,
  type BillLabels,
  bareAmount,
  formatMessage,
  isAutoPayAccount,
  isCombinedUnlinked,
  isMainUnifiedCard,
  isServiceHasError,
  StatusText,
} from "@quarvel/features/bills/wording";
import { dueDayOf } from "@quarvel/features/payments/dates";
import { isCredit } from "@quarvel/features/payments/model";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type TextStyle, View } from "react-native";

interface MessagesProps {
  service: BillService;
  labels: BillLabels;
  align: TextStyle["textAlign"];
}

/** What stands under an amount: what kind of amount it is, when it is due, and what autopay does about it. */
export function BillAndPaymentVovOvavazStackedMessage(props: MessagesProps) {
  const { service, labels, align } = props;
  // This hook has to stay above the return for errors, since React needs the same hooks in the
  // same order on every render.
  const { statusMessage } = useBillStatus(service, labels, "MMM D");
  if (isServiceHasError(service)) return <BillAndPaymentError error={service.error} />;

  // A main unified card gets an empty object here, so `due.message` is missing and the status text
  // below speaks for it.
  const due = isMainUnifiedCard(service) ? {} : formatMessage(labels, service);
  // Whoever is late must not wait for a due day.
  const isLateWithoutDay = service.isPastDue && !dueDayOf(service);
  // The status text joins the due line for autopay and for combined unlinked accounts. For the
  // others it appears only when there is no due line.
  const saysMore = isAutoPayAccount(service) || isCombinedUnlinked(service) || !due.message;
  return (
    <View style={{ gap: Spacing["2XS"] }}>
      <SuffixMessage {...props} />
      {!isLateWithoutDay && <PaymentDueMessage {...due} align={align} />}
      {saysMore && (
        <StatusText
          html={statusMessage}
          accountNumber={service.accountNumber}
          customStyle={{ textAlign: align }}
        />
      )}
    </View>
  );
}

function SuffixMessage({ service, labels, align: textAlign }: MessagesProps) {
  const { RED, GREEN } = useColors();
  const { amountPastDue } = service.accountBalanceSummaryDetails ?? {};
  // Credit is asked first, so a service that is both in credit and marked past due shows only the
  // green label.
  if (isCredit(service))
    return (
      <TextWithStyle
        text={labels.creditLabel}
        styleName="bodySmMedium"
        customStyle={{ color: GREEN, textAlign }}
      />
    );
  if (!service.isPastDue) return null;

  const red = { color: RED, textAlign };
  // The late part is named only when it is not zero and differs from the whole. With 84.50 due, a
  // late 30.00 is added after the label, while a late 84.50 would just repeat the amount above.
  const isPart =
    Boolean(toCents(amountPastDue)) && toCents(amountPastDue) !== toCents(service.amount?.amountDue);
  // The amount is nested in the label's text and begins with a space, so both run on in one line.
  return (
    <TextWithStyle text={labels.pastDueLabel} styleName="bodySmMedium" customStyle={red}>
      {isPart && (
        <TextWithStyle
          text={` ${service.amount?.currency || "$"}${bareAmount(amountPastDue)}`}
          styleName="bodyXsRegular"
          customStyle={red}
        />
      )}
    </TextWithStyle>
  );
}

/**
 * With an inline message both parts take the stronger colour; a message alone stays in the weaker
 * one.
 */
function PaymentDueMessage({
  message,
  inlineMessage,
  align,
}: ReturnType<typeof formatMessage> & Pick<MessagesProps, "align">) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <TextWithStyle
      testID="BillAndPaymentVovOvavazPaymentDueMessage"
      text={message}
      styleName="bodySmRegular"
      customStyle={{ color: inlineMessage ? HIGH_EMPHASIS : MEDIUM_EMPHASIS, textAlign: align }}
    >
      <TextWithStyle text={inlineMessage} styleName="bodySmMedium" customStyle={{ color: HIGH_EMPHASIS }} />
    </TextWithStyle>
  );
}
