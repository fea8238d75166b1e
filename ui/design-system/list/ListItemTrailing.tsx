import { PriceLockupRight } from "@quarvel/ui/design-system/price";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { Toggle, type ToggleProps } from "@quarvel/ui/design-system/toggle";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg, type IconByNameProps, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ComponentProps, ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type ButtonPart = {
  /** Makes the icon a button of its own; otherwise a press on it is a press on the row. */
  onButtonPress?: () => void;
  accessibilityLabel?: string;
};

type TrailingChevronProps = ButtonPart & {
  color?: string;
  size?: number;
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

type TrailingIconProps = TrailingChevronProps & Pick<IconByNameProps, "colorKey"> & { iconName: string };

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
      return <ListItemTrailingChevronRight accessibilityLabel={rowLabel} {...element} />;
    case "priceRight":
      return <PriceLockupRight {...element} />;
    case "textRight": {
      const { variation, ...text } = element;
      return <Text {...text} />;
    }
    case "icon":
      return <ListItemTrailingIcon accessibilityLabel={rowLabel} {...element} />;
    case "toggle":
      return (
        <ListItemTrailingToggle accessibilityLabel={element.title ? undefined : rowLabel} {...element} />
      );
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
  return (
    <TrailingButton {...button}>
      <ChevronRightSvg
        size={size}
        color={color}
        colorKey={color ? undefined : "iconLink"}
        style={customStyle}
        testID={testID}
      />
    </TrailingButton>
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
  return (
    <TrailingButton {...button}>
      <MyQuarvelIconByName
        name={iconName}
        size={size}
        color={color}
        colorKey={colorKey}
        style={customStyle}
        testID={testID}
      />
    </TrailingButton>
  );
}

function TrailingButton({
  onButtonPress,
  accessibilityLabel,
  children,
}: ButtonPart & { children: ReactNode }) {
  if (!onButtonPress) return children;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={Space.sm}
      onPress={onButtonPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {children}
    </Pressable>
  );
}

const ListItemTrailingToggle = (props: ToggleProps) => (
  <View style={styles.toggle}>
    <Toggle {...props} variation="default" hasLabel={false} />
  </View>
);

const styles = StyleSheet.create({
  pressed: { opacity: Opacity._80 },
  toggle: { alignItems: "center", justifyContent: "center" },
});
