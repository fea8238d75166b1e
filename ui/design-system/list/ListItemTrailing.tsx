/*
 * Stacks the elements at the end of a row, picking a component for each by its `variation`. The
 * row's words are passed down so that a switch or an icon button has a name for screen readers.
 * `isButton` tells `ListItemBase` which elements take presses themselves, and must agree with what
 * is drawn as a control here.
 */
import { OptionalButton, type OptionalButtonProps } from "@quarvel/ui/design-system/press";
import { PriceLockupRight } from "@quarvel/ui/design-system/price";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { Toggle, type ToggleProps } from "@quarvel/ui/design-system/toggle";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg, type IconByNameProps, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ComponentProps } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type TrailingChevronProps = Pick<OptionalButtonProps, "onButtonPress" | "accessibilityLabel"> & {
  color?: string;
  size?: number;
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

type TrailingIconProps = TrailingChevronProps & Pick<IconByNameProps, "colorKey"> & { iconName: string };

/**
 * `variation` decides which props an element has. A new kind needs a case in `TrailingElement`,
 * and one in `isButton` if it is pressed in some way other than `onButtonPress`.
 */
export type ListItemTrailingElement =
  | ({ variation: "chevronRight" } & TrailingChevronProps)
  | ({ variation: "priceRight" } & ComponentProps<typeof PriceLockupRight>)
  | ({ variation: "textRight" } & TextProps)
  | ({ variation: "icon" } & TrailingIconProps)
  | ({ variation: "toggle" } & ToggleProps);

type ListItemTrailingProps = {
  items: readonly ListItemTrailingElement[];
  /** The row's words, for a switch or a button that has none of its own. */
  rowLabel?: string;
};

/** What stands at the end of a row. */
export function ListItemTrailing({ items, rowLabel }: ListItemTrailingProps) {
  // Elements stand one under the other, 2 apart, with no margin above the first. They are keyed by
  // position, as they have no id.
  return items.map((element, index) => (
    <View key={index} style={index > 0 && { marginTop: 2 }}>
      <TrailingElement element={element} rowLabel={rowLabel} />
    </View>
  ));
}

/** Elements that are pressed apart from the row. */
export const isButton = (element: ListItemTrailingElement) =>
  element.variation === "toggle" || ("onButtonPress" in element && !!element.onButtonPress);

function TrailingElement({ element, rowLabel }: { element: ListItemTrailingElement; rowLabel?: string }) {
  switch (element.variation) {
    case "chevronRight":
      // The row's words come before the spread, so an element's own `accessibilityLabel` replaces
      // them.
      return <ListItemTrailingChevronRight accessibilityLabel={rowLabel} {...element} />;
    case "priceRight":
      return <PriceLockupRight {...element} />;
    case "textRight": {
      // `variation` only picks the case and is kept away from `Text`.
      const { variation, ...text } = element;
      return <Text {...text} />;
    }
    case "icon":
      return <ListItemTrailingIcon accessibilityLabel={rowLabel} {...element} />;
    case "toggle":
      return (
        <ListItemTrailingToggle accessibilityLabel={element.title ? undefined : rowLabel} {...element} />
      );
    // Content with a variation unknown here draws nothing instead of failing.
    default:
      return null;
  }
}

function ListItemTrailingChevronRight({
  color,
  size = IconSize._MD,
  customStyle,
  testID,
  ...button
}: TrailingChevronProps) {
  // Without `onButtonPress` a press on the chevron goes to the row. A given `color` drops the
  // colour key; otherwise the key is "iconLink".
  return (
    <OptionalButton {...button}>
      <ChevronRightSvg
        size={size}
        color={color}
        colorKey={color ? undefined : "iconLink"}
        style={customStyle}
        testID={testID}
      />
    </OptionalButton>
  );
}

function ListItemTrailingIcon({
  iconName,
  size = IconSize._MD,
  color,
  colorKey,
  customStyle,
  testID,
  ...button
}: TrailingIconProps) {
  // Unlike the chevron, the icon has no default colour key: both colour props are passed on as
  // they came.
  return (
    <OptionalButton {...button}>
      <MyQuarvelIconByName
        name={iconName}
        size={size}
        color={color}
        colorKey={colorKey}
        style={customStyle}
        testID={testID}
      />
    </OptionalButton>
  );
}

/**
 * The fixed props stand after the spread and win over the caller's: even with `hasLabel: true` no
 * text is drawn, since the row already shows the words.
 */
const ListItemTrailingToggle = (props: ToggleProps) => (
  <View style={styles.toggle}>
    <Toggle {...props} variation="default" hasLabel={false} />
  </View>
);

const styles = StyleSheet.create({
  toggle: { alignItems: "center", justifyContent: "center" },
});
