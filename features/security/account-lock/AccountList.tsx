/*
 * Draws one card for each account that generateAccountData derives from the phones in the store,
 * or a single line of text when it derives none.
 */
import { getAppSelector } from "@quarvel/core/store";
import { selectMsdbDevices } from "@quarvel/features/security/state";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { AccountCard } from "./AccountCard";
import { generateAccountData } from "./rules";
import { StepText } from "./StepTexts";
import { accountListTestIds } from "./testIds";
import { text } from "./texts";

/** The accounts as they were when the list was opened: none comes or goes beneath the customer's finger. */
export function AccountList() {
  // getAppSelector reads the store without subscribing, and the initializer runs on the first
  // render alone, so a later change in the store reaches this list only when it is mounted anew.
  const [accounts] = useState(() => Object.entries(generateAccountData(getAppSelector(selectMsdbDevices))));
  if (accounts.length === 0) return <StepText text={text("safeguard.none")} />;
  return (
    <View testID={accountListTestIds.accountList} style={{ gap: Spacing.M }}>
      {accounts.map(([ban, { ctns }]) => (
        <AccountCard key={ban} accountNumber={ban} ctnData={ctns} />
      ))}
    </View>
  );
}
