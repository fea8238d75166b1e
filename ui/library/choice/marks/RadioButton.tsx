/*
 * Draws a radio button: a ring with an optional dot, and beside it an optional header and label.
 * `RadioButton` handles presses and texts and passes the remaining props to `RadioButtonCircle`,
 * which settles the colours. Neither keeps state, so a press asks the caller for a change and the
 * ring follows the next `isSelected`.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { radioButtonTestIds } from "./testIds";

type CircleProps = {
  isSelected?: boolean;
  isError?: boolean;
  /** Of the ring, selected or not; its colour gives way to that of the state. */
  customOuterCircleSelectedStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the state colour, so unlike the ring's style it can recolour the dot.
   */
  customInnerCircleStyle?: StyleProp<ViewStyle>;
};

export type RadioButtonProps = CircleProps & {
  /** Told whether it is to be selected: false for the one that was. */
  onSelected?: (isSelected: boolean) => void;
  isDisabled?: boolean;
  header?: string;
  label?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  customHeaderStyle?: StyleProp<TextStyle>;
  customLabelStyle?: StyleProp<TextStyle>;
  /** False for the mark of a row that takes the presses itself. */
  isClickable?: boolean;
};

export function RadioButton({
  onSelected,
  isDisabled = false,
  header,
  label,
  accessibilityLabel,
  style,
  customHeaderStyle,
  customLabelStyle,
  isClickable = true,
  ...circle
}: RadioButtonProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // Read from `circle` rather than taken out of it, because the ring needs the flag as well.
  const isSelected = !!circle.isSelected;
  // The caller's style comes last and may override the dimming.
  const look = [styles.row, isDisabled && styles.disabled, style];
  // An empty header and label count as missing: the text column is left out, and its left margin
  // with it.
  const content = (
    <>
      <RadioButtonCircle {...circle} />
      {(!!header || !!label) && (
        <View style={styles.texts}>
          <TextWithStyle
            text={header}
            styleName="bodyMedium"
            customStyle={[{ color: HIGH_EMPHASIS }, customHeaderStyle]}
          />
          <TextWithStyle
            text={label}
            styleName="bodySmRegular"
            customStyle={[{ color: MEDIUM_EMPHASIS }, customLabelStyle]}
          />
        </View>
      )}
    </>
  );
  // As a mark inside a row it has no handler of its own: `onSelected` is not called, and
  // `isDisabled` only dims it.
  if (!isClickable) return <View style={look}>{content}</View>;
  // Pressing a selected button reports false. Whether a choice may be cleared that way is left to
  // the caller.
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      disabled={isDisabled}
      onPress={() => onSelected?.(!isSelected)}
      accessibilityLabel={accessibilityLabel}
      testID={radioButtonTestIds.rootContainer}
      hitSlop={Spacing.S}
      style={look}
    >
      {content}
    </ChoicePressable>
  );
}

export function RadioButtonCircle({
  isSelected = false,
  isError = false,
  customOuterCircleSelectedStyle,
  customInnerCircleStyle,
}: CircleProps) {
  const { BLUE, MEDIUM_EMPHASIS, RED } = useColors();
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold();
  // An error outranks selection: with both set, ring and dot are red; with the error alone, the
  // ring is red and there is no dot.
  const stateColor = isError ? RED : BLUE;
  // The order matters. The caller's ring style can replace the neutral border and the margin,
  // while the state colour after it wins over the caller's border colour.
  return (
    <View
      testID={radioButtonTestIds.outerCircle}
      style={[
        styles.outerCircle,
        // Large letters start lower in their line.
        { marginTop: isFontFactorOverThreshold ? LineHeight.XXS : 0, borderColor: MEDIUM_EMPHASIS },
        customOuterCircleSelectedStyle,
        (isError || isSelected) && { borderColor: stateColor },
      ]}
    >
      {isSelected && (
        <View style={[styles.innerCircle, { backgroundColor: stateColor }, customInnerCircleStyle]} />
      )}
    </View>
  );
}

/**
 * The border lies inside the 24 wide ring and leaves 20, so the centred dot of 12 has 4 free on
 * each side. Its radius of 8 exceeds half its width, which still gives a full circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  disabled: { opacity: 0.5 },
  texts: { flexShrink: 1, marginLeft: Spacing.M },
  outerCircle: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 12,
  },
  innerCircle: { width: 12, height: 12, borderRadius: 8 },
});
