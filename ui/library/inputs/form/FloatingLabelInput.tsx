import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { TextField } from "@quarvel/ui/design-system/text-field";

type FloatingLabelInputProps = {
  label?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  error?: boolean;
  /** Told while there is an error. */
  errorMessage?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Ready to be typed in as soon as it is shown. */
  focus?: boolean;
};

export const floatingLabelTestID = getGeneratedTestID("floatingLabelTestID");
export const floatingInputValTestID = getGeneratedTestID("floatingInputValTestID");

/** A field whose rules are the caller's. */
export function FloatingLabelInput({
  label,
  value,
  onChangeText,
  error = false,
  errorMessage,
  onFocus,
  onBlur,
  focus = false,
}: FloatingLabelInputProps) {
  return (
    <TextField
      label={label}
      value={value}
      onChangeText={onChangeText}
      isError={error}
      customValidation={() => ({ valid: !error, message: errorMessage })}
      onFocus={() => onFocus?.()}
      onBlur={() => onBlur?.()}
      autoFocus={focus}
      labelTestID={floatingLabelTestID}
      testID={floatingInputValTestID}
    />
  );
}
