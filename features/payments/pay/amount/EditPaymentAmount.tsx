import { centsToDecimal, formatMoney, toCents } from "@quarvel/core/utils/pure";
import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { FontSize, FontsFamily, getStylesWithColorsHook } from "@quarvel/ui/theme";
import { useLabel } from "../labels";
import { formatAsCurrency, MASKED_PAYMENT_AMOUNT_LENGTH } from "./amountRules";

export const AMOUNT_LINE_HEIGHT = 76;

/** So many characters fit the narrowest phone at full size. */
const FULL_SIZE_LENGTH = 8;

interface EditPaymentAmountProps {
  look: "bold" | "medium";
  /** A decimal text, as is what `onChange` is told. */
  value: string;
  onChange: (amountDue: string) => void;
  onBlur?: () => void;
}

/** The big money field. It comes with its amount selected, so that the first digit begins a new one. */
export function EditPaymentAmount({ look, value, onChange, onBlur }: EditPaymentAmountProps) {
  const styles = useStyles();
  const label = useLabel();
  const money = formatMoney(value);
  const fontSize = FontSize["8XL"] * Math.min(1, FULL_SIZE_LENGTH / money.length);
  return (
    <FieldInput
      aria-label={label("paymentAmount")}
      autoFocus
      selectTextOnFocus
      inputMode="numeric"
      returnKeyType="done"
      allowFontScaling={false}
      maxLength={MASKED_PAYMENT_AMOUNT_LENGTH}
      value={money}
      onChangeText={(typed) => onChange(centsToDecimal(toCents(formatAsCurrency(typed)) ?? 0))}
      onBlur={onBlur}
      style={[styles.field, styles[look], { fontSize }, !toCents(value) && styles.empty]}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  field: {
    width: "100%",
    padding: 0,
    lineHeight: AMOUNT_LINE_HEIGHT,
    textAlign: "center",
    color: colors.HIGH_EMPHASIS,
  },
  bold: { minHeight: 88, fontFamily: FontsFamily.SANS_BOLD },
  medium: { minHeight: AMOUNT_LINE_HEIGHT, fontFamily: FontsFamily.SANS_MEDIUM, letterSpacing: -2.5 },
  empty: { color: colors.DISABLED },
}));
