/*
 * Draws one round colour swatch that acts as a radio button and reports its index when pressed.
 * Three nested sizes give a touch area, a selection ring and the swatch itself. Selection and
 * unavailability change only the looks, so a struck-through colour can still be chosen.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderWidth, getStylesWithColorsHook, Opacity } from "@quarvel/ui/design-system/tokens";
import { type AccessibilityState, View } from "react-native";
import { colorOptionIds, getCircleHtmlColorTestId } from "./buttonTestIds";

export type ColorOptionProps = {
  /** The device's colour as an HTML colour. */
  color: string;
  /**
   * Draws the ring. It also sets the state of the radio button unless the accessibility state
   * brings its own.
   */
  isSelected?: boolean;
  /** The position in the row of swatches. */
  index: number;
  /** The colour's name. */
  accessibilityLabel?: string;
  /**
   * Its selected value, when given, goes before the one above for what is announced, but does not
   * affect the ring.
   */
  accessibilityState?: AccessibilityState;
  onPress?: (index: number) => void;
  /** Struck through: this colour cannot be had in the chosen capacity, yet it can be looked at. */
  visuallyDisabled?: boolean;
  testID?: string;
};

/**
 * From outside to inside: 48 can be touched, 40 is the ring with its border, 32 is the swatch,
 * which leaves a gap between ring and swatch.
 */
const TOUCH_SIDE = 48;
const RING_SIDE = 40;
const SWATCH_SIDE = 32;

export function ColorOption({
  color,
  isSelected = false,
  index,
  accessibilityLabel,
  accessibilityState,
  onPress,
  visuallyDisabled = false,
  testID = colorOptionIds.pressable,
}: ColorOptionProps) {
  const styles = useStyles();
  // The strike is a sibling of the faded view, not its child, because opacity applies to
  // everything inside a view and would fade the line, too. It comes second so that it lies on top
  // of the swatch.
  return (
    <View testID={colorOptionIds.wrapper}>
      <ChoicePressable
        kind="radio"
        isOn={accessibilityState?.selected ?? isSelected}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        onPress={() => onPress?.(index)}
        style={({ pressed }) => [styles.pressable, pressed && styles.pressed]}
      >
        <View testID={colorOptionIds.option} style={[styles.ring, isSelected && styles.selectedRing]}>
          <View testID={colorOptionIds.internalCircle} style={visuallyDisabled && styles.unavailable}>
            <View
              testID={getCircleHtmlColorTestId(color)}
              style={[styles.swatch, { backgroundColor: color }]}
            />
          </View>
          {visuallyDisabled && <View style={styles.strike} />}
        </View>
      </ChoicePressable>
    </View>
  );
}

/**
 * The const assertion keeps the literal types that the style properties require.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * The ring has a border at all times, transparent until selected, so selecting changes a colour
 * and moves nothing. The strike is as long as the ring is wide, and its turn of -45 degrees makes
 * it rise from lower left to upper right.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  pressable: { ...centred, width: TOUCH_SIDE, height: TOUCH_SIDE },
  pressed: { opacity: Opacity._80 },
  ring: {
    ...centred,
    width: RING_SIDE,
    height: RING_SIDE,
    borderRadius: RING_SIDE / 2,
    borderWidth: BorderWidth.xl,
    borderColor: colors.uiGenericTransparent,
  },
  selectedRing: { borderColor: colors.uiBorderActive },
  swatch: {
    width: SWATCH_SIDE,
    height: SWATCH_SIDE,
    borderRadius: SWATCH_SIDE / 2,
    // Keeps a white swatch apart from a white page.
    borderWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpacity,
  },
  unavailable: { opacity: Opacity._40 },
  strike: {
    position: "absolute",
    width: RING_SIDE,
    height: BorderWidth.xl,
    backgroundColor: colors.iconNeutral,
    transform: [{ rotate: "-45deg" }],
  },
}));
