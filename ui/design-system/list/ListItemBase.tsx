/*
 * Lays out a row as graphic, content and trailing elements inside one press area. The layout
 * styles come from the caller and are merged with the row's own. The row's words are gathered once
 * and serve both as the name of the press area, when the row holds controls of its own, and as the
 * fallback name of those controls.
 */
import { useMemo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ListItemContainer } from "./ListItemContainer";
import { ListItemContent, type ListItemContentItem, type ListItemContentProps } from "./ListItemContent";
import { ListItemGraphic } from "./ListItemGraphic";
import { isButton, ListItemTrailing } from "./ListItemTrailing";
import type { ListItemData } from "./listRow";

type Slot =
  | "cardContainer"
  | "graphicContainer"
  | "contentTrailingContainer"
  | "contentContainer"
  | "trailingContainer";

type LayoutStyles = Partial<Record<Slot, StyleProp<ViewStyle>>>;

type ListItemBaseProps = Pick<ListItemData, "content" | "graphic" | "trailing" | "disabled" | "onPress"> & {
  layoutStyles?: LayoutStyles;
  testID?: string;
  isSelected?: boolean;
};

/** Draws the parts of a row; the list's form says where they go. */
export function ListItemBase({
  content,
  layoutStyles = {},
  graphic,
  trailing,
  disabled = false,
  onPress,
  testID,
  isSelected,
}: ListItemBaseProps) {
  // Both arguments should be objects that outlive a render, as the sheets of `ListItem` are; a new
  // object each time makes the merge run again.
  const slots = useListItemBaseStyles(layoutStyles, styles);
  const label = contentLabel(content);
  // A row with controls inside cannot be one big button, so the container is then given the label
  // separately. `itemQuantity` counts whenever it is there, since an arbitrary node cannot be
  // asked whether it is pressed.
  const hasOwnButtons =
    !!trailing?.items?.some(isButton) ||
    !!content?.itemQuantity ||
    !!content?.items?.some(({ inputType }) => inputType === "button");

  return (
    <ListItemContainer
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      isSelected={isSelected}
      ownButtonLabel={hasOwnButtons ? label : undefined}
    >
      <View style={slots.cardContainer}>
        {graphic && (
          <View style={slots.graphicContainer}>
            <ListItemGraphic {...graphic} />
          </View>
        )}
        <View style={slots.contentTrailingContainer}>
          <View style={slots.contentContainer}>
            <ListItemContent items={content?.items} />
            {content?.itemQuantity}
          </View>
          {trailing && (
            <View style={slots.trailingContainer}>
              <ListItemTrailing items={trailing.items} rowLabel={label} />
            </View>
          )}
        </View>
      </View>
    </ListItemContainer>
  );
}

/** The layout's style of each part, then the row's own. */
export function useListItemBaseStyles(layout: LayoutStyles, own: LayoutStyles): LayoutStyles {
  // In each pair the later style wins, so the row's own `overflow` and `flexShrink` hold for the
  // graphic whatever the layout says.
  return useMemo(
    () => ({
      cardContainer: [layout.cardContainer, own.cardContainer],
      graphicContainer: [layout.graphicContainer, own.graphicContainer],
      contentTrailingContainer: layout.contentTrailingContainer,
      contentContainer: [layout.contentContainer, own.contentContainer],
      trailingContainer: [layout.trailingContainer, own.trailingContainer],
    }),
    [layout, own],
  );
}

/** What a screen reader calls the row. */
const contentLabel = ({ items = [] }: ListItemContentProps = {}) =>
  items.flatMap(wordsOf).filter(Boolean).join(", ");

/**
 * Only texts and badges have words for the label; a text "Bills" with a badge "New" gives "Bills,
 * New". Prices and buttons add nothing.
 */
const wordsOf = (item: ListItemContentItem) => {
  if (item.inputType !== "text" && item.inputType !== "badge") return [];
  // An empty `text` falls through to `children`, which count only when they are a plain string;
  // nested elements are left out.
  const words = "text" in item && item.text ? item.text : "children" in item ? item.children : undefined;
  return typeof words === "string" ? [words] : [];
};

const styles = StyleSheet.create({
  graphicContainer: { overflow: "hidden", flexShrink: 0, alignItems: "flex-start" },
});
