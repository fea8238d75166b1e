import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  BroadbandAddonsServiceAddressCard,
  type BroadbandAddonsServiceAddressCardProps,
} from "@quarvel/features/broadband/add-ons";
import { BuyFlowTitleCard, type BuyFlowTitleCardProps } from "@quarvel/features/broadband/pieces";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

/** The header's band above and the first picture's below reach so far over what stands between them. */
const useOverlap = () => (useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS") ? 2 * CAP_HEIGHT : 0);

export function FiberAddonsTitleCard(record: BuyFlowTitleCardProps) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <BuyFlowTitleCard
      {...record}
      titleStyleName="headingMdBold"
      containerStyle={{
        backgroundColor,
        paddingTop: useOverlap() + Spacing.M + 6,
        paddingHorizontal: Spacing.M,
        paddingBottom: Spacing.M,
      }}
    />
  );
}

export function FiberAddonsServiceAddressCard(record: BroadbandAddonsServiceAddressCardProps) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <View style={{ backgroundColor, paddingBottom: useOverlap() }}>
      <BroadbandAddonsServiceAddressCard {...record} />
    </View>
  );
}
