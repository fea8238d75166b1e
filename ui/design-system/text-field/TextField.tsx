import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { ReactNode, Ref } from "react";
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from "react-native";
import { DefaultTextField } from "./DefaultTextField";
import type { TextFieldType } from "./fieldTypes";
import type { ValidationResult } from "./validateValue";

export type TextFieldProps = Omit<TextInputProps, "style" | "readOnly" | "editable"> & {
  variation?: string;
  /** Brings limits, hints for the keyboard and a check of what is typed. */
  type?: TextFieldType;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelTestID?: string;
  required?: boolean;
  /** The caller's own rule; its message is shown while it is broken. */
  customValidation?: (text: string) => ValidationResult;
  /** Draws the field as wrong whatever the rules say. */
  isError?: boolean;
  /** Under the field, as long as there is no error to tell. */
  supplementaryText?: string;
  trailingIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** What the customer may mean; a press puts it into the field unless the caller does something else. */
  suggestions?: readonly string[];
  onSuggestionPress?: (suggestion: string) => void;
  disabled?: boolean;
  ref?: Ref<TextInput>;
};

const variationsMap = { default: DefaultTextField };

/** A line to type in. The caller keeps the text. */
export function TextField(props: TextFieldProps) {
  const Field = pickVariation(variationsMap, props.variation, "default");
  return <Field {...props} />;
}
