/*
 * Shows the phone that the extras are for, with one layout and two sources. For an upgrade the
 * details come with the card's own data, while for a new line they are picked from the page's
 * state, which the earlier steps have filled. Both cards report their page load through the same
 * effect.
 */
import { AnalyticsManager, type PageLoad } from "@quarvel/core/analytics";
import { DeviceDetailsCard, getColorName } from "@quarvel/features/buying/pieces";
import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { View } from "react-native";
import type { AddOnsPageState } from "../addOns";

interface DeviceCardProps {
  data?: AddOnDeviceCardData;
  analytics?: { pageLoad?: PageLoad };
}

export interface AddOnDeviceCardData {
  productDisplayName?: string;
  imageUrl?: string;
  color?: string;
  capacity?: string;
}

/** The phone of an upgrade, as the back end describes it. */
export function AddOnDeviceCard({ data = {}, analytics }: DeviceCardProps) {
  useCardPageLoad(analytics?.pageLoad);
  // The defaults stand in for fields that are undefined; a null would pass through them.
  const { productDisplayName = "", imageUrl = "", color = "", capacity = "" } = data;
  return (
    <View style={INSET}>
      <DeviceDetailsCard
        selectedDeviceIconSource={imageUrl}
        selectedCapacity={capacity}
        Color={color}
        model={productDisplayName}
      />
    </View>
  );
}

/** The phone of a new line, as the customer has put it together. */
export function AddOnAllDeviceCard({ analytics }: Pick<DeviceCardProps, "analytics">) {
  // Nothing is taken from the card's data here: picture, model and color are those handed over by
  // the steps before.
  const device = useSkeletonMultiSelector(
    ({ model, manufacturer, selectedColor, selectedCapacity, deviceIcon }: AddOnsPageState) => ({
      selectedDeviceIconSource: deviceIcon,
      model,
      manufacturer,
      Color: getColorName(selectedColor),
      selectedCapacity,
    }),
  );
  useCardPageLoad(analytics?.pageLoad);
  return (
    <View style={INSET}>
      <DeviceDetailsCard {...device} />
    </View>
  );
}

function useCardPageLoad(pageLoad: PageLoad | undefined) {
  // Runs after the first render and again only when `pageLoad` is another object, so drawing the
  // card again with the same one reports nothing twice.
  useEffect(() => {
    if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad);
  }, [pageLoad]);
}

const INSET = { padding: Spacing.M };
