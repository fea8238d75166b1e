/*
 * Draws the device page's usage as a cluster of bubbles with a single bar and text beneath. The
 * expanded kind is held here and passed back to the cluster, so the bubbles and the bar follow the
 * same choice.
 */
import { BubbleCluster, type BubbleKind } from "@quarvel/features/home/usage-bubbles";
import { useState } from "react";
import { View } from "react-native";
import { CapacityBar, SharedUsageInfoText } from "./figures";
import { DataUsageCardTestIds as ids } from "./testIds";
import { UsageDetailsFrame } from "./UsageDetailsFrame";
import { generateBubbleClusterData, type UsageDetailsData } from "./usage";

const BUBBLE_IDS = {
  mobileData: ids.mobileDataBubble,
  hotspot: ids.hotSpotDataBubble,
  textMessages: ids.textMessageBubble,
};

export default function DataUsageV2(card: UsageDetailsData) {
  const [expanded, setExpanded] = useState<BubbleKind>();
  // With nothing expanded the bar is about mobile data. If the card lacks the chosen figure,
  // `selected` is undefined and both parts below draw nothing.
  const selected = card.figures?.[expanded ?? "mobileData"];
  return (
    <UsageDetailsFrame {...card}>
      <BubbleCluster
        testID={ids.bubble}
        testIds={BUBBLE_IDS}
        bubbles={generateBubbleClusterData(card)}
        expandedKind={expanded}
        onExpand={setExpanded}
      />
      <View testID={ids.selectedBubbleUsagePercentage}>
        <CapacityBar {...selected} />
        <SharedUsageInfoText {...selected} />
      </View>
    </UsageDetailsFrame>
  );
}
