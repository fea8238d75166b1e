/*
 * Draws one section of the form: its titles, then its fields in the rows that rowsOf makes of
 * them. A field is bound to the shared form by its id. Typed text goes out through
 * form.onFieldChange and comes back as the bound value, which problemOf then judges. The street
 * field is the same input wrapped in an address search.
 */
import { AddressSearchNote } from "@quarvel/features/shop/address";
import {
  InputFieldId,
  type RegistrationField,
  type RegistrationSection,
} from "@quarvel/features/trial/names";
import { TextField, type TextFieldProps } from "@quarvel/ui/design-system/text-field";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useController } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { inputModeOf, mayBeEmpty, problemOf } from "./formRules";
import { rowsOf } from "./rowsOf";
import { tryQuarvelRegistrationSectionTestIds } from "./testIds";
import { useAddressLine } from "./useAddressLine";
import type { RegistrationForm } from "./useRegistrationForm";

interface SectionProps {
  section: RegistrationSection;
  form: RegistrationForm;
  testID?: string;
}

export function TryQuarvelRegistrationSection({ section, form, testID }: SectionProps) {
  // With large text the fields of a row stand below each other, as two side by side would leave
  // too little width for their words.
  const isTextLarge = useIsTextLarge();
  return (
    <View testID={testID} style={styles.section}>
      <View>
        <Words isTitle styleName="headingSmBold" text={section.title} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={section.subtitle} />
      </View>
      {rowsOf(section.fields).map((fields) => (
        <View key={fields[0]?.fieldId} style={isTextLarge ? styles.section : styles.row}>
          {fields.map((field) => {
            // Both choices are components declared at module level, so the type stays the same
            // between renders and React keeps the input mounted while somebody types.
            const Input = field.fieldId === InputFieldId.ADDRESS1 ? AddressInput : FieldInput;
            return (
              <View key={field.fieldId} style={!isTextLarge && styles.share}>
                <Input field={field} form={form} />
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * The two suggestion properties are filled by AddressInput; for the other fields they stay
 * undefined.
 */
interface InputProps extends Pick<TextFieldProps, "suggestions" | "onSuggestionPress"> {
  field: RegistrationField;
  form: RegistrationForm;
}

function FieldInput({ field, form, ...suggesting }: InputProps) {
  const { fieldId, label, placeholder, type } = field;
  // The rule hands react-hook-form the message as the error, or true for a good value. Of the
  // bound field just value and onBlur are used, because changes go through the form.
  const { field: bound, formState } = useController({
    control: form.control,
    name: fieldId,
    rules: { validate: (value) => problemOf(field, value) ?? true },
  });
  // Worked out anew on each render from the current text, not taken from the form's stored errors,
  // so it disappears with the keystroke that mends the value. It colours the field as an error
  // only after a submit.
  const message = problemOf(field, bound.value);
  return (
    <TextField
      {...suggesting}
      ref={form.keepInput(fieldId)}
      testID={`${tryQuarvelRegistrationSectionTestIds.textInput}_${fieldId}`}
      type={type}
      inputMode={inputModeOf(field)}
      label={label}
      placeholder={placeholder}
      required={!mayBeEmpty(field)}
      value={bound.value}
      onChangeText={(value) => form.onFieldChange(value, fieldId)}
      onBlur={bound.onBlur}
      // The field itself waits with its verdict until it was left once.
      customValidation={() => ({ valid: !message, message })}
      isError={formState.isSubmitted && !!message}
      onSubmitEditing={() => form.goOnFrom(fieldId)}
      submitBehavior="submit"
    />
  );
}

/**
 * Calls the address hook here and not in FieldInput, so that the other fields start no search of
 * their own.
 */
function AddressInput(props: InputProps) {
  const { search, suggestions, pick } = useAddressLine(props.form);
  return (
    <View>
      <FieldInput {...props} suggestions={suggestions} onSuggestionPress={pick} />
      <AddressSearchNote search={search} />
    </View>
  );
}

/**
 * An equal share gives two fields in a row half the width each. It is left off when they are
 * stacked.
 */
const styles = StyleSheet.create({
  section: { gap: Space.sm },
  row: { flexDirection: "row", gap: Space.sm },
  share: { flex: 1 },
});
