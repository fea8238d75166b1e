/*
 * Draws one button that leads to the account lander screen, or nothing when the card's data has no
 * button.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import type { BillsNavigationCardData } from "@quarvel/features/bills/model";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { BillsNavigationCardTestIds } from "./testIds";

export default function BillsNavigationCard({ button }: BillsNavigationCardData) {
  if (!button) return null;

  const openAccount = () => {
    // The click is reported before leaving, and only if the data brings a report to send. The
    // navigation does not depend on it.
    if (button.analytics?.linkClick) AnalyticsManager.sendRNLinkClick(button.analytics.linkClick);
    rootNavigation.navigate("accountLanderStackScreen");
  };
  return (
    <View style={styles.place}>
      <Button
        testID={BillsNavigationCardTestIds.ctaButton}
        variant="primary"
        label={button.text}
        onPress={openAccount}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: Space.xs, marginBottom: Space.xl, marginHorizontal: Space.lg },
});
