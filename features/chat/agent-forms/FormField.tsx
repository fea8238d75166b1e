/*
 * Draws one field of a sheet by its kind and binds it to react-hook-form by name. Pickers,
 * multi-line, secure and single-line inputs share title, value and error text.
 */
import {
  MultiLineTextInput,
  PickerField,
  SecureTextInput,
  SingleLineTextInput,
} from "@quarvel/features/chat/fields";
import { type Control, useController } from "react-hook-form";
import type { FieldSpec } from "./sheetForm";

interface FormFieldProps {
  field: FieldSpec;
  control: Control<Record<string, string>>;
  isLocked: boolean;
  onEdit: () => void;
}

export function FormField({ field, control, isLocked, onEdit }: FormFieldProps) {
  const { field: bound, fieldState } = useController({ name: field.name, control });
  const shared = { title: field.title, value: bound.value, errorText: fieldState.error?.message };
  const change = (value: string) => {
    // The form must hold the new value before `onEdit` runs, because the sheet reads all values
    // back there.
    bound.onChange(value);
    onEdit();
  };

  if (field.kind === "picker") {
    return <PickerField {...shared} options={field.options} disabled={isLocked} changeHandler={change} />;
  }
  const typed = { ...shared, editable: !isLocked, onBlur: bound.onBlur };
  if (field.kind === "multiLine") {
    return <MultiLineTextInput {...typed} placeholder={field.placeholder} changeHandler={change} />;
  }
  // A field without a kind becomes a single-line input.
  const Input = field.kind === "secure" ? SecureTextInput : SingleLineTextInput;
  return <Input {...typed} {...field.input} clean={field.format} changeHandler={change} />;
}
