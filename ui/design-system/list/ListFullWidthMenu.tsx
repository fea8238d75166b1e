/*
 * Draws the rows in a `FlatList`, which renders them in batches as the user scrolls. `useList`
 * turns each row into the props of a `ListItem`, while the handle changes the selection only
 * through the owner's callbacks.
 */
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { useImperativeHandle, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ListItem } from "./ListItem";
import type { ListFormProps } from "./listForm";
import { keyExtractor } from "./selection";
import { useList } from "./useList";

const ROW_STYLES = { wrapper: { borderRadius: BorderRadius._16 } };
const NO_ITEM = { id: "", data: { content: { items: [] } } };

/** Menu rows from edge to edge. */
export function ListFullWidthMenu({ ref, style, listStyle, ...props }: ListFormProps) {
  const { getItemProps } = useList(props, keyExtractor);
  const flatList = useRef<FlatList>(null);
  // Takes out what is not meant for `FlatList`. The rest is spread last and so wins over the props
  // set here.
  const { selectedItemsId, setSelectedItemsId, multiple, activeItemId, onChange, gap, shadow, ...list } =
    props;

  // Without a dependency list the handle is renewed on each render, so it calls the owner's latest
  // callbacks.
  useImperativeHandle(ref, () => ({
    scrollToOffset: (target) => flatList.current?.scrollToOffset(target),
    // Only tells the owner; the rows stay selected until it changes `selectedItemsId`.
    clear: () => void onChange?.([], NO_ITEM, false),
    selectItems: (ids) => setSelectedItemsId?.(ids),
    deselectItems: (ids) => setSelectedItemsId?.((before) => before.filter((id) => !ids.includes(id))),
  }));

  return (
    <View style={[styles.box, style]}>
      <FlatList
        ref={flatList}
        style={listStyle}
        keyboardShouldPersistTaps="handled"
        keyExtractor={keyExtractor}
        renderItem={({ item }) => <ListItem {...getItemProps(item)} customStyles={ROW_STYLES} />}
        {...list}
      />
    </View>
  );
}
ListFullWidthMenu.displayName = "ListFullWidth";

// In a page of a given height the rows scroll.
const styles = StyleSheet.create({ box: { flexShrink: 1 } });
