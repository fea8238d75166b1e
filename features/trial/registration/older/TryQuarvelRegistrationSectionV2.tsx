/*
 * Draws one section of the form with the older inputs: titles first, then the fields in the rows
 * that rowsOf makes. The rules, the rows, the address search and the form itself are shared with
 * the newer section, so a change to any of them shows in both. FieldInput ties a field to the form
 * by its id, and the street field wraps it to add a list of suggestions while it has the focus.
 */
import { AddressSearchNote } from "@quarvel/features/shop/address";
import {
  InputFieldId,
  type RegistrationField,
  type RegistrationSection,
} from "@quarvel/features/trial/names";
import {
  mapAutoComplete,
  mapTextContentType,
  suggestedAutoCapitalize,
  suggestedAutoCorrect,
  suggestedMaxLength,
} from "@quarvel/ui/design-system/text-field";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { DropDown } from "@quarvel/ui/library/inputs/auto-complete";
import { BaseTextInput, type BaseTextInputProps } from "@quarvel/ui/library/inputs/form";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { inputModeOf, problemOf } from "../formRules";
import { rowsOf } from "../rowsOf";
import { tryQuarvelRegistrationSectionTestIds } from "../testIds";
import { useAddressLine } from "../useAddressLine";
import type { RegistrationForm } from "../useRegistrationForm";

/**
 * All sections of a page get the same form object, so values and input refs of different sections
 * meet in one place.
 */
interface SectionProps {
  section: RegistrationSection;
  form: RegistrationForm;
  testID?: string;
}

export function TryQuarvelRegistrationSectionV2({ section, form, testID }: SectionProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // Large text turns rows into columns: the row takes the section's style, which has the same gap
  // but no direction, and the fields lose their equal share.
  const isTextLarge = useIsTextLarge();
  return (
    <View testID={testID} style={styles.section}>
      <View>
        <TextWithStyle
          styleName="subtitleMedium"
          text={section.title}
          accessibilityRole="header"
          customStyle={{ color: HIGH_EMPHASIS }}
        />
        <TextWithStyle
          styleName="bodySmRegular"
          text={section.subtitle}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
      {rowsOf(section.fields).map((fields) => (
        <View key={fields[0]?.fieldId} style={isTextLarge ? styles.section : styles.row}>
          {fields.map((field) => {
            // Decided by the field's id, not its type. Both components live at module level, so a
            // new render doesn't remount the input and lose its focus.
            const Input =
              field.fieldId === InputFieldId.ADDRESS1 ? AutoCompleteAddressFieldInput : FieldInput;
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
 * The focus handlers are there for the street field, which must know whether it is being typed in.
 * Other fields pass neither.
 */
interface InputProps extends Pick<BaseTextInputProps, "onFocus" | "onBlur"> {
  field: RegistrationField;
  form: RegistrationForm;
}

/**
 * Binding is left to BaseTextInput, which gets the control, the name and the rule; the newer input
 * calls useController itself. The rule gives back the message of problemOf, or true when there is
 * none. The keyboard's settings follow from the field's type, except that inputModeOf also looks
 * at the id, to give a ZIP code digits.
 */
const FieldInput = ({ field, form, ...focus }: InputProps) => (
  <BaseTextInput
    {...focus}
    control={form.control}
    name={field.fieldId}
    rules={{ validate: (value) => problemOf(field, value) ?? true }}
    fieldTitle={field.label}
    placeHolder={field.placeholder}
    inputTestID={`${tryQuarvelRegistrationSectionTestIds.textInput}_${field.fieldId}`}
    inputRefs={form.inputRefs}
    textContentType={mapTextContentType(field.type)}
    autoComplete={mapAutoComplete(field.type)}
    autoCorrect={suggestedAutoCorrect(field.type)}
    inputMode={inputModeOf(field)}
    autoCapitalize={suggestedAutoCapitalize(field.type)}
    maxLength={suggestedMaxLength(field.type)}
    onChangeText={(value) => form.onFieldChange(value, field.fieldId)}
  />
);

/** The street, with the addresses that it may mean. */
function AutoCompleteAddressFieldInput(props: InputProps) {
  // The search works on the shared form, not on this component's own state, so the street's text
  // has one source.
  const { search, suggestions, pick } = useAddressLine(props.form);
  // Kept here because the list is drawn beside the input and not by it. Suggestions that arrive
  // after the field was left stay hidden until it has the focus again.
  const [isFocused, setIsFocused] = useState(false);
  const { HIGH_EMPHASIS: textColor, BLUE: borderColor, FLOATING_CARD: backgroundColor } = useColors();
  return (
    <View>
      <FieldInput {...props} onFocus={() => setIsFocused(true)} onBlur={() => setIsFocused(false)} />
      {isFocused && suggestions.length > 0 && (
        <DropDown
          textList={suggestions}
          onItemSelect={pick}
          colors={{ textColor, borderColor, backgroundColor }}
        />
      )}
      <AddressSearchNote search={search} />
    </View>
  );
}

/**
 * With the share, two fields in a row are equally wide whatever their labels say.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.M },
  row: { flexDirection: "row", gap: Spacing.M },
  share: { flex: 1 },
});
