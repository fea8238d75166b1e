import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { MaskedInput, type MaskKind, type MaskOptions } from "@quarvel/ui/library/inputs/mask";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import {
  BorderRadius,
  FontSize,
  FontsFamily,
  FontWeight,
  LineHeight,
  Spacing,
  useColors,
} from "@quarvel/ui/theme";
import { useId } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { BottomLabel } from "./BottomLabel";
import { FieldIcons, type FieldIconsProps } from "./FieldIcons";
import { FieldTitle, type FieldTitleProps } from "./FieldTitle";
import type { InputRefs } from "./inputChain";
import { TextTestId, TouchableTestId } from "./testIds";
import { useFieldState } from "./useFieldState";

export type TextInputViewProps = Omit<TextInputProps, "value" | "style"> &
  FieldTitleProps &
  FieldIconsProps & {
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
    customInputStyle?: StyleProp<TextStyle>;
    customBottomLabelStyle?: StyleProp<TextStyle>;
    customBottomLabelContainerStyle?: StyleProp<ViewStyle>;
  };

/** The older kit's field: a title, what is typed, marks for its state, and a line below for a hint or an error. */
export function TextInputView(props: TextInputViewProps) {
  const { fieldTitle, showFieldTitle = true, placeHolder, error, ellipsizeMode, inputTestID } = props;
  const { FORM_FIELD_BG, HIGH_EMPHASIS } = useColors();
  const field = useFieldState(props);
  const { text, isFocused, isError } = field;
  const frameColor = useFrameColor(isFocused, isError);
  const noteId = useId();

  const hasTitle = showFieldTitle && !!fieldTitle;
  const isResting = hasTitle && !isFocused && text === "";
  const textStyle = [styles.input, { color: HIGH_EMPHASIS }, props.customInputStyle];
  const input = {
    accessibilityLabel: fieldTitle || placeHolder,
    // The rest of the field's own properties goes past the input.
    ...props,
    ...field.input,
    multiline: props.isMultiline,
    ...{ "aria-invalid": isError, "aria-describedby": noteId },
    placeholder: isResting ? undefined : placeHolder,
    testID: inputTestID,
    style: textStyle,
  };

  return (
    <View style={[props.customStyle, isFocused && props.customInFocusMargin]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={field.focus}
        style={[
          styles.frame,
          { backgroundColor: FORM_FIELD_BG, borderColor: props.customBorderColor?.color ?? frameColor },
          props.customInputContainerStyle,
        ]}
      >
        {hasTitle && <FieldTitle {...props} isResting={isResting} />}
        <View style={styles.row}>
          {field.isCut ? (
            <Touchable
              accessibilityLabel={[fieldTitle, text].filter(Boolean).join(", ")}
              testID={TouchableTestId}
              onPress={field.edit}
              style={styles.line}
            >
              <TextWithStyle
                text={text}
                numberOfLines={1}
                ellipsizeMode={ellipsizeMode?.mode}
                testID={inputTestID || TextTestId}
                customStyle={[textStyle, styles.cut]}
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
          <FieldIcons {...props} isFocused={isFocused} isError={isError} hasText={text !== ""} />
        </View>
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
      </View>
    </View>
  );
}

function useFrameColor(isFocused: boolean, isError: boolean): string {
  const [urgent, active, neutral] = useDesignColors(
    "uiFormsStrokeUrgent",
    "uiFormsStrokeActive",
    "uiFormsStrokeNeutral",
  );
  if (isError) return urgent;
  return isFocused ? active : neutral;
}

const styles = StyleSheet.create({
  frame: {
    minHeight: Spacing["7XL"],
    justifyContent: "center",
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
  },
  row: { flexDirection: "row", alignItems: "center" },
  line: { flex: 1, minWidth: 0, justifyContent: "center", minHeight: LineHeight["3XL"] },
  cut: { flex: 0, minHeight: 0 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: LineHeight["3XL"],
    padding: 0,
    fontFamily: FontsFamily.SANS_MEDIUM,
    fontSize: FontSize.L,
    fontWeight: FontWeight.REGULAR,
  },
});
