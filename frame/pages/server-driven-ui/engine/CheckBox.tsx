import {
  CheckBox as KitCheckBox,
  type CheckBoxProps as KitCheckBoxProps,
} from "@quarvel/ui/design-system/check-box";

export interface CheckBoxProps extends Pick<KitCheckBoxProps, "disabled" | "accessibilityLabel" | "testID"> {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
}

/** Layouts speak of a check box as the platforms do. */
export const CheckBox = ({ value = false, onValueChange, ...rest }: CheckBoxProps) => (
  <KitCheckBox {...rest} selected={value} onPress={() => onValueChange?.(!value)} />
);
