/*
 * Fills the screen with a placeholder until hasFailed is set, then with an error that offers
 * retry.
 */
import { DeviceAndGroupsLanderSectionSkeleton } from "@quarvel/features/device-groups/cards";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "./texts";

/** A screen whose home is still loading, or could not be loaded. */
export function HomeNotThere({ hasFailed, retry }: { hasFailed: boolean; retry(): void }) {
  // Shared by both states. The hidden overflow below cuts off a placeholder that is taller than
  // the screen.
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ flex: 1, paddingTop: Space.lg, overflow: "hidden", backgroundColor }}>
      {hasFailed ? (
        <PageError title={text("deviceGroups.notLoaded")} onRetry={retry} />
      ) : (
        <DeviceAndGroupsLanderSectionSkeleton />
      )}
    </View>
  );
}
