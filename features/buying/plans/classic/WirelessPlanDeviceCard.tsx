import { AnalyticsManager, type PageLoad } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { selectedDeviceIconSourceSelector } from "@quarvel/features/buying/choice";
import type { PlanStepParams } from "@quarvel/features/buying/names";
import { DeviceDetailsCard, getColorName } from "@quarvel/features/buying/pieces";
import { useSkeletonMultiSelector, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { View } from "react-native";

/** The phone that the plan is for. */
export function WirelessPlanDeviceCard({ analytics }: { analytics?: { pageLoad?: PageLoad } }) {
  const device = useSkeletonMultiSelector(
    ({ model, manufacturer, selectedColor, selectedCapacity }: PlanStepParams) => ({
      model,
      manufacturer,
      Color: getColorName(selectedColor),
      selectedCapacity,
    }),
  );
  const isOwnPhone = useSkeletonSelector(({ isByod }: PlanStepParams) => isByod);
  const pictureInShop = useAppSelector(selectedDeviceIconSourceSelector);
  useEffect(() => {
    if (analytics?.pageLoad) AnalyticsManager.sendRNPageLoad(analytics.pageLoad);
  }, [analytics]);
  return (
    <View style={{ padding: Spacing.M }}>
      <DeviceDetailsCard {...device} selectedDeviceIconSource={isOwnPhone ? "" : pictureInShop} />
    </View>
  );
}
