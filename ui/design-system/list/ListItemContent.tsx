/*
 * Stacks a row's content items, picking the component for each by its `inputType` and handing it
 * the remaining props.
 */
import { Badge, type BadgeProps } from "@quarvel/ui/design-system/badge";
import { Button, type ButtonProps } from "@quarvel/ui/design-system/button";
import { PriceLockup, type PriceLockupProps } from "@quarvel/ui/design-system/price";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

export type ListItemContentItem =
  | ({ inputType: "text" } & TextProps)
  | ({ inputType: "button" } & ButtonProps)
  | ({ inputType: "badge" } & BadgeProps)
  | ({ inputType: "priceLockup" } & PriceLockupProps);

export type ListItemContentProps = {
  items?: readonly ListItemContentItem[];
  /** Drawn under the items. */
  itemQuantity?: ReactNode;
};

/** The texts, buttons, badges and prices of a row, one under the other. */
export function ListItemContent({ items = [] }: Pick<ListItemContentProps, "items">) {
  // Items have no id, so the index is the key: after a reorder, state inside an item stays with
  // the position. The first item gets no margin, so space appears only between items.
  return items.map((item, index) => (
    <View key={index} style={index > 0 && { marginTop: Space._3Xs }}>
      <ContentItem {...item} />
    </View>
  ));
}

function ContentItem({ inputType, ...props }: ListItemContentItem) {
  // Taking `inputType` off the props breaks their link to the union, hence the casts.
  switch (inputType) {
    case "text":
      return <Text {...(props as TextProps)} />;
    case "button":
      return <Button {...(props as ButtonProps)} />;
    case "badge":
      return <Badge {...(props as BadgeProps)} />;
    case "priceLockup":
      return <PriceLockup {...(props as PriceLockupProps)} />;
    // An unknown type draws nothing, but its wrapper and margin remain.
    default:
      return null;
  }
}
