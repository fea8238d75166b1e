import { BorderWidth, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { ListItemBase } from "./ListItemBase";
import { ListItemLegal } from "./ListItemLegal";
import type { ListItemData, ListRow } from "./listRow";
import { useListItemAnimatedStyles } from "./useListItemAnimatedStyles";

/** What a list's form adds to its rows. */
export type ListItemRowStyles = {
  wrapper?: StyleProp<ViewStyle>;
  outline?: StyleProp<ViewStyle>;
  background?: StyleProp<ViewStyle>;
};

export type ListItemProps = {
  item: ListRow;
  /** Selects the row; rows of a list without selection have none. */
  onPress?: () => void;
  isSelected?: boolean;
  /** Outlined without being selected. */
  active?: boolean;
  testID?: string;
  customStyles?: ListItemRowStyles;
};

/** One row of a list; it is drawn again only when something about it changes. */
export const ListItem = memo(function ListItem({
  item,
  onPress,
  isSelected = false,
  active = false,
  testID,
  customStyles = {},
}: ListItemProps) {
  const { content, graphic, trailing, legal, disabled, onPress: onRowPress } = item.data;
  const { background } = useListItemAnimatedStyles(isSelected, active);
  // Rows of a block or a menu lie on its ground; only a marked one stands out.
  const hasPlate = !!customStyles.background || isSelected || active;
  const isStacked = useIsTextLarge() && !!trailing?.items.some(hasWords);

  const press = () => {
    onPress?.();
    onRowPress?.();
  };

  return (
    <View style={customStyles.wrapper}>
      {hasPlate && (
        <Animated.View
          style={[
            styles.plate,
            customStyles.wrapper,
            customStyles.outline,
            customStyles.background,
            background,
          ]}
        />
      )}
      <ListItemBase
        content={content}
        graphic={graphic}
        trailing={trailing}
        disabled={disabled}
        onPress={onPress || onRowPress ? press : undefined}
        // A row that only leads somewhere is no choice.
        isSelected={onPress ? isSelected : isSelected || undefined}
        testID={testID}
        layoutStyles={isStacked ? stacked : sideBySide}
      />
      {legal && <ListItemLegal {...legal} />}
    </View>
  );
});

/** With large text words stand under the content; icons and switches stay beside it. */
const hasWords = ({ variation }: NonNullable<ListItemData["trailing"]>["items"][number]) =>
  variation === "textRight" || variation === "priceRight";

const styles = StyleSheet.create({ plate: { ...StyleSheet.absoluteFill, borderWidth: BorderWidth.md } });

const row = {
  cardContainer: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: 56,
    paddingVertical: Space.sm,
    paddingHorizontal: Space.md,
  },
} as const;

const sideBySide = StyleSheet.create({
  ...row,
  contentTrailingContainer: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.sm },
  contentContainer: { flex: 1 },
  trailingContainer: { flexShrink: 0, maxWidth: "60%", alignItems: "flex-end" },
});

const stacked = StyleSheet.create({
  ...row,
  contentTrailingContainer: { flex: 1, gap: Space._2Xs },
  contentContainer: {},
  trailingContainer: { alignItems: "flex-start" },
});
