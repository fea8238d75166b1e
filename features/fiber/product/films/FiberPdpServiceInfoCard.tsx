/*
 * Lists the service info items and picks the one whose film plays. The list reports which items
 * are in view, the handler keeps the index of the last of them, and each row compares it with its
 * own, so at most one plays.
 */
import { getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";
import { useCallback, useState } from "react";
import { FlatList, type ViewToken } from "react-native";
import type { ServiceInfoCard, ServiceInfoItem } from "../records";
import { FiberPdpOfferItem } from "./FiberPdpOfferItem";

export const fiberPdpOfferItemsFlatListTestId = setTestID("fiberPdpPage", "serviceInfo", "itemsFlatList");
export const generateFiberPdpOfferItemTitleTestId = (position: number) =>
  getGeneratedTestID("fiber", "pdpOfferItem", `title_${position}`);

/**
 * An item is in view once 40 percent of it shows. It stands outside the component because FlatList
 * does not accept a changed viewabilityConfig.
 */
const ON_SCREEN = { itemVisiblePercentThreshold: 40 };
/**
 * No row has this index, so nothing plays before the first report.
 */
const NONE = -1;

/** What speaks for fiber, each with a film. The lowest one in view plays. */
export function FiberPdpServiceInfoCard({ cardData }: ServiceInfoCard) {
  const [playing, setPlaying] = useState(NONE);
  // The list does not allow another function later.
  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    // With items 1 and 2 in view, 2 plays. An empty report changes nothing, so the former choice
    // stays.
    const lowest = viewableItems.at(-1);
    if (lowest) setPlaying(lowest.index ?? NONE);
  }, []);
  const items = cardData?.serviceInfoItems ?? [];
  if (items.length === 0) return null;
  return (
    <FlatList
      testID={fiberPdpOfferItemsFlatListTestId}
      data={items}
      extraData={playing}
      keyExtractor={({ itemLabels }: ServiceInfoItem, index) => itemLabels.title || String(index)}
      renderItem={({ item, index }) => (
        <FiberPdpOfferItem
          item={item}
          titleTestId={generateFiberPdpOfferItemTitleTestId(index)}
          enableFadeInAnimation={index > 0}
          shouldPlayVideo={index === playing}
        />
      )}
      viewabilityConfig={ON_SCREEN}
      onViewableItemsChanged={onViewableItemsChanged}
      showsVerticalScrollIndicator={false}
      scrollEnabled={false}
      renderToHardwareTextureAndroid
    />
  );
}
