import { type PriceLockupProps, PriceLockupRight } from "@quarvel/ui/design-system/price";
import { IconSize, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type TrailingIconProps = {
  color?: string;
  size?: number;
  customStyle?: StyleProp<ViewStyle>;
  /** Makes the icon a button of its own; without it a press belongs to the card. */
  onButtonPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

export type TrailingProps =
  | ({ variation?: "chevronRight" } & TrailingIconProps)
  | ({ variation: "open" } & TrailingIconProps)
  | ({ variation: "priceRight" } & Omit<PriceLockupProps, "variation">);

/** What stands at the end of a card: a chevron, an "open" icon or a price. */
export function Trailing(props: TrailingProps) {
  if (props.variation === "priceRight") {
    const { variation, ...price } = props;
    return <PriceLockupRight {...price} />;
  }
  return props.variation === "open" ? <TrailingOpen {...props} /> : <TrailingChevronRight {...props} />;
}

export function TrailingChevronRight({ color, size = IconSize._MD, testID, ...button }: TrailingIconProps) {
  const linkColor = useColors("iconLink");
  return (
    <TrailingButton {...button} testID={testID}>
      <MyQuarvelIconByName name="ChevronRight" color={color ?? linkColor} size={size} />
    </TrailingButton>
  );
}

export function TrailingOpen({
  color,
  size = IconSize._MD,
  customStyle,
  testID,
  ...button
}: TrailingIconProps) {
  const linkColor = useColors("iconLink");
  return (
    <TrailingButton {...button}>
      <MyQuarvelIconByName
        name="OpenNew"
        color={color ?? linkColor}
        size={size}
        style={customStyle}
        testID={testID}
      />
    </TrailingButton>
  );
}

type TrailingButtonProps = Pick<TrailingIconProps, "onButtonPress" | "accessibilityLabel" | "testID"> & {
  children: ReactNode;
};

function TrailingButton({ onButtonPress, accessibilityLabel, testID, children }: TrailingButtonProps) {
  if (!onButtonPress) return <View testID={testID}>{children}</View>;
  return (
    <Pressable
      testID={testID}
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

const styles = StyleSheet.create({ pressed: { opacity: Opacity._80 } });
