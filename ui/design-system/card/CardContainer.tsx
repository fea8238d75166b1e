import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Opacity,
} from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";

export type CardContainerProps = {
  children?: ReactNode;
  disabled?: boolean;
  testID?: string;
  onPress?: () => void;
  /**
   * For a card that holds buttons of its own: no button may lie inside another. The card then only takes
   * touches, and a button of this name behind its content serves screen readers and keyboards.
   */
  ownButtonLabel?: string;
};

/** The surface of a card. */
export function CardContainer({
  children,
  disabled = false,
  testID,
  onPress,
  ownButtonLabel,
}: CardContainerProps) {
  const styles = useStyles();
  if (!onPress) {
    return (
      <View
        testID={testID}
        aria-disabled={disabled || undefined}
        style={[styles.card, disabled && styles.disabled]}
      >
        {children}
      </View>
    );
  }
  const isOneButton = ownButtonLabel === undefined;
  return (
    <Pressable
      testID={testID}
      accessible={isOneButton}
      accessibilityRole={isOneButton ? "button" : undefined}
      tabIndex={isOneButton ? undefined : -1}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.card, disabled && styles.disabled, pressed && styles.pressed]}
    >
      {!isOneButton && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={ownButtonLabel}
          disabled={disabled}
          onPress={onPress}
          style={styles.behind}
        />
      )}
      {children}
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    backgroundColor: colors.uiContainersNested,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    ...BoxShadow.shadowSm,
  },
  disabled: { opacity: Opacity._60 },
  pressed: { opacity: Opacity._80 },
  behind: { ...StyleSheet.absoluteFill, borderRadius: BorderRadius._16, pointerEvents: "none" },
}));
