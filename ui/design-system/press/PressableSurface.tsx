import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useIsHeld } from "./HeldWhileSent";
import { chosenState } from "./surface";

export type PressableSurfaceProps = {
  children?: ReactNode;
  style: (pressed: boolean) => StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
  /** Without it the surface is no button. */
  onPress?: () => void;
  /** For a surface that stands for something one can choose. */
  isChosen?: boolean;
  /**
   * For a surface that holds buttons of its own: no button may lie inside another. The surface then only
   * takes touches, and a button of this name behind its content serves screen readers and keyboards.
   */
  ownButtonLabel?: string;
};

/** A card or a row that can be pressed as a whole. */
export function PressableSurface({
  children,
  style,
  disabled = false,
  testID,
  onPress,
  isChosen,
  ownButtonLabel,
}: PressableSurfaceProps) {
  const isHeld = useIsHeld();
  if (!onPress) {
    return (
      <View testID={testID} aria-disabled={disabled || undefined} style={style(false)}>
        {children}
      </View>
    );
  }
  const isOneButton = ownButtonLabel === undefined;
  const isDisabled = disabled || (isChosen !== undefined && isHeld);
  return (
    <Pressable
      testID={testID}
      accessible={isOneButton}
      accessibilityRole={isOneButton ? "button" : undefined}
      {...(isOneButton && chosenState(isChosen))}
      tabIndex={isOneButton ? undefined : -1}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => style(pressed)}
    >
      {!isOneButton && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={ownButtonLabel}
          {...chosenState(isChosen)}
          disabled={isDisabled}
          onPress={onPress}
          // Else VoiceOver presses what lies in the middle, which may be one of the other buttons.
          onAccessibilityTap={() => isDisabled || onPress()}
          style={styles.behind}
        />
      )}
      {children}
    </Pressable>
  );
}

// Its focus ring follows the corners of cards and rows.
const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill, borderRadius: BorderRadius._16, pointerEvents: "none" },
});
