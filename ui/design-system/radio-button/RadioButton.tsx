import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

export type RadioButtonProps = {
  state?: "selected" | "default";
  onPress?: () => void;
  label?: string;
  disabled?: boolean;
  /** Names a button whose label stands elsewhere. */
  accessibilityLabel?: string;
  testID?: string;
};

/** One of several choices. The owner of the group holds which. */
export function RadioButton({
  state = "default",
  onPress,
  label,
  disabled = false,
  accessibilityLabel = label,
  testID,
}: RadioButtonProps) {
  const styles = useStyles();
  const isSelected = state === "selected";
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={({ pressed }) => [styles.row, disabled && styles.disabled, pressed && styles.pressed]}
    >
      <View style={[styles.ring, isSelected && styles.selectedRing]}>
        {isSelected && <View style={styles.dot} />}
      </View>
      <Text text={label} styleName="bodyBaseRegular" customStyle={styles.label} />
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
  disabled: { opacity: Opacity._60 },
  pressed: { opacity: Opacity._80 },
  ring: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.lg,
    borderColor: colors.uiFormsStrokeNeutral,
    backgroundColor: colors.uiFormsBackplate,
  },
  selectedRing: { borderColor: colors.surfaceActive },
  dot: { width: 12, height: 12, borderRadius: BorderRadius.full, backgroundColor: colors.surfaceActive },
  label: { flexShrink: 1 },
}));
