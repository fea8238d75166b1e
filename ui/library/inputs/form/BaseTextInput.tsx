import { TextInputView, type TextInputViewProps } from "@quarvel/ui/library/inputs/text";
import {
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  useController,
} from "react-hook-form";
import type { StyleProp, ViewStyle } from "react-native";

export type BaseTextInputProps<Form extends FieldValues = FieldValues> = Omit<
  TextInputViewProps,
  "field" | "inputValue" | "error" | "customStyle" | "defaultValue"
> & {
  control: Control<Form>;
  name: FieldPath<Form>;
  defaultValue?: string;
  /** `validate` answers true, or with the message to show. */
  rules?: { validate: (value: string) => Promise<true | string> | true | string };
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** A text of a form: the form keeps and checks it, the field shows what is wrong. */
export function BaseTextInput<Form extends FieldValues = FieldValues>({
  control,
  name,
  defaultValue = "",
  rules,
  customContainerStyle,
  ...view
}: BaseTextInputProps<Form>) {
  const { field, fieldState } = useController({
    control,
    name,
    defaultValue: defaultValue as FieldPathValue<Form, FieldPath<Form>>,
    rules,
  });
  return (
    <TextInputView
      {...view}
      field={field}
      error={fieldState.error?.message}
      customStyle={customContainerStyle}
    />
  );
}
