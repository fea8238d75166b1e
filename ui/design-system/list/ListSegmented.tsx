/*
 * Draws rows as separate outlined cards in a list that can scroll. useList reads the selection
 * properties and returns what each row needs, the shadow goes into styles that all rows share, and
 * the rest goes to FlatList. That rest is spread last, so a caller's own renderItem or
 * keyExtractor replaces the one set here.
 */
import { BorderRadius, BorderWidth, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ListItem, type ListItemRowStyles } from "./ListItem";
import type { ListFormProps } from "./listForm";
import { getListShadowStyle, type ListShadowName } from "./listShadow";
import { keyExtractor } from "./selection";
import { useList } from "./useList";

/** Rows that stand apart. */
export function ListSegmented({
  ref,
  style,
  listStyle,
  contentContainerStyle,
  gap = Space.xs,
  ItemSeparatorComponent,
  shadow,
  ...props
}: ListFormProps) {
  const { getItemProps } = useList(props, keyExtractor, ref);
  const rowStyles = useListSegmentedItemCustomStyles(shadow);
  // FlatList takes a separator as a component type. A function made anew on each render would be a
  // new type, and React would remount the gaps; this one changes only with the gap.
  const Gap = useMemo(() => () => <View style={{ marginBottom: gap }} />, [gap]);
  // Keeps the selection properties away from FlatList; data and testID stay in the rest.
  const { selectedItemsId, setSelectedItemsId, multiple, activeItemId, onChange, ...list } = props;
  return (
    <View style={[styles.box, style]}>
      <FlatList
        keyboardShouldPersistTaps="handled"
        keyExtractor={keyExtractor}
        renderItem={({ item }) => <ListItem {...getItemProps(item)} customStyles={rowStyles} />}
        ItemSeparatorComponent={ItemSeparatorComponent ?? Gap}
        style={[styles.list, listStyle]}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        {...list}
      />
    </View>
  );
}
ListSegmented.displayName = "ListSegmented";

function useListSegmentedItemCustomStyles(shadow: ListShadowName | undefined): ListItemRowStyles {
  const borderColor = useColors("uiGenericStrokeOpaque");
  // Rows get the same style object until the border colour or the shadow changes.
  return useMemo(() => {
    const outline = { borderRadius: BorderRadius._16, borderWidth: BorderWidth.md };
    return {
      wrapper: { borderRadius: BorderRadius._16 },
      outline,
      background: { ...outline, borderColor, ...getListShadowStyle(shadow, "segmented") },
    };
  }, [borderColor, shadow]);
}

const styles = StyleSheet.create({
  // In a page of a given height the rows scroll; otherwise all of them would be drawn, far below its edge.
  box: { flexShrink: 1 },
  // Leaves the rows' shadows room inside the list, which clips them.
  list: { marginHorizontal: -Space._3Xs, marginBottom: -Space._2Xs },
  content: { marginHorizontal: Space._3Xs, marginBottom: Space._2Xs },
});
