import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useId } from "react";
import { View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { FieldInput } from "./FieldInput";
import { FloatingLabel } from "./FloatingLabel";
import { updateSupplementalOpacity } from "./fieldMotion";
import {
  getPlaceholderLabel,
  mapAutoComplete,
  mapTextContentType,
  suggestedAutoCapitalize,
  suggestedMaxLength,
} from "./fieldTypes";
import { SuggestionList } from "./SuggestionList";
import type { TextFieldProps } from "./TextField";
import { TEXT_FIELD_TEST_IDS } from "./textFieldTestIds";
import { useFieldMotion } from "./useFieldMotion";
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
  const styles = useStyles();
  const noteId = useId();
  const field = useTextFieldLogic(props);
  const { isFocused, isError } = field;
  const motion = useFieldMotion({ isFocused, isHighlighted: field.showsSuggestions, isError, text: value });
  // Without a label the placeholder names the field, so it must not vanish with the first letter.
  const name = label || getPlaceholderLabel(type, placeholder);

  return (
    <View testID={TEXT_FIELD_TEST_IDS.container} style={styles.container}>
      <Animated.View
        testID={TEXT_FIELD_TEST_IDS.inputWrapper}
        style={[styles.frame, disabled && styles.disabledFrame, motion.frameStyle, containerStyle]}
      >
        <FieldInput
          accessibilityLabel={name}
          textContentType={mapTextContentType(type)}
          autoComplete={mapAutoComplete(type)}
          {...input}
          {...{ "aria-invalid": isError, "aria-required": required, "aria-describedby": noteId }}
          testID={testID}
          value={value}
          onChangeText={onChangeText}
          placeholder={label && isFocused ? placeholder : undefined}
          autoCapitalize={input.autoCapitalize ?? suggestedAutoCapitalize(type)}
          maxLength={input.maxLength ?? suggestedMaxLength(type)}
          editable={!disabled}
          onFocus={field.handleFocus}
          onBlur={field.handleBlur}
          style={[styles.input, inputStyle]}
        />
        {trailingIcon}
        <FloatingLabel
          {...motion.label}
          disabled={disabled}
          text={name}
          labelStyle={labelStyle}
          testID={labelTestID}
        />
      </Animated.View>
      <Note id={noteId} isError={isError} errorText={field.errorText} text={supplementaryText} />
      {field.showsSuggestions && (
        <SuggestionList
          ref={field.suggestionList}
          suggestions={suggestions}
          onPress={(suggestion) => {
            field.close();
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
  const styles = useStyles();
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
        customStyle={[styles.note, isError && styles.errorNote]}
      />
    </Animated.View>
  );
}

const useStyles = getStylesWithColorsHook((colors, fontScale) => ({
  // Room for the upper half of the raised label.
  container: { paddingTop: 10 * Math.min(fontScale, 2) },
  frame: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingRight: Space.md,
    borderRadius: BorderRadius._8,
    borderWidth: BorderWidth.borderWidthUIFormsNeutral,
    backgroundColor: colors.uiFormsBackplate,
  },
  disabledFrame: { backgroundColor: colors.uiFormsBackplateDisabled },
  input: { flex: 1, minWidth: 0, paddingVertical: Space.md - 1, paddingLeft: Space.md },
  note: { marginTop: Space._2Xs, paddingHorizontal: Space.md, color: colors.textBodySubtle },
  errorNote: { color: colors.textUrgent },
}));
