import { Button } from "@quarvel/ui/design-system/button";
import { TextField, type TextFieldProps } from "@quarvel/ui/design-system/text-field";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { useState } from "react";
import { IMEI } from "../deviceIds";
import { text } from "../texts";
import type { ValidationResult } from "../validationEvents";
import { type FieldIconTestIds, TextFieldTrailingIcon } from "./TextFieldTrailingIcon";
import type { useDeviceId } from "./useDeviceId";

interface DeviceIdFieldProps extends Pick<TextFieldProps, "label" | "placeholder" | "testID"> {
  id: ReturnType<typeof useDeviceId<ValidationResult>>;
  iconTestIds?: FieldIconTestIds;
  /** Opens what explains the identifier. */
  onPressToolTip?: () => void;
  /** Told once the customer has left the field. */
  onLeft?: () => void;
}

/** The field of an IMEI or an EID, with all that is known of what stands in it. */
export function DeviceIdField({ id, iconTestIds, onPressToolTip, onLeft, ...field }: DeviceIdFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { value, state, details } = id;
  const isRefused = details?.validationState === ValidationState.INVALID;

  function judge() {
    if (isRefused) return { valid: false, message: details?.displayMessage };
    if (value && !id.isWhole) return { valid: false, message: text("buyingDeviceId.incomplete") };
    return { valid: true };
  }

  return (
    <>
      <TextField
        {...field}
        type="generic"
        keyboardType="number-pad"
        autoCorrect={false}
        value={value}
        onChangeText={id.change}
        customValidation={judge}
        // An EID that could not be checked is not wrong, and the phone may do without it.
        isError={isRefused || (state === "failed" && id.kind === IMEI)}
        supplementaryText={details?.displayMessage}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false);
          onLeft?.();
        }}
        trailingIcon={
          <TextFieldTrailingIcon
            testIds={iconTestIds}
            value={value}
            isValidating={state === "checking"}
            validationState={details?.validationState}
            isFocused={isFocused && !!onPressToolTip}
            onPressToolTip={onPressToolTip}
            onPressClear={id.clear}
          />
        }
      />
      {/* The toast that offers another try soon goes. */}
      {state === "failed" && (
        <Button
          variant="frameless"
          label={text("buyingDeviceId.checkAgain")}
          onPress={() => void id.retry()}
        />
      )}
    </>
  );
}
