/*
 * Lets the customer type a bank account by hand. The typed values are local state; on each render
 * they go to useMethodForm together with their problems, and its result drives the fields, the
 * storing choice and the step around them. Titles and length limits come from the page data in the
 * store, with the app's own texts where a title is missing.
 */
import { useAppSelector } from "@quarvel/core/store";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { BankAccountType, BankAccountTypes, type TypedBankAccount } from "@quarvel/features/payments/model";
import { bankAccountFormPageSelector } from "@quarvel/features/payments/state";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type CheckNumber, CheckNumberHelp } from "../forms/CheckNumberHelp";
import { Field } from "../forms/Field";
import { FormStep } from "../forms/FormStep";
import { bankAccountNumberProblem, digitsOf, routingNumberProblem } from "../forms/fieldRules";
import { RadioButtonGroup } from "../forms/RadioButtonGroup";
import { StorePaymentMethodCheck } from "../forms/StorePaymentMethodCheck";
import { useMethodForm } from "../forms/useMethodForm";
import { text } from "../texts";

/**
 * Checking is set from the start, so the account type needs no entry among the problems below.
 */
const EMPTY: TypedBankAccount = {
  accountType: BankAccountType.CHECKING,
  routingNumber: "",
  bankAccountNumber: "",
};

export function BankAccountFormScreen() {
  const page = useAppSelector(bankAccountFormPageSelector);
  const [bankAccount, setBankAccount] = useState(EMPTY);
  // Merges into the state as it stands when the update runs, so two changes in one batch both
  // survive.
  const change = (part: Partial<TypedBankAccount>) => setBankAccount((before) => ({ ...before, ...part }));
  const form = useMethodForm({
    method: { bankAccount },
    problems: {
      routingNumber: routingNumberProblem(bankAccount.routingNumber),
      bankAccountNumber: bankAccountNumberProblem(bankAccount.bankAccountNumber),
    },
  });

  // Gathers what the two number fields share; `name` is the key in the state, the page data, the
  // texts and the help alike. A maxLength that is missing, null or "0" turns into undefined, and
  // slice then keeps all digits. With "9", an entry of 021 000 0211 becomes 0210000211 and is cut
  // to 021000021.
  const field = (name: CheckNumber) => ({
    ...form.field(name),
    label: page?.[name]?.fieldTitle || text(`addMethod.${name}`),
    trailingIcon: <CheckNumberHelp number={name} />,
    keyboardType: "number-pad" as const,
    autoComplete: "off" as const,
    value: bankAccount[name],
    // Cut after the blanks of a pasted number have gone.
    onChangeText: (entry: string) =>
      change({ [name]: digitsOf(entry).slice(0, Number(page?.[name]?.maxLength) || undefined) }),
    testID: getGeneratedTestID(name, "AddBankAccountForm"),
  });

  return (
    <FormStep form={form} savesIn="footer" title={text("addMethod.bankTitle")}>
      <RadioButtonGroup
        disabled={form.isSending}
        onSelect={(accountType) => change({ accountType })}
        radioButtons={BankAccountTypes.map(({ type }) => ({ value: type, label: text(`addMethod.${type}`) }))}
        selected={bankAccount.accountType}
        title={text("addMethod.accountType")}
      />
      <HiddenFromReplay>
        <View style={styles.fields}>
          <Field {...field("routingNumber")} />
          <Field {...field("bankAccountNumber")} />
        </View>
      </HiddenFromReplay>
      <StorePaymentMethodCheck form={form} />
    </FormStep>
  );
}

const styles = StyleSheet.create({ fields: { gap: Space.xs, paddingVertical: Space.md } });
