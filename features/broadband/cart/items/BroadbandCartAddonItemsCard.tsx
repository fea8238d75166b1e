/*
 * Shows a cart's add-ons as a titled list, from either of the two item shapes. Items that carry a
 * cost are handed to the list as they are; classic ones are mapped to rows first, with a local
 * picture chosen by item type.
 */
import { isRecord } from "@quarvel/core/utils/pure";
import { BuyflowItemList, type BuyflowItemProps } from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { resolveAddonFallbackImage } from "./assets";
import { toBuyflowItem } from "./buyflowItem";
import type { CartItem, FsCartItem } from "./records";

interface BroadbandCartAddonItemsCardProps {
  title: string;
  items?: CartItem[] | FsCartItem[];
}

/**
 * The record check comes first because "in" throws on a value that is not an object. Only the key
 * is asked for, so a cost of undefined counts too.
 */
export const isFiberCartAddonFsItem = (item: unknown): item is FsCartItem => isRecord(item) && "cost" in item;

/**
 * The first item decides for the whole list, so the two shapes must not be mixed.
 */
function toItemList([first, ...others]: readonly (CartItem | FsCartItem)[]): BuyflowItemProps[] {
  // Without this check an empty list would become [undefined], and the mapping would fail on it.
  const items = first ? [first, ...others] : [];
  if (isFiberCartAddonFsItem(first)) return items;
  return (items as CartItem[]).map((item) => toBuyflowItem(item, resolveAddonFallbackImage(item.itemType)));
}

/** The add-ons in the cart; nothing without any. */
export function BroadbandCartAddonItemsCard({ title, items = [] }: BroadbandCartAddonItemsCardProps) {
  // Has to run before the early return, since hooks must be called in the same order on each
  // render.
  const styles = useStyles();
  const itemList = toItemList(items);
  if (itemList.length === 0) return null;
  return (
    <View style={styles.card}>
      <TextWithStyle
        styleName="headingBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.title}
      />
      <BuyflowItemList itemList={itemList} contentContainerStyle={styles.items} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { paddingBottom: Spacing.L + Spacing["7XL"], backgroundColor: colors.BACKGROUND },
  title: { margin: Spacing.M, color: colors.HIGH_EMPHASIS },
  items: { paddingHorizontal: Spacing.M },
}));
