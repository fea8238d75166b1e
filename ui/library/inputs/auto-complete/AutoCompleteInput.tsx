/*
 * Joins a text input with a list of suggestions under it. Typed text is kept here and passed to
 * the caller, who answers with new data; the list shows while that data is not empty and the focus
 * is within the input or the list. Picking a suggestion puts it into the input, closes the list
 * and tells the caller. The status only changes the colours of the frame.
 */
import { type Ref, useRef, useState } from "react";
import { type BlurEvent, type TextInput, View } from "react-native";
import { DropDown } from "./DropDown";
import { EditText, type EditTextProps } from "./EditText";
import { translate } from "./texts";

type AutoCompleteColors = {
  defaultBorderColor: string;
  focusBorderColor: string;
  invalidBorderColor?: string;
  successBorderColor?: string;
  mainTextColor: string;
  placeholderTextColor: string;
  dropDownBackgroundColor: string;
};

type AutoCompleteInputProps = Pick<
  EditTextProps,
  | "initialValue"
  | "onStateChanged"
  | "textContentType"
  | "keyboardType"
  | "maxLength"
  | "inputWrapperTestID"
  | "inputTestID"
> & {
  /** What the customer may mean, worked out by the caller. */
  data: readonly string[];
  onItemSelect?: (text: string, index: number) => void;
  status?: "invalid" | "success" | (string & {});
  colors: AutoCompleteColors;
  placeholderText?: string;
  getTextInputRef: Ref<TextInput>;
};

/**
 * An invalid colour holds with or without focus, while a success colour shows only without it.
 * With grey as default, blue for focus and green for success, the success status gives green when
 * blurred and blue when focused. A status whose colour is missing falls back to the default and
 * focus colours.
 */
function borderColors(status: string | undefined, colors: AutoCompleteColors) {
  const { defaultBorderColor, focusBorderColor, invalidBorderColor, successBorderColor } = colors;
  const invalid = status === "invalid" ? invalidBorderColor : undefined;
  const success = status === "success" ? successBorderColor : undefined;
  return { blurred: invalid || success || defaultBorderColor, focused: invalid || focusBorderColor };
}

/** An input that offers what the customer may mean while it is being typed. */
export function AutoCompleteInput({
  data,
  onItemSelect,
  status,
  colors,
  placeholderText,
  initialValue = "",
  ...input
}: AutoCompleteInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // initialValue counts only at the first render; later changes to it do not reach the input.
  const [text, setText] = useState(initialValue);
  const list = useRef<View>(null);
  const { blurred, focused } = borderColors(status, colors);

  // With the keyboard one goes from the input to the suggestions, and from one to the next.
  const wentToSuggestion = (event?: BlurEvent) => {
    const { relatedTarget } = (event?.nativeEvent ?? {}) as { relatedTarget?: never };
    // Without an event, or where the platform names no relatedTarget, this is false and the list
    // closes on blur.
    return !!relatedTarget && !!list.current?.contains?.(relatedTarget);
  };
  return (
    <View>
      <EditText
        {...input}
        value={text}
        placeHolderText={placeholderText}
        colors={{
          blurBorderColor: blurred,
          focusBorderColor: focused,
          mainTextColor: colors.mainTextColor,
          placeholderTextColor: colors.placeholderTextColor,
        }}
        onStateChanged={(typed) => {
          setText(typed);
          // This handler replaces the one spread in with input, so the caller's has to be called
          // by hand.
          input.onStateChanged?.(typed);
        }}
        onFocusChange={(hasFocus, event) => setIsFocused(hasFocus || wentToSuggestion(event))}
        accessibilityLiveRegion="polite"
        accessibilityLabel={data.length ? translate("autoComplete.showing", { count: data.length }) : ""}
      />
      {isFocused && data.length > 0 && (
        <View ref={list} onBlur={(event) => setIsFocused(wentToSuggestion(event))}>
          <DropDown
            textList={data}
            onItemSelect={(picked, index) => {
              setText(picked);
              // Closes the list at once, without waiting for a blur, as the input may still hold
              // the focus.
              setIsFocused(false);
              // The caller hears of a pick here and not through onStateChanged, which reports
              // typing.
              onItemSelect?.(picked, index);
            }}
            colors={{
              textColor: colors.mainTextColor,
              borderColor: focused,
              backgroundColor: colors.dropDownBackgroundColor,
            }}
          />
        </View>
      )}
    </View>
  );
}
