import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderRadius, BorderWidth, getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

export interface CheckBoxProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
}

const SIDE = 24;

export function CheckBox({ value = false, onValueChange, disabled = false, ...rest }: CheckBoxProps) {
  const styles = useStyles();
  return (
    <ChoicePressable
      kind="checkbox"
      isOn={value}
      disabled={disabled}
      hitSlop={(44 - SIDE) / 2}
      onPress={() => onValueChange?.(!value)}
      {...rest}
    >
      <View style={[styles.box, value && styles.checked, disabled && styles.disabled]}>
        {value && <MyQuarvelIcons.Checkmark size={16} colorKey="iconInverseNeutral" />}
      </View>
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook(({ uiFormsStrokeNeutral, surfaceActive }) => ({
  box: {
    width: SIDE,
    height: SIDE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._4,
    borderWidth: BorderWidth.lg,
    borderColor: uiFormsStrokeNeutral,
  },
  checked: { borderColor: surfaceActive, backgroundColor: surfaceActive },
  disabled: { opacity: 0.4 },
}));
