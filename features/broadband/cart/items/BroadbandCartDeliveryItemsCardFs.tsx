/*
 * Shows deliveries of the newer shape, one section for each group, with no card around them. Each
 * section gets an arrival line as its subtitle and a list of rows made by composeListItemData.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { List } from "@quarvel/ui/design-system/list";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { type ImageSourcePropType, StyleSheet, View } from "react-native";
import { FsItemSection } from "./FsItemSection";
import { composeListItemData, useFsItemLook } from "./fsItemRow";
import type { DeliveryGroup, FsCartItem } from "./records";

export interface BroadbandCartDeliveryItemsCardFsProps {
  groupedByDateItemLists?: DeliveryGroup<FsCartItem>[];
  fallbackImage: ImageSourcePropType;
}

export function BroadbandCartDeliveryItemsCardFs(props: BroadbandCartDeliveryItemsCardFsProps) {
  const { groupedByDateItemLists = [], fallbackImage } = props;
  // Made once for all groups: a hook called inside the map would run a different number of times
  // whenever the number of groups changed.
  const look = useFsItemLook(fallbackImage);
  // No groups give an empty array, which React draws as nothing.
  return groupedByDateItemLists.map((group, index) => (
    <FsItemSection
      key={`group-${index}`}
      title={group.title}
      subtitle={<ArrivalLine {...group} />}
      legal={group.legal}
    >
      <List variant="fullWidthMenu" data={composeListItemData(group, look)} scrollEnabled={false} />
    </FsItemSection>
  ));
}

function ArrivalLine({ subtitle, estimatedDeliveryDate }: DeliveryGroup<FsCartItem>) {
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold();
  return (
    <View style={!isFontFactorOverThreshold && styles.sideBySide}>
      <Words styleName="bodySmRegular" color="textBody" text={subtitle} />
      <Words styleName="bodySmMedium" color="textLink" text={estimatedDeliveryDate} />
    </View>
  );
}

/**
 * The column gap parts the two texts on a shared row; neither text is given a space of its own.
 */
const styles = StyleSheet.create({
  sideBySide: { flexDirection: "row", flexWrap: "wrap", columnGap: Space._2Xs },
});
