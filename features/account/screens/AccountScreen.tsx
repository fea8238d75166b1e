/*
 * Shows the signed-in customer's accounts as a list, then a way to the notification settings and a
 * sign-out button. The accounts are read from the login module during render and turned into rows
 * by accountRows. That read is a plain call, so the screen relies on the login state hook to
 * render again when the login changes.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LogOutReason } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Card } from "@quarvel/ui/design-system/card";
import { List } from "@quarvel/ui/design-system/list";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet } from "react-native";
import { text } from "../texts";
import { accountRows } from "./accountRows";

/** The customer's accounts, and the way out. */
export default function AccountScreen() {
  const { uiRibbonBackgroundGray } = useColors();
  // Another customer's accounts come with another sign-in.
  loginModule.useLoginState();
  // Without account info the list is empty and is left out, while the notification card and the
  // sign-out button stay.
  const accounts = loginModule.getAccountInfo()?.accounts ?? [];
  return (
    <ScrollView style={{ backgroundColor: uiRibbonBackgroundGray }} contentContainerStyle={styles.page}>
      {accounts.length > 0 && <List variant="rounded" data={accountRows(accounts)} />}
      <Card
        size="small"
        graphic={{ variation: "icon", iconName: "Bell" }}
        content={{
          items: [{ inputType: "text", text: text("account.notifications"), styleName: "bodyBaseMedium" }],
        }}
        trailing={{ variation: "chevronRight" }}
        onPress={() => rootNavigation.navigate("NotificationSettings")}
      />
      <Button
        variant="secondary"
        label={text("account.signOut")}
        onPress={() => loginModule.logout(LogOutReason.LOGOUT_MORE_TAB)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: Space.lg, padding: Space.lg },
});
