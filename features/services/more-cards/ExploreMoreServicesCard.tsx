import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { Button, type ButtonProps } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

export interface ExploreMoreData {
  text?: string;
  variant?: ButtonProps["variant"];
  analytics?: { linkClick?: LinkClick };
}

export function ExploreMoreServicesCard({ text, variant, analytics }: ExploreMoreData) {
  if (!text) return null;

  function openShop() {
    if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
    rootNavigation.navigate(ZidaruduTabScreenName.SHOP);
  }

  return (
    <View style={{ marginHorizontal: Space.lg, marginTop: Space.sm, marginBottom: Space.lg }}>
      <Button variant={variant} label={text} onPress={openShop} />
    </View>
  );
}
