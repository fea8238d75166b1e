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
    | "accessibilityLabel"
    | "testID"
  > {
  title?: string;
  value?: string;
  /** Told the text as it is shown, and its digits alone. */
  changeHandler: (text: string, digits: string) => void;
  errorText?: string;
  /** With `fieldKey` it chooses the mask and the tooltip. */
  type?: string;
  fieldKey?: string;
  /** A picture's address, or a text. */
  tooltip?: string;
  /** The security code is that of a card that carries it in front. */
  isAmex?: boolean;
}

const LONGEST_ACCOUNT = 17;

const MASKS: Partial<Record<string, string>> = {
  creditCardNumber: "9".repeat(16),
  phoneNumber: "999.999.9999",
  expirationDate: "99/99",
  orderNumber: "99-999999999999999",
};

function maskOf({ type = "", fieldKey, value = "", maxLength = LONGEST_ACCOUNT }: SingleLineTextInputProps) {
  if (isBankAccountKey(fieldKey)) {
    return { options: { mask: "9".repeat(maxLength) }, hiddenDigits: handleBankingNumber(value, maxLength) };
  }
  const mask = Object.hasOwn(MASKS, type) ? MASKS[type] : undefined;
  if (!mask) return undefined;
  return {
    options: { mask },
    hiddenDigits: type === "creditCardNumber" ? handleCreditCardNumber(value) : undefined,
  };
}

/** Card and bank numbers show only their last four digits once the field is left. */
export function SingleLineTextInput(props: SingleLineTextInputProps) {
  const { title, changeHandler, errorText, type, fieldKey, tooltip, isAmex, onBlur, maxLength, ...input } =
    props;
  const [isFocused, setIsFocused] = useState(false);
  const box = useBoxStyle(isFocused, errorText);
  const mask = maskOf(props);
  return (
    <Field title={title} errorText={errorText} tooltip={evaluateTooltip(type, fieldKey, tooltip, isAmex)}>
      <HiddenFromReplay>
        <View style={box}>
          {type === "amount" && <Text text="$" styleName="bodyBaseRegular" customStyle={styles.unit} />}
          <MaskedInput
            accessibilityLabel={title}
            aria-invalid={!!errorText}
            autoCorrect={false}
            {...input}
            {...(mask ?? { maxLength })}
            value={input.value ?? ""}
            style={styles.input}
            onChangeText={(typed) => changeHandler(typed, typed.replace(/\D/g, ""))}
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

export const SecureTextInput = (props: SingleLineTextInputProps) => (
  <SingleLineTextInput {...props} secureTextEntry />
);

const styles = StyleSheet.create({
  unit: { marginRight: Space._3Xs },
  input: { flex: 1, minWidth: 0, paddingVertical: Space.sm },
});
