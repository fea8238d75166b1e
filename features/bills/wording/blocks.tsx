/*
 * Draws two small blocks of the bill cards: the message of an error, and the line that tells how
 * much is past due. The second one fills the amount into a template and leaves the drawing to
 * `StatusText`, so the template may hold markup.
 */
import { getErrorMessage, toCents } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { fill } from "./labels";
import { StatusText } from "./StatusText";
import { bareAmount } from "./services";

export function BillAndPaymentError({ error }: { error: unknown }) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <View testID="errorMessage_testID">
      <TextWithStyle
        text={getErrorMessage(error)}
        styleName="bodyRegular"
        customStyle={{ marginTop: 10, color: HIGH_EMPHASIS }}
      />
    </View>
  );
}

interface PastDueTextProps {
  text: string;
  amountPastDue?: string;
  currency?: string;
}

export function BillAndPaymentPastDueText({ text, amountPastDue, currency = "$" }: PastDueTextProps) {
  // A missing amount counts as zero, and neither zero nor a negative amount draws anything.
  if ((toCents(amountPastDue) ?? 0) <= 0) return null;
  return <StatusText size="xs" html={fill(text, { amountKey: currency + bareAmount(amountPastDue) })} />;
}
