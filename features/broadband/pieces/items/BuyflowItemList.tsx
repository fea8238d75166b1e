/*
 * Stacks the items in order and closes with small print in a muted colour.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { BuyflowItem, type BuyflowItemProps } from "./BuyflowItem";

interface BuyflowItemListProps {
  itemList: BuyflowItemProps[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Small print under the items. */
  subItemsText?: string;
}

/**
 * The index in each key keeps two items with the same title apart, as in "0-Gateway" and
 * "1-Gateway". The last item has a bottom margin too, which sets it off from the small print.
 */
export function BuyflowItemList({ itemList, contentContainerStyle, subItemsText }: BuyflowItemListProps) {
  const color = useColors("MEDIUM_EMPHASIS");
  return (
    <View style={contentContainerStyle}>
      {itemList.map((item, index) => (
        <View key={`${index}-${item.title}`} style={{ marginBottom: Spacing.S }}>
          <BuyflowItem {...item} />
        </View>
      ))}
      <TextWithStyle styleName="legalRegular" text={subItemsText} customStyle={{ color }} />
    </View>
  );
}
