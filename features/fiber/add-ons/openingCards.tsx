/*
 * Draws the two cards at the top of the add-ons pages, the title and the service address. Both
 * wrap a broadband piece, set it on the same background and, when the feature flag is on, add
 * padding where neighbouring bands overlap them.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  BroadbandAddonsServiceAddressCard,
  type BroadbandAddonsServiceAddressCardProps,
} from "@quarvel/features/broadband/add-ons";
import { BuyFlowTitleCard, type BuyFlowTitleCardProps } from "@quarvel/features/broadband/pieces";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

/** On the newer pages, the header's band reaches one cap over the page, and the first picture's two. */
const useOverlap = (caps: number) =>
  useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS") ? caps * CAP_HEIGHT : 0;

/** Above the title. */
export const TITLE_PADDING = Spacing.M + 6;

/**
 * The style comes after the record's props, so a record can't replace it. With the flag on, the
 * top padding is one cap plus `TITLE_PADDING`; with it off, `TITLE_PADDING` alone.
 */
export function FiberAddonsTitleCard(record: BuyFlowTitleCardProps) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <BuyFlowTitleCard
      {...record}
      titleStyleName="headingMdBold"
      containerStyle={{
        backgroundColor,
        paddingTop: useOverlap(1) + TITLE_PADDING,
        paddingHorizontal: Spacing.M,
        paddingBottom: Spacing.M,
      }}
    />
  );
}

/**
 * The two caps of room are padding, not margin, so the card's own background fills them behind the
 * picture's edge. With the flag off, nothing is added.
 */
export function FiberAddonsServiceAddressCard(record: BroadbandAddonsServiceAddressCardProps) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <View style={{ backgroundColor, paddingBottom: useOverlap(2) }}>
      <BroadbandAddonsServiceAddressCard {...record} />
    </View>
  );
}
