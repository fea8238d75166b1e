import { Opacity, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";

export type OptionalButtonProps = {
  /** Without it a press is a press on what lies behind. */
  onButtonPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

/** An icon in a card or a row, which may be a button of its own. */
export function OptionalButton({ onButtonPress, accessibilityLabel, testID, children }: OptionalButtonProps) {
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
