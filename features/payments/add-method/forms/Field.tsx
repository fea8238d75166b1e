/*
 * Wraps TextField so that one error text sets its state, message and icon.
 */
import { displayErrorIcon } from "@quarvel/features/payments/parts";
import { TextField, type TextFieldProps } from "@quarvel/ui/design-system/text-field";

export function Field({ error, trailingIcon, ...field }: TextFieldProps & { error: string | undefined }) {
  // The remaining props are spread last, so a caller can override what is set here, such as
  // autoCorrect.
  return (
    <TextField
      autoCorrect={false}
      customValidation={() => ({ valid: !error, message: error })}
      isError={Boolean(error)}
      trailingIcon={
        <>
          {displayErrorIcon(Boolean(error))}
          {trailingIcon}
        </>
      }
      {...field}
    />
  );
}
