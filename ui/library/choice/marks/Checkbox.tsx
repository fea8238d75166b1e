/*
 * Draws a checkbox whose state is held by the caller. `isSelected` picks either the filled box or
 * the empty frame, and `isClickable` decides whether that box sits in a pressable or in a plain
 * view. A press only calls back; the box changes when the caller passes the new `isSelected`.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderRadius, BorderWidth, useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture } from "@quarvel/ui/icons/picture";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Rect } from "react-native-svg";
import { checkboxIconFrameOnlyTestId, checkboxRootContainerTestId, checkboxTouchableTestId } from "./testIds";

export type CheckboxProps = {
  isSelected?: boolean;
  /** False for the mark of a row that takes the presses itself. */
  isClickable?: boolean;
  /**
   * Called without arguments, so the caller works out the next state from the one it holds.
   */
  callback?: () => void;
  /**
   * Fills the ticked box only; the empty frame keeps its theme colour and the tick stays white.
   */
  color?: string;
  accessibilityLabel?: string;
  customStyle?: StyleProp<ViewStyle>;
};

export function Checkbox({
  isSelected = false,
  isClickable = true,
  callback,
  color,
  accessibilityLabel,
  customStyle,
}: CheckboxProps) {
  const frame = useDesignColors("uiFormsStrokeNeutral");
  const box = isSelected ? (
    <CheckboxSelectedIcon color={color} />
  ) : (
    <View testID={checkboxIconFrameOnlyTestId} style={[styles.frame, { borderColor: frame }]} />
  );
  // Both branches carry the same test id, but only the pressable gets the label, the role's state
  // and the callback.
  return (
    <View testID={checkboxRootContainerTestId} style={customStyle}>
      {isClickable ? (
        <ChoicePressable
          kind="checkbox"
          isOn={isSelected}
          onPress={() => callback?.()}
          accessibilityLabel={accessibilityLabel}
          testID={checkboxTouchableTestId}
          hitSlop={Spacing.S}
        >
          {box}
        </ChoicePressable>
      ) : (
        <View testID={checkboxTouchableTestId}>{box}</View>
      )}
    </View>
  );
}

export function CheckboxSelectedIcon({ color }: { color?: string }) {
  const { BLUE, WHITE } = useColors();
  return (
    <Picture canvas={SIDE}>
      <Rect width={SIDE} height={SIDE} rx={BorderRadius._4} fill={color ?? BLUE} />
      <GlyphShapes glyph={outlines.checkBold} place={[4, 4, 16]} color={WHITE} />
    </Picture>
  );
}

/**
 * Shared by the frame and the ticked picture, so ticking does not shift the layout. It must stay
 * above `styles`, which reads it while the module loads.
 */
const SIDE = 24;

const styles = StyleSheet.create({
  frame: { width: SIDE, height: SIDE, borderWidth: BorderWidth.lg, borderRadius: BorderRadius._4 },
});
