import { type ElementProps, textOf } from "@quarvel/frame/adaptive-cards";
import { FloatingLabelInput } from "@quarvel/ui/library/inputs/form";
import { use, useState } from "react";
import { ActionContext } from "./ActionContext";

/**
 * The form hears of a field from its first focus on, and of every key: on a phone a button takes no focus, so a
 * field may never be left before its step is submitted.
 */
export function CSIInputText({ data }: ElementProps) {
  const { form } = use(ActionContext);
  const { id = "", label, errorMessage, regex } = data;
  const [value, setValue] = useState(textOf(data.value) ?? "");

  function handleFormChange(typed: string) {
    setValue(typed);
    form?.change({ id, value: typed, isRequired: data.isRequired === true, regex });
  }

  return (
    <FloatingLabelInput
      label={label}
      value={value}
      onFocus={() => form?.hasError(id) || handleFormChange(value)}
      onChangeText={handleFormChange}
      error={form?.hasError(id)}
      errorMessage={errorMessage}
    />
  );
}
