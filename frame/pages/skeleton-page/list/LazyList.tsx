import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { createContext, type Ref, useContext, useMemo } from "react";
import { type CellRendererProps, FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import { keysOf, type ListRow } from "./sections";
import type { ListManagerOptions } from "./useListManager";
import { useListSections } from "./useListSections";
import { useListTopPaddingStyle } from "./useListTopPaddingStyle";
import { useScrollUnderHeader } from "./useScrollUnderHeader";

type OwnProps =
  "data" | "renderItem" | "keyExtractor" | "viewabilityConfigCallbackPairs" | "onViewableItemsChanged";

export interface LazyListProps extends Omit<FlatListProps<ListRow>, OwnProps> {
  rows: ListRow[];
  renderItem: ReturnType<typeof useListSections>["renderItemProp"];
  viewabilityConfigCallbackPairs: FlatListProps<ListRow>["viewabilityConfigCallbackPairs"];
  /** Off, all cards are drawn and fetched at once instead of as the customer scrolls. */
  enableScrollLoading?: boolean;
  ref?: Ref<FlatList<ListRow>>;
}

const FIRST_ROWS = 10;

/** A change of one row leaves the others as they are. The list knows this property, its types do not. */
const ONLY_CHANGED_ROWS = { strictMode: true };

/** The rows of a page, drawn as far as the customer has scrolled. */
export function LazyList({
  rows,
  enableScrollLoading = true,
  contentContainerStyle,
  onScroll,
  ...rest
}: LazyListProps) {
  const keys = useMemo(() => keysOf(rows), [rows]);
  const topPadding = useListTopPaddingStyle();
  const bottomPadding = useBottomPaddingStyle();
  const followScroll = useScrollUnderHeader(onScroll);
  return (
    <RowCountContext value={rows.length}>
      <FlatList
        keyboardShouldPersistTaps="handled"
        initialNumToRender={enableScrollLoading ? FIRST_ROWS : rows.length}
        maxToRenderPerBatch={5}
        windowSize={7}
        {...ONLY_CHANGED_ROWS}
        disableVirtualization={!enableScrollLoading}
        CellRendererComponent={Cell}
        {...rest}
        onScroll={followScroll}
        data={rows}
        keyExtractor={(_row, index) => keys[index] ?? String(index)}
        contentContainerStyle={[styles.content, topPadding, bottomPadding, contentContainerStyle]}
      />
    </RowCountContext>
  );
}

const RowCountContext = createContext(0);

/** Offers the last card what is left of the page. */
function Cell({ cellKey, index, item, style, ...cell }: CellRendererProps<ListRow>) {
  const isLast = index === useContext(RowCountContext) - 1;
  return <View {...cell} style={[style, isLast && styles.last]} />;
}

// What stands in place of the cards fills the page.
const styles = StyleSheet.create({ content: { flexGrow: 1 }, last: { flexGrow: 1 } });

export type LazyListWrapperProps = ListManagerOptions &
  Omit<LazyListProps, "rows" | "renderItem" | "viewabilityConfigCallbackPairs">;

/** A page's list from its cards: sections, what is in view and what follows from it. */
export function LazyListWrapper(props: LazyListWrapperProps) {
  const { data, renderItem, getRenderItem, onViewableItemsChanged, ...rest } = props;
  const list = useListSections({ data, renderItem, getRenderItem, onViewableItemsChanged });
  return (
    <LazyList
      {...rest}
      rows={list.sectionsItems}
      renderItem={list.renderItemProp}
      viewabilityConfigCallbackPairs={list.viewabilityConfigCallbackPairs}
    />
  );
}
