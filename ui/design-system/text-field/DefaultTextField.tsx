import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useId } from "react";
import { View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { FieldFrame, fieldStyles } from "./FieldFrame";
import { FieldInput } from "./FieldInput";
import { updateSupplementalOpacity } from "./fieldMotion";
import {
  getPlaceholderLabel,
  mapAutoComplete,
  mapTextContentType,
  suggestedAutoCapitalize,
  suggestedAutoCorrect,
  suggestedInputMode,
  suggestedMaxLength,
} from "./fieldTypes";
import { SuggestionList } from "./SuggestionList";
import type { TextFieldProps } from "./TextField";
import { TEXT_FIELD_TEST_IDS } from "./textFieldTestIds";
import { useSpokenError } from "./useSpokenError";
import { useTextFieldLogic } from "./useTextFieldLogic";

export function DefaultTextField(props: TextFieldProps) {
  const {
    variation: _variation,
    type,
    value = "",
    onChangeText,
    label,
    labelStyle,
    labelTestID = TEXT_FIELD_TEST_IDS.label,
    placeholder,
    required = false,
    customValidation: _customValidation,
    isError: _isError,
    supplementaryText,
    trailingIcon,
    containerStyle,
    inputStyle,
    suggestions = [],
    onSuggestionPress = onChangeText,
    disabled = false,
    testID = TEXT_FIELD_TEST_IDS.input,
    ...input
  } = props;
  const noteId = useId();
  const field = useTextFieldLogic(props);
  const { isFocused, isError } = field;
  // Without a label the placeholder names the field, so it must not vanish with the first letter.
  const name = label || getPlaceholderLabel(type, placeholder);
  const error = isError ? (field.errorText ?? supplementaryText) : undefined;
  useSpokenError(name, error);

  return (
    <View testID={TEXT_FIELD_TEST_IDS.container}>
      <FieldFrame
        {...{ isFocused, isError, disabled, labelStyle, labelTestID }}
        isHighlighted={field.showsSuggestions}
        text={value}
        label={name}
        testID={TEXT_FIELD_TEST_IDS.inputWrapper}
        style={containerStyle}
      >
        <FieldInput
          accessibilityLabel={name}
          accessibilityHint={error}
          // It would win over the caller's `autoComplete`, which iOS has translated.
          textContentType={input.autoComplete ? undefined : mapTextContentType(type)}
          autoComplete={mapAutoComplete(type)}
          inputMode={input.keyboardType ? undefined : suggestedInputMode(type)}
          autoCorrect={suggestedAutoCorrect(type)}
          {...input}
          {...{ "aria-invalid": isError, "aria-required": required, "aria-describedby": noteId }}
          ref={field.input}
          testID={testID}
          value={value}
          onChangeText={field.handleChangeText}
          placeholder={label && isFocused ? placeholder : undefined}
          autoCapitalize={input.autoCapitalize ?? suggestedAutoCapitalize(type)}
          maxLength={input.maxLength ?? suggestedMaxLength(type)}
          editable={!disabled}
          onFocus={field.handleFocus}
          onBlur={field.handleBlur}
          style={[fieldStyles.input, inputStyle]}
        />
        {trailingIcon}
      </FieldFrame>
      <Note id={noteId} isError={isError} errorText={field.errorText} text={supplementaryText} />
      {field.showsSuggestions && (
        <SuggestionList
          ref={field.suggestionList}
          suggestions={suggestions}
          typed={value}
          onBlur={field.handleBlur}
          onPress={(suggestion) => {
            field.handlePick();
            onSuggestionPress?.(suggestion);
          }}
        />
      )}
    </View>
  );
}

type NoteProps = { id: string; isError: boolean; errorText?: string; text?: string };

/** The line under the field: what is wrong, else what helps. */
function Note({ id, isError, errorText, text }: NoteProps) {
  const color = useColors(isError ? "textUrgent" : "textBodySubtle");
  const words = errorText ?? text;
  const opacity = useSharedValue(words ? 1 : 0);
  const opacityStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  useEffect(() => updateSupplementalOpacity(!!words, opacity), [words, opacity]);
  return (
    <Animated.View id={id} accessibilityLiveRegion="polite" style={opacityStyle}>
      <Text
        text={words}
        testID={errorText ? TEXT_FIELD_TEST_IDS.error : TEXT_FIELD_TEST_IDS.supplementary}
        styleName="bodyXsRegular"
        customStyle={[fieldStyles.note, { color }]}
      />
    </Animated.View>
  );
}
