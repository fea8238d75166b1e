import { isValidElement, type ReactElement, useState } from "react";
import { InputToolTip, type InputToolTipProps } from "./InputToolTip";

/** An element is shown while the information button is on; a record is the button's own properties. */
export type FieldToolTip = ReactElement | InputToolTipProps;

/** The button for the field's end, and what it has opened under the field. */
export function useFieldToolTip(toolTip: FieldToolTip | undefined): {
  button?: ReactElement;
  note?: ReactElement;
} {
  const [isShown, setIsShown] = useState(false);
  if (!toolTip) return {};
  if (!isValidElement(toolTip)) return { button: <InputToolTip {...(toolTip as InputToolTipProps)} /> };
  return {
    button: <InputToolTip onToolTipPress={() => setIsShown(!isShown)} />,
    note: isShown ? toolTip : undefined,
  };
}
