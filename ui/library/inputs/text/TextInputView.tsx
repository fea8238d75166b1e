import { hiddenFromReplay } from "@quarvel/platform/replay";
import { Text } from "@quarvel/ui/design-system/text";
import { FieldFrame, FieldInput, fieldStyles, useSpokenError } from "@quarvel/ui/design-system/text-field";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { MaskedInput, type MaskKind, type MaskOptions } from "@quarvel/ui/library/inputs/mask";
import { Touchable } from "@quarvel/ui/library/touchable";
import { useId } from "react";
import {
  Pressable,
  type StyleProp,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { BottomLabel } from "./BottomLabel";
import { FieldIcons, type FieldIconsProps } from "./FieldIcons";
import type { InputRefs } from "./inputChain";
import { TextTestId, TouchableTestId } from "./testIds";
import { useFieldState } from "./useFieldState";
import { type FieldToolTip, useFieldToolTip } from "./useFieldToolTip";

export type TextInputViewProps = Omit<TextInputProps, "value" | "style"> &
  FieldIconsProps & {
    fieldTitle?: string;
    toolTip?: FieldToolTip;
    /** Without it the field keeps what is typed. */
    inputValue?: string;
    maskType?: MaskKind | (string & {});
    /** Makes the field write what is typed in the form of a mask. */
    maskOptions?: MaskOptions;
    /** The form's fields, through which the keyboard's return key goes. */
    inputRefs?: InputRefs;
    onSubmitPressed?: () => void;
    /** Shows a long value as one line, cut at `mode`, until it is pressed. */
    ellipsizeMode?: { mode?: TextProps["ellipsizeMode"]; blurEventHandler?: () => void };
    allowInputFontScaling?: boolean;
    inputTestID?: string;
    placeHolder?: string;
    isMultiline?: boolean;
    showFieldTitle?: boolean;
    bottomLabel?: string;
    error?: string;
    /** Tells the error also while somebody is typing. */
    errorOnFocus?: boolean;
    blurOnError?: boolean;
    /** The focus as the caller sees it. */
    isFocus?: boolean;
    /** The field of a form that keeps the text. */
    field?: { value?: string; onChange?: (text: string) => void; onBlur?: () => void };
    customStyle?: StyleProp<ViewStyle>;
    customInputContainerStyle?: StyleProp<ViewStyle>;
    /** Of the frame, whatever the field's state. */
    customBorderColor?: { color?: string };
    /** Around the field while somebody is typing. */
    customInFocusMargin?: StyleProp<ViewStyle>;
    customLabelStyle?: StyleProp<TextStyle>;
    customLabelContainerStyle?: StyleProp<ViewStyle>;
    customInputStyle?: StyleProp<TextStyle>;
    customBottomLabelStyle?: StyleProp<TextStyle>;
    customBottomLabelContainerStyle?: StyleProp<ViewStyle>;
  };

/** The older kit's field: a title, what is typed, marks for its state, and a line below for a hint or an error. */
export function TextInputView(props: TextInputViewProps) {
  const { fieldTitle, showFieldTitle = true, placeHolder, error, ellipsizeMode, inputTestID } = props;
  const color = useColors("textHeading");
  const field = useFieldState(props);
  const { text, isFocused, isError } = field;
  const toolTip = useFieldToolTip(props.toolTip);
  const noteId = useId();
  const name = fieldTitle || placeHolder;
  const shownError = isError ? error : undefined;
  useSpokenError(name, shownError);

  const hasTitle = showFieldTitle && !!fieldTitle;
  const isResting = hasTitle && !isFocused && text === "";
  const input = {
    accessibilityLabel: name,
    accessibilityHint: shownError,
    // The rest of the field's own properties goes past the input.
    ...props,
    ...field.input,
    multiline: props.isMultiline,
    ...{ "aria-invalid": isError, "aria-describedby": noteId },
    placeholder: isResting ? undefined : placeHolder,
    testID: inputTestID,
    style: [fieldStyles.input, props.customInputStyle],
  };

  return (
    <View style={[props.customStyle, isFocused && props.customInFocusMargin]}>
      <Pressable accessible={false} tabIndex={-1} onPress={field.focus}>
        <FieldFrame
          {...{ isFocused, isError, text }}
          label={hasTitle ? fieldTitle : undefined}
          labelStyle={props.customLabelStyle}
          labelPlaceStyle={props.customLabelContainerStyle}
          borderColor={props.customBorderColor?.color}
          style={props.customInputContainerStyle}
        >
          {field.isCut ? (
            <Touchable
              {...hiddenFromReplay}
              accessibilityLabel={[fieldTitle, text].filter(Boolean).join(", ")}
              testID={TouchableTestId}
              onPress={field.edit}
              style={fieldStyles.input}
            >
              <Text
                styleName="bodyBaseRegular"
                text={text}
                numberOfLines={1}
                ellipsizeMode={ellipsizeMode?.mode}
                testID={inputTestID || TextTestId}
                customStyle={[{ color }, props.customInputStyle]}
              />
            </Touchable>
          ) : props.maskOptions ? (
            <MaskedInput
              {...input}
              type={props.maskType}
              options={props.maskOptions}
              allowFontScaling={props.allowInputFontScaling ?? true}
            />
          ) : (
            <FieldInput {...input} />
          )}
          {toolTip.button}
          <FieldIcons {...props} isFocused={isFocused} isError={isError} hasText={text !== ""} />
        </FieldFrame>
      </Pressable>
      <View id={noteId} accessibilityLiveRegion="polite">
        <BottomLabel
          errorsMessage={error}
          bottomLabel={props.bottomLabel}
          isFocus={isFocused && !props.errorOnFocus}
          useErrorIcon={props.useErrorIcon}
          textCustomStyle={props.customBottomLabelStyle}
          customBottomLabelContainerStyle={props.customBottomLabelContainerStyle}
          iconContainerStyle={props.iconContainerStyle}
        />
        {toolTip.note && <View style={fieldStyles.note}>{toolTip.note}</View>}
      </View>
    </View>
  );
}
