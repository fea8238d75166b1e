/*
 * Draws the items of a card in a column, each by the component that its inputType names. From the
 * same items it also derives the card's spoken label and whether the card holds something to
 * press, which CardBase needs before it draws the container.
 */
import { Badge, type BadgeProps } from "@quarvel/ui/design-system/badge";
import { Button, type ButtonProps } from "@quarvel/ui/design-system/button";
import { FormattedText, type FormattedTextProps, Text, type TextProps } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";

export type CardContentItem =
  | ({ inputType: "text"; color?: string } & TextProps)
  | ({ inputType: "formattedText" } & FormattedTextProps)
  | ({ inputType: "badge" } & BadgeProps)
  | ({ inputType: "button" } & ButtonProps);

/**
 * The label joins the items' texts and plain string children: "Home internet" and "Fiber 1 GIG"
 * give "Home internet, Fiber 1 GIG". Items with neither add nothing.
 */
export type CardContentProps = { items?: readonly CardContentItem[] };

/** The texts, badges and buttons of a card, one under the other. */
export function CardContent({ items = [] }: CardContentProps) {
  // The gap goes under all but the last item, so three items have two gaps.
  return items.map((item, index) => (
    <View key={index} style={[styles.item, index < items.length - 1 && styles.gap]}>
      <ContentItem {...item} />
    </View>
  ));
}

/**
 * The color comes first, so one in customStyle wins.
 */
function ColoredText({ color, customStyle, ...rest }: TextProps & { color?: string }) {
  return <Text {...rest} customStyle={[color ? { color } : undefined, customStyle]} />;
}

const inputTypesMap = { text: ColoredText, formattedText: FormattedText, badge: Badge, button: Button };

function ContentItem({ inputType, ...props }: CardContentItem) {
  // The cast admits undefined because an inputType may arrive that the map does not have; such an
  // item draws nothing, though its gap stays.
  const Item = inputTypesMap[inputType] as ComponentType<typeof props> | undefined;
  return Item ? <Item {...props} /> : null;
}

/** What a screen reader calls the card. */
export const contentLabel = ({ items = [] }: CardContentProps) =>
  items
    .flatMap((item) => ("text" in item ? [item.text] : "children" in item ? [item.children] : []))
    .filter((words) => typeof words === "string" && words !== "")
    .join(", ");

/** Buttons and links of its own. */
export const hasContentButtons = ({ items = [] }: CardContentProps) =>
  items.some(({ inputType }) => inputType === "button" || inputType === "formattedText");

/**
 * Items are as wide as their content, so a badge or button does not stretch across the card, while
 * long texts wrap at its edge.
 */
const styles = StyleSheet.create({
  item: { alignSelf: "flex-start", maxWidth: "100%" },
  gap: { marginBottom: Space.xs },
});
