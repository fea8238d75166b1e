/*
 * Shows the classic delivery card, with one block for each delivery group. The card turns the
 * items of a group into rows, choosing their fallback pictures on the way, and passes the rest of
 * the group on unchanged. The block then draws the title, the arrival line, the rows and the legal
 * text.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { BuyflowItemList, type BuyflowItemProps } from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { resolveFallbackImage } from "./assets";
import { toBuyflowItem } from "./buyflowItem";
import type { CartItem, DeliveryGroup, ItemFallbackImageResolver } from "./records";

export interface BroadbandCartDeliveryItemsCardProps {
  groupedByDateItemLists?: DeliveryGroup<CartItem>[];
  itemFallbackImageResolver?: ItemFallbackImageResolver;
}

/** What will be shipped, by the day on which it arrives. */
export function BroadbandCartDeliveryItemsCard(props: BroadbandCartDeliveryItemsCardProps) {
  const { groupedByDateItemLists = [], itemFallbackImageResolver } = props;
  const styles = useStyles();
  // The key joins position and title, so two groups that are both called "Your equipment" stay
  // apart as 0-Your equipment and 1-Your equipment.
  return (
    <View style={styles.card}>
      {groupedByDateItemLists.map(({ items = [], ...group }, index) => (
        <DeliveryItemList
          key={`${index}-${group.title}`}
          {...group}
          itemList={items.map((item) =>
            toBuyflowItem(item, resolveFallbackImage(item.itemType, itemFallbackImageResolver)),
          )}
        />
      ))}
    </View>
  );
}

/**
 * The items are left out because the card has already made rows of them, so their type doesn't
 * matter here and never will do.
 */
interface DeliveryItemListProps extends Omit<DeliveryGroup<never>, "items"> {
  itemList: BuyflowItemProps[];
}

/**
 * The font factor over which the subtitle and the date stand one above the other.
 */
const STACKED_ABOVE = 1.4;

/**
 * The arrival line needs both of its texts: "Arrives by" without a date shows neither. The space
 * after the subtitle is what parts the two when they share a row, as that row's style has no gap.
 */
function DeliveryItemList(props: DeliveryItemListProps) {
  const { title, subtitle, estimatedDeliveryDate, itemList, legal } = props;
  const styles = useStyles();
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold(STACKED_ABOVE);
  return (
    <View>
      <TextWithStyle
        styleName="headingBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.title}
      />
      {!!subtitle && !!estimatedDeliveryDate && (
        <View style={!isFontFactorOverThreshold && styles.sideBySide}>
          <TextWithStyle styleName="bodySmRegular" text={`${subtitle} `} customStyle={styles.title} />
          <TextWithStyle styleName="bodySmMedium" text={estimatedDeliveryDate} customStyle={styles.title} />
        </View>
      )}
      <BuyflowItemList itemList={itemList} subItemsText={legal} contentContainerStyle={styles.items} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.L, padding: Spacing.M, backgroundColor: colors.BACKGROUND },
  title: { color: colors.HIGH_EMPHASIS },
  sideBySide: { flexDirection: "row", flexWrap: "wrap" },
  items: { marginTop: Spacing.M },
}));
