/*
 * Shows the chosen phone above the plans and reports the page load. The phone comes from the
 * skeleton page's shared context, not from props.
 */
import { AnalyticsManager, type PageLoad } from "@quarvel/core/analytics";
import type { PlanStepParams } from "@quarvel/features/buying/names";
import { DeviceDetailsCard, getColorName } from "@quarvel/features/buying/pieces";
import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { View } from "react-native";

/** The phone that the plan is for. */
export function WirelessPlanDeviceCard({ analytics }: { analytics?: { pageLoad?: PageLoad } }) {
  // Renames the context's fields to the props of the details card, which are then spread onto it.
  const device = useSkeletonMultiSelector(
    ({ model, manufacturer, selectedColor, selectedCapacity, deviceIcon }: PlanStepParams) => ({
      selectedDeviceIconSource: deviceIcon,
      model,
      manufacturer,
      Color: getColorName(selectedColor),
      selectedCapacity,
    }),
  );
  // Runs after mounting and again whenever a different analytics object arrives, so a new object
  // with equal content is reported once more.
  useEffect(() => {
    if (analytics?.pageLoad) AnalyticsManager.sendRNPageLoad(analytics.pageLoad);
  }, [analytics]);
  return (
    <View style={{ padding: Spacing.M }}>
      <DeviceDetailsCard {...device} />
    </View>
  );
}
