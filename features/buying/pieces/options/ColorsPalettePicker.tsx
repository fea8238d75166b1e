/*
 * Draws a row of round color swatches that scrolls sideways, and tells the parent the index of the
 * one pressed. The picker keeps no state: the ring moves only when the parent passes another
 * `selectedColor`. `ColorPickerOption` is a single swatch and can also be used without the row.
 */
import { chosenState } from "@quarvel/ui/design-system/press";
import { BorderWidth, getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { type AccessibilityState, Pressable, ScrollView, StyleSheet, View } from "react-native";

interface PaletteColor {
  /** "#2F6F96" */
  htmlColor: string;
  /**
   * Read out by screen readers as the swatch's label; it isn't shown.
   */
  colorName?: string;
}

interface ColorsPalettePickerProps {
  colors: PaletteColor[];
  /** One of the `htmlColor`s. */
  selectedColor?: string;
  /**
   * The index counts in `colors` as passed, so the parent has to look it up in the same order.
   */
  onColorSelected: (index: number) => void;
  testID?: string;
}

/** The colors of a phone in a catalogue, small enough for many phones on one page. */
export function ColorsPalettePicker({
  colors,
  selectedColor,
  onColorSelected,
  testID,
}: ColorsPalettePickerProps) {
  if (colors.length === 0) return null;
  // The index is part of the key because two colors may share one `htmlColor`. Both would then get
  // the ring, as the choice is compared by that value, and exactly: "#2F6F96" doesn't match
  // "#2f6f96".
  return (
    <ScrollView
      horizontal
      testID={testID}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={placed.row}
    >
      {colors.map(({ htmlColor, colorName }, index) => (
        <ColorPickerOption
          key={`${htmlColor}_${index}`}
          index={index}
          color={htmlColor}
          isSelected={htmlColor === selectedColor}
          accessibilityLabel={colorName}
          onPress={onColorSelected}
        />
      ))}
    </ScrollView>
  );
}

interface ColorPickerOptionProps {
  index: number;
  color?: string;
  isSelected: boolean;
  accessibilityLabel?: string;
  /**
   * If `selected` is given here, it takes the place of `isSelected` in what `chosenState`
   * receives. The visible ring still follows `isSelected` alone.
   */
  accessibilityState?: AccessibilityState;
  onPress: (index: number) => void;
}

export function ColorPickerOption({
  index,
  color,
  isSelected,
  accessibilityLabel,
  accessibilityState,
  onPress,
}: ColorPickerOptionProps) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...chosenState(accessibilityState?.selected ?? isSelected)}
      onPress={() => onPress(index)}
      style={placed.touch}
    >
      <View style={[styles.ring, isSelected && styles.selectedRing]}>
        <View style={[styles.swatch, { backgroundColor: color?.toLowerCase() }]} />
      </View>
    </Pressable>
  );
}

/**
 * With a radius of half the side, 12 and 8, both squares become circles.
 */
const RING = 24;
const SWATCH = 16;
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * `flexGrow` centres a row that is narrower than the screen's space for it, while a longer one
 * still scrolls. The touch area of 32 by 44 is larger than the ring of 24, so small swatches stay
 * easy to hit.
 */
const placed = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: "center" },
  touch: { ...centred, width: 32, height: 44 },
});

/**
 * The ring has its border even when not chosen, only transparent. Choosing a color changes the
 * border's color and not its width, so nothing shifts.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  ring: {
    ...centred,
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: BorderWidth.lg,
    borderColor: colors.uiGenericTransparent,
  },
  selectedRing: { borderColor: colors.uiFormsStrokeActive },
  swatch: {
    width: SWATCH,
    height: SWATCH,
    borderRadius: SWATCH / 2,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpacity,
  },
}));
