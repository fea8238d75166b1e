/*
 * Draws a tick box in one of four looks. `CheckBox` picks the look by name: three are `Box` with
 * different corners, the fourth is a mark without a frame. Each look gets its colours by passing
 * its own styles to `getCheckBoxVisuals`, and leaves the role, the press and the touch area to
 * `CheckBoxPressable`. No choice is stored here, so a press shows only once the owner passes a new
 * `selected`.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderRadius, BorderWidth, getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { pickVariation } from "@quarvel/ui/design-system/variations";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";
import { CHECKBOX_DEFAULT_SIZE, type CheckBoxStatus, getCheckBoxVisuals } from "./checkBoxVisuals";

/**
 * What the looks share; `variant` is added in `CheckBoxProps`, since it is used up before a look
 * is drawn.
 */
type CheckBoxLookProps = {
  selected?: boolean;
  /**
   * Called without the new state: the owner works it out from the `selected` it passed.
   */
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Changes colours only; a box in error can still be pressed.
   */
  status?: CheckBoxStatus;
  /** Width and height of the box and its mark. */
  size?: number;
  /** What the box stands for, where no other text says so. */
  accessibilityLabel?: string;
  testID?: string;
};

/**
 * `string & {}` accepts other strings, such as a name sent by a server, while editors still
 * suggest the four known ones.
 */
export type CheckBoxProps = CheckBoxLookProps & { variant?: keyof typeof variantsMap | (string & {}) };

const Square = (props: CheckBoxLookProps) => <Box {...props} borderRadius={BorderRadius._4} />;
const Rounded = (props: CheckBoxLookProps) => <Box {...props} borderRadius={BorderRadius._8} />;
/**
 * The full radius turns the box into a circle.
 */
const List = (props: CheckBoxLookProps) => <Box {...props} borderRadius={BorderRadius.full} />;

/** A bare check mark; unselected it is an empty place that can be pressed. */
function Checkmark(props: CheckBoxLookProps) {
  const { selected = false, disabled = false, status = "default", size = CHECKBOX_DEFAULT_SIZE } = props;
  const styles = useCheckmarkStyles();
  // With no frame to fill, the colour goes to the mark itself; in `Box` the same value fills the
  // square behind the mark.
  const { selectedIconBgColor, isDisabled } = getCheckBoxVisuals(styles, selected, disabled, status);
  return (
    <CheckBoxPressable {...props} disabled={isDisabled}>
      <View style={[styles.box, { width: size, height: size }]}>
        <View style={styles.innerContainer}>
          {selected && <MyQuarvelIcons.Checkmark color={selectedIconBgColor} size={size} />}
        </View>
      </View>
    </CheckBoxPressable>
  );
}

/**
 * Has to stand below the arrow components, because their values are read as soon as the module
 * loads. `Box` may follow, being a hoisted function.
 */
const variantsMap = { checkmark: Checkmark, square: Square, rounded: Rounded, list: List };

/** A box to tick. The owner holds the choice. */
export function CheckBox({ variant, ...props }: CheckBoxProps) {
  // `square` is the look for a variant that is left out or not in the map.
  const Variant = pickVariation(variantsMap, variant, "square");
  return <Variant {...props} />;
}

/**
 * The order of the styles matters, as later ones win: disabled covers the error border, and
 * selected covers both with one colour for border and fill. A selected, disabled box in error
 * therefore ends up in `iconUrgentDisabled`. The mark takes three quarters of the box, 18 of the
 * default 24.
 */
function Box({ borderRadius, ...props }: CheckBoxLookProps & { borderRadius: number }) {
  const { selected = false, disabled = false, status = "default", size = CHECKBOX_DEFAULT_SIZE } = props;
  const styles = useBoxStyles();
  // The colour is undefined while the box is unselected, so it is used only together with
  // `selected`.
  const { selectedIconBgColor, isDisabled } = getCheckBoxVisuals(styles, selected, disabled, status);
  return (
    <CheckBoxPressable {...props} disabled={isDisabled}>
      <View
        style={[
          styles.box,
          { width: size, height: size, borderRadius },
          status === "error" && styles.errorBox,
          disabled && styles.disabledBox,
          selected && { borderColor: selectedIconBgColor, backgroundColor: selectedIconBgColor },
        ]}
      >
        {selected && <MyQuarvelIcons.Checkmark colorKey="iconInverseNeutral" size={size * 0.75} />}
      </View>
    </CheckBoxPressable>
  );
}

/**
 * Widens the touch area without moving the layout: a box of 24 gets (44 - 24) / 2 = 10 on each
 * side, which makes 44. From a size of 44 up the result would be zero or negative, and `Math.max`
 * holds it at 0. The defaults are repeated here because the looks pass on their props as they
 * received them.
 */
function CheckBoxPressable({
  selected = false,
  size = CHECKBOX_DEFAULT_SIZE,
  onPress,
  disabled,
  accessibilityLabel,
  testID,
  children,
}: CheckBoxLookProps & { children: ReactNode }) {
  return (
    <ChoicePressable
      kind="checkbox"
      isOn={selected}
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      // Fingers need 44 points.
      hitSlop={Math.max((44 - size) / 2, 0)}
      style={{ width: size, height: size }}
    >
      {children}
    </ChoicePressable>
  );
}

/**
 * `as const` keeps the literal values, which the style types ask for in place of a plain string.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * The four state names are what `getCheckBoxVisuals` reads, so they must match in both style sets.
 */
const useCheckmarkStyles = getStylesWithColorsHook((colors) => ({
  box: centred,
  innerContainer: { ...centred, width: "100%", height: "100%" },
  selected: { color: colors.iconActive },
  selectedDisabled: { color: colors.iconActiveDisabled },
  errorSelected: { color: colors.iconUrgent },
  errorSelectedDisabled: { color: colors.iconUrgentDisabled },
}));

/**
 * Here the state colours become the ground beneath an inverse mark, so the enabled ones are
 * surface colours and not icon colours.
 */
const useBoxStyles = getStylesWithColorsHook((colors) => ({
  box: {
    ...centred,
    borderWidth: BorderWidth.lg,
    borderColor: colors.uiFormsStrokeNeutral,
    backgroundColor: colors.uiFormsBackplate,
  },
  errorBox: { borderColor: colors.uiFormsStrokeUrgent },
  disabledBox: { borderColor: colors.iconNeutralDisabled, backgroundColor: colors.uiFormsBackplateDisabled },
  selected: { color: colors.surfaceActive },
  selectedDisabled: { color: colors.iconActiveDisabled },
  errorSelected: { color: colors.surfaceUrgent },
  errorSelectedDisabled: { color: colors.iconUrgentDisabled },
}));
