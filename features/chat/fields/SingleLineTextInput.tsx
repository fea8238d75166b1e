/*
 * Draws a one-line field whose mask, tooltip and autofill hint follow from type and fieldKey.
 * maskOf works out the mask from the props at each render, and change filters what is typed before
 * changeHandler hears of it. The text stays with the caller, while focus is kept here for the look
 * of the box. The input sits within HiddenFromReplay whatever its type.
 */
import { fieldHint } from "@quarvel/features/dialog";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MaskedInput } from "@quarvel/ui/library/inputs/mask";
import { useState } from "react";
import { StyleSheet, type TextInputProps, View } from "react-native";
import { evaluateTooltip } from "./evaluateTooltip";
import { Field, useBoxStyle } from "./Field";
import { isBankAccountKey } from "./fieldChecks";
import { handleBankingNumber, handleCreditCardNumber } from "./masks";

export interface SingleLineTextInputProps
  extends Pick<
    TextInputProps,
    | "placeholder"
    | "maxLength"
    | "keyboardType"
    | "secureTextEntry"
    | "onBlur"
    | "editable"
    | "autoCapitalize"
    | "autoComplete"
    | "accessibilityLabel"
    | "testID"
  > {
  title?: string;
  value?: string;
  changeHandler: (text: string) => void;
  /** What the field keeps of a text. Only that is measured. */
  clean?: (typed: string) => string;
  errorText?: string;
  /** With `fieldKey` it chooses the mask and the tooltip. */
  type?: string;
  fieldKey?: string;
  /** A picture's address, or a text. */
  tooltip?: string;
  /** The security code is that of a card that carries it in front. */
  isAmex?: boolean;
}

/**
 * Stands in for maxLength in a bank account's mask when the caller gives none.
 */
const LONGEST_ACCOUNT = 17;

const MASKS: Partial<Record<string, string>> = {
  creditCardNumber: "9".repeat(16),
  phoneNumber: "999.999.9999",
  expirationDate: "99/99",
  orderNumber: "99-999999999999999",
};

/**
 * The key is asked before the type, so a bank account field gets its mask whatever its type. With
 * a maxLength of 9 that mask is nine 9s, and a value of nine digits has its first five marked
 * hidden.
 */
function maskOf({ type = "", fieldKey, value = "", maxLength = LONGEST_ACCOUNT }: SingleLineTextInputProps) {
  if (isBankAccountKey(fieldKey)) {
    return { options: { mask: "9".repeat(maxLength) }, hiddenDigits: handleBankingNumber(value, maxLength) };
  }
  // The type may be any string. Without hasOwn, one such as "toString" would find a member that
  // every object inherits.
  const mask = Object.hasOwn(MASKS, type) ? MASKS[type] : undefined;
  if (!mask) return undefined;
  return {
    options: { mask },
    hiddenDigits: type === "creditCardNumber" ? handleCreditCardNumber(value) : undefined,
  };
}

/** Card and bank numbers show only their last four digits once the field is left. */
export function SingleLineTextInput(props: SingleLineTextInputProps) {
  // maxLength is taken out so that the input does not get it: maskOf and change apply it instead,
  // and change must see the whole text to tell whether it is too long.
  const {
    title,
    errorText,
    type,
    fieldKey,
    tooltip,
    isAmex,
    onBlur,
    maxLength,
    changeHandler,
    clean,
    ...input
  } = props;
  const [isFocused, setIsFocused] = useState(false);
  const box = useBoxStyle(isFocused, errorText);
  const mask = maskOf(props);

  // With a maxLength of 5 and no mask, "1234567" is reported as "12345". An amount of that length
  // is not reported at all, so the value stays as it was. The length is taken after clean, so
  // characters that clean drops don't count.
  function change(typed: string) {
    const kept = clean?.(typed) ?? typed;
    // Cut short, an amount would be a different one. A mask cuts by itself.
    if (mask || !maxLength || kept.length <= maxLength) changeHandler(kept);
    else if (type !== "amount" && fieldKey !== "amount") changeHandler(kept.slice(0, maxLength));
  }

  return (
    <Field title={title} errorText={errorText} tooltip={evaluateTooltip(type, fieldKey, tooltip, isAmex)}>
      <HiddenFromReplay>
        <View style={box}>
          {type === "amount" && <Text text="$" styleName="bodyBaseRegular" customStyle={styles.unit} />}
          <MaskedInput
            accessibilityLabel={title}
            aria-invalid={!!errorText}
            autoCorrect={false}
            autoComplete={fieldHint({ key: fieldKey, type })}
            {...input}
            {...mask}
            value={input.value ?? ""}
            style={styles.input}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
            }}
          />
        </View>
      </HiddenFromReplay>
    </Field>
  );
}

/**
 * secureTextEntry comes after the props, so a caller can't switch it off.
 */
export const SecureTextInput = (props: SingleLineTextInputProps) => (
  <SingleLineTextInput {...props} secureTextEntry />
);

const styles = StyleSheet.create({
  unit: { marginRight: Space._3Xs },
  input: { flex: 1, minWidth: 0, paddingVertical: Space.sm },
});
