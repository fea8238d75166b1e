import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
} from "@quarvel/ui/design-system/tokens";
import { FlatList, View } from "react-native";
import { LineDivider } from "./LineDivider";
import { ListItem } from "./ListItem";
import type { ListFormProps } from "./listForm";
import { getListShadowStyle } from "./listShadow";
import { keyExtractor } from "./selection";
import { useList } from "./useList";

/** Rows in one block, which stands on a page like a card and scrolls with it. */
export function ListRounded({ ref, style, listStyle, shadow, gap, ...props }: ListFormProps) {
  const styles = useStyles();
  const { getItemProps } = useList(props, keyExtractor, ref);
  const { selectedItemsId, setSelectedItemsId, multiple, activeItemId, onChange, ...list } = props;
  return (
    <View style={[styles.block, getListShadowStyle(shadow, "rounded"), style]}>
      <FlatList
        scrollEnabled={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.rows, listStyle]}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => <ListItem {...getItemProps(item)} />}
        ItemSeparatorComponent={LineDivider}
        {...list}
      />
    </View>
  );
}
ListRounded.displayName = "ListRounded";

const useStyles = getStylesWithColorsHook((colors) => ({
  block: {
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
    ...BoxShadow.shadowSm,
  },
  // One point less than the block's, so that the rows' corners end inside its border.
  rows: { borderRadius: BorderRadius._16 - BorderWidth.md, overflow: "hidden" },
}));
