import { translate } from "@quarvel/core/i18n";
import { loginModule } from "@quarvel/frame/login/module";
import { LogOutReason } from "@quarvel/frame/login/types";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet } from "react-native";
import { AccountCard } from "./AccountCard";

/** The customer's accounts, and the way out. */
export function AccountScreen() {
  const { uiRibbonBackgroundGray } = useColors();
  const accounts = loginModule.getAccountInfo()?.accounts ?? [];
  return (
    <ScrollView style={{ backgroundColor: uiRibbonBackgroundGray }} contentContainerStyle={styles.page}>
      {accounts.map((account) => (
        <AccountCard key={account.ban} account={account} />
      ))}
      <Button
        variant="secondary"
        label={translate("account.signOut")}
        style={styles.signOut}
        onPress={() => loginModule.logout(LogOutReason.LOGOUT_MORE_TAB)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: Space.sm, padding: Space.lg },
  signOut: { marginTop: Space.md },
});
