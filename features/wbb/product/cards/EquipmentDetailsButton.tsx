/*
 * Draws a button for each info item that the cached feed lists for the product page, and nothing
 * when it lists none. A press reports a click and then opens the info screen.
 */
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useCachedWbbFeed } from "@quarvel/features/wbb/feed";
import { type PdpInfoItem as InfoItem, WbbStackScreenName } from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { createEquipmentDetailsLinkClickAnalyticIDs } from "../analyticsIds";
import { productTestIds } from "../testIds";

/**
 * One shared array, so the selector gives the same reference whenever the feed has no items. A
 * fresh `[]` would look like a change to a hook that compares results by identity.
 */
const NO_ITEMS: InfoItem[] = [];

/** The ways to what there is to know about the product. */
export function EquipmentDetailsButton() {
  const items = useCachedWbbFeed(({ labels }) => labels?.productDetailsPage?.wbbPdpInfoItems ?? NO_ITEMS);
  if (items.length === 0) return null;
  return (
    <View style={styles.buttons}>
      {items.map(({ title, data }, index) => (
        <PdpInfoItem key={title} title={title} pdpInfoData={data} index={index} />
      ))}
    </View>
  );
}

/**
 * These props are passed on whole as the route's parameters. `ProductDetailsInfoPage` reads
 * `pdpInfoData` and `index` from them, so a field renamed here must be renamed there, too.
 */
interface PdpInfoItemProps {
  title: string;
  pdpInfoData: InfoItem["data"];
  index: number;
}

function PdpInfoItem(props: PdpInfoItemProps) {
  const { linkClick } = useWbbAnalytics();

  function open() {
    linkClick(createEquipmentDetailsLinkClickAnalyticIDs());
    rootNavigation.navigate(WbbStackScreenName.WBB_PDP_INFO, props);
  }

  return (
    <Button
      variant="secondary"
      size="small"
      testID={productTestIds.PdpInfoItemTestId}
      label={props.title}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({ buttons: { gap: Space.sm, paddingTop: Space.sm } });
