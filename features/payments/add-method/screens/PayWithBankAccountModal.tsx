/*
 * Offers the account that a bank link left in bankLink for storing and use. The outer component
 * picks the form or the failure screen, so the form's hooks run with an account at hand. The
 * account can't be edited here, hence the empty problems.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { LinkedAccount } from "@quarvel/features/payments/model";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { bankLink } from "../bank-link/linkedAccount";
import { FormStep } from "../forms/FormStep";
import { nicknameProblem } from "../forms/fieldRules";
import { StorePaymentMethodCheck } from "../forms/StorePaymentMethodCheck";
import { useMethodForm } from "../forms/useMethodForm";
import { text } from "../texts";
import { LinkFailedScreen } from "./LinkFailedScreen";

export function PayWithBankAccountModal() {
  // Read once, at the first render. Emptying or replacing bankLink later doesn't swap the form
  // under the customer, but the account has to be set before this screen opens.
  const [account] = useState(() => bankLink.value.account);
  return account ? <LinkedAccountForm {...account} /> : <LinkFailedScreen />;
}

function LinkedAccountForm({ bankName, bankAccount }: LinkedAccount) {
  const colors = useColors();
  const isNewer = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  // A number given as **5512 shows as •••• 5512; one shorter than four characters is shown whole.
  const masked = `•••• ${bankAccount.bankAccountNumber.slice(-4)}`;
  const name = `${bankName} ${masked}`.trim();
  // The bank's name with the mask is suggested as the nickname if it passes the nickname rule,
  // otherwise the mask alone. The heading below shows the full name either way.
  const form = useMethodForm({
    method: { bankAccount },
    problems: {},
    firstNickname: nicknameProblem(name) ? masked : name,
  });

  return (
    <FormStep
      footerText={text("addMethod.useAccount")}
      form={form}
      savesIn={isNewer ? "header" : "footer"}
      title={text("addMethod.payWithBankAccount")}
    >
      <View style={[styles.account, { borderColor: colors.uiContainersStroke }]}>
        <MyQuarvelIcons.Bank color={colors.iconNeutral} size={32} />
        <View style={styles.lines}>
          <Text numberOfLines={2} styleName="headingXsMedium" text={name} />
          <Text
            customStyle={{ color: colors.textBodySubtle }}
            numberOfLines={2}
            styleName="bodySmRegular"
            text={text("addMethod.linkedBy")}
          />
        </View>
      </View>
      <StorePaymentMethodCheck form={form} />
    </FormStep>
  );
}

const styles = StyleSheet.create({
  account: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    marginBottom: Space.md,
    padding: Space.md,
    borderWidth: 1,
    borderRadius: BorderRadius._16,
  },
  lines: { flex: 1, gap: Space._3Xs },
});
