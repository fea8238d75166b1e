/*
 * Draws a frame around its children, coloured by selection, and wraps the content in a `Touchable`
 * only when `onPress` is given. Other view properties go to the outer frame. The accessibility
 * label goes to whichever of the two a user meets: the `Touchable` if there is one, otherwise the
 * frame.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";

/**
 * Either colour may be left out; the theme's colour then fills in for that state alone.
 */
type StateColors = { selectedColor?: string; unselectedColor?: string };

export type MenuOptionsProps = Omit<ViewProps, "style" | "children"> & {
  /**
   * Handed back to `onPress` to tell which option was pressed; it is 0 when left out.
   */
  index?: number;
  isSelected?: boolean;
  onPress?: (index: number) => void;
  disabled?: boolean;
  /** Looks disabled and can still be pressed; for what is out of stock. */
  visuallyDisabled?: boolean;
  customStyle?: {
    borderColors?: StateColors;
    backgroundColors?: StateColors;
    containerStyle?: StyleProp<ViewStyle>;
    childrenWrapperStyle?: StyleProp<ViewStyle>;
  };
  children?: ReactNode;
};

/** A frame around something to choose. */
export function MenuOptions({
  index = 0,
  isSelected = false,
  onPress,
  disabled = false,
  visuallyDisabled = false,
  customStyle = {},
  children,
  accessibilityLabel,
  testID,
  ...box
}: MenuOptionsProps) {
  const { BLUE, FLOATING_CARD, GRAY_300, UTILITY_BLUE } = useColors();
  // This key reads both colour maps, so a map with only `selectedColor` gives undefined for an
  // unselected option and `??` moves on to the theme.
  const state = isSelected ? "selectedColor" : "unselectedColor";
  const content = <View style={[styles.content, customStyle.childrenWrapperStyle]}>{children}</View>;
  // Order matters in the style array: `dimmed` replaces the radius of `box`, and `containerStyle`
  // comes last, so it can override even the colours of the state.
  return (
    <View
      {...box}
      {...(!onPress && { accessibilityLabel })}
      testID={testID}
      style={[
        styles.box,
        (disabled || visuallyDisabled) && styles.dimmed,
        {
          borderColor: customStyle.borderColors?.[state] ?? (isSelected ? BLUE : GRAY_300),
          backgroundColor:
            customStyle.backgroundColors?.[state] ?? (isSelected ? UTILITY_BLUE : FLOATING_CARD),
        },
        customStyle.containerStyle,
      ]}
    >
      {onPress ? (
        <Touchable
          withoutFeedback
          accessibilityLabel={accessibilityLabel}
          isChosen={isSelected}
          testID={testID && `${testID}TouchableWithoutFeedback`}
          disabled={disabled}
          onPress={() => onPress(index)}
        >
          {content}
        </Touchable>
      ) : (
        content
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: Spacing.M,
    marginBottom: Spacing.M,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
  },
  dimmed: { borderRadius: BorderRadius.S, opacity: Opacity.M },
  content: { paddingHorizontal: Spacing.M, paddingVertical: Spacing.L },
});
