import { asPostalCode } from "@quarvel/core/utils/pure";
import {
  CardCvvModal,
  displayErrorIcon,
  formatExpiry,
  genericFormValidationError,
  inputFieldsData,
} from "@quarvel/features/payments/parts";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { TextField, type TextFieldProps } from "@quarvel/ui/design-system/text-field";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { StoredMethod } from "../storedMethods";
import { editFormTestIds as ids } from "../testIds";
import type { MethodValues } from "./editRules";
import type { EditForm } from "./useEditMethod";

interface FieldsProps {
  form: EditForm;
  method: StoredMethod;
}

/** The back end hides all but the last digits behind the letter X. */
const dotted = (number: string | undefined) => `•••• ${number?.slice(-4) ?? ""}`;

export function CardFields({ form, method }: FieldsProps) {
  const { label } = form;
  const [showsHelp, setShowsHelp] = useState(false);
  const ccInfo = method.paymentMethodInfo?.ccInfo;
  return (
    <>
      <View testID={ids.editDisabledCreditCardFields}>
        <TextField
          testID={ids.editCardNumber}
          label={label("cardNumberLabel")}
          value={dotted(ccInfo?.cardNumber)}
          disabled
        />
      </View>
      <Field
        form={form}
        name="expires"
        testID={ids.editExpires}
        label={label("expiresFieldLabel")}
        placeholder={label("expiresHint")}
        keyboardType="number-pad"
        autoComplete="cc-exp"
        format={formatExpiry}
        isJudgedAtOnce={form.typed.expires === formatExpiry(ccInfo?.expires ?? "")}
      />
      <HiddenFromReplay>
        <Field
          form={form}
          name="securityCode"
          testID={ids.editSecurityCode}
          label={label("securityCodeLabel")}
          keyboardType="number-pad"
          secureTextEntry
          autoComplete="cc-csc"
          format={(typed) => typed.replace(/\D/g, "").slice(0, inputFieldsData.securityCode.maxLength)}
          trailingIcon={
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={label("securityCodeHelpLabel")}
              onPress={() => setShowsHelp(true)}
              style={styles.help}
            >
              <MyQuarvelIcons.QuestionCircle size={IconSize._MD} colorKey="iconLink" />
            </Pressable>
          }
        />
      </HiddenFromReplay>
      <Field
        form={form}
        name="zipCode"
        testID={ids.editZipCode}
        label={label("zipCodeLabel")}
        autoComplete="postal-code"
        autoCapitalize="characters"
        format={asPostalCode}
      />
      <Field
        form={form}
        name="paymentMethodName"
        testID={ids.editCreditCardPaymentMethodName}
        label={label("nicknameLabel")}
      />
      <CardCvvModal isVisible={showsHelp} onClose={() => setShowsHelp(false)} />
    </>
  );
}

export function BankAccountFields({ form, method }: FieldsProps) {
  const { label } = form;
  const { bankAccountNumber, routingNumber } = method.paymentMethodInfo?.bankInfo ?? {};
  return (
    <>
      <View testID={ids.editDisabledBankAccountFields} style={styles.fixed}>
        <TextField
          testID={ids.editBankAccountNumber}
          label={label("bankAccountNumberLabel")}
          value={dotted(bankAccountNumber)}
          disabled
        />
        <TextField
          testID={ids.editRoutingNumber}
          label={label("routingNumberLabel")}
          value={dotted(routingNumber)}
          disabled
        />
      </View>
      <Field
        form={form}
        name="paymentMethodName"
        testID={ids.editPaymentMethodName}
        label={label("nicknameLabel")}
      />
    </>
  );
}

type FieldProps = TextFieldProps & {
  form: EditForm;
  name: keyof MethodValues;
  format?: (typed: string, before: string) => string;
  /** What is wrong with a stored value is told before anybody has typed. */
  isJudgedAtOnce?: boolean;
};

function Field({ form, name, format = (typed) => typed, isJudgedAtOnce, ...field }: FieldProps) {
  const problem = form.problems[name];
  const isError = Boolean(problem && (form.wasTried || isJudgedAtOnce));
  return (
    <TextField
      value={form.typed[name]}
      onChangeText={(typed) => form.change(name, format(typed, form.typed[name]))}
      customValidation={() =>
        genericFormValidationError({ error: problem && { message: form.label(problem) } })
      }
      isError={isError}
      trailingIcon={displayErrorIcon(isError)}
      disabled={form.isSending}
      {...field}
    />
  );
}

const styles = StyleSheet.create({
  fixed: { gap: Space.sm },
  help: { width: 44, height: 44, marginRight: -10, alignItems: "center", justifyContent: "center" },
});
