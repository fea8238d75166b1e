/*
 * Puts the text field, the microphone and the send button in one glowing row and ties them to
 * useUserInput, which holds the text, the dictation and the rules for sending. The field lies over
 * an invisible Text with the same words, whose height becomes the height of the field. The button,
 * the keyboard's submit and Enter on the web end in the same send, which does nothing while
 * sending is not allowed.
 */
import { commonTestIds } from "@quarvel/features/assistant/bubbles";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { getTextStyle, scaleTextStyle, Text, useTextScale } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  Gradient,
  getStylesWithColorsHook,
  MAX_FONT_SIZE_MULTIPLIER,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { type RefObject, useRef, useState } from "react";
import {
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  type TextInputKeyPressEvent,
  type TextStyle,
  View,
} from "react-native";
import { text } from "../texts";
import { MicrophoneButton } from "./MicrophoneButton";
import { SendButton } from "./SendButton";
import { type UserInputOptions, useUserInput } from "./useUserInput";

/**
 * The invisible Text stops growing here, and longer input scrolls inside the field.
 */
const MAX_LINES = 4;
const isWeb = Platform.OS === "web";
/** The caret and the glowing border show the focus. */
const NO_RING = isWeb && ({ outlineStyle: "none" } as unknown as TextStyle);

interface UserTextInputProps extends UserInputOptions {
  /**
   * Also the field's accessibility label, so its name stays the same while the visible hint says
   * that it is listening.
   */
  placeholder?: string;
  /** For whoever leads the customer there. */
  field?: RefObject<TextInput | null>;
}

/** The field in which a question is typed or dictated. It alone draws again at a keystroke. */
export function UserTextInput({
  placeholder = text("assistantScreens.input.askZelvo"),
  field: givenField,
  ...options
}: UserTextInputProps) {
  const styles = useStyles();
  const colors = useColors();
  const ownField = useRef<TextInput>(null);
  // The caller's ref takes the place of the own one, since the input can carry just one. A press
  // on the padding around the text goes through it as well.
  const field = givenField ?? ownField;
  // Whoever types the first question in the doorway goes on typing in the conversation.
  const [isTyping] = useState(() => isWeb && document.activeElement?.tagName === "TEXTAREA");
  // isBusy acts inside the hook alone, so the field stays editable while an answer is awaited.
  // isDisabled also closes the field and the microphone.
  const { value, canSend, isListening, edit, send, toggleDictation } = useUserInput(options);
  // The input is scaled under the same limit that is passed to it as a prop. If its size differed
  // from that of the invisible Text, the measured height would no longer fit the words.
  const scale = useTextScale({ maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER });
  // Measured in place of an empty value too, so a hint that wraps gets its full height.
  const hint = isListening ? text("assistantScreens.input.listening") : placeholder;

  // Browsers give Enter in a field of several lines to the text.
  function sendOnEnter(event: TextInputKeyPressEvent) {
    const { key, shiftKey, isComposing } = event.nativeEvent as Partial<KeyboardEvent>;
    // Shift with Enter stays a line break. While an input method is composing, Enter confirms the
    // characters on offer and must not send half a word.
    if (key !== "Enter" || shiftKey || isComposing) return;
    // Comes before send, which may return without sending: Enter during a pending answer then adds
    // no line break to the waiting question.
    event.preventDefault();
    send();
  }

  // The zero-width space after the measured words gives a line break at their end a line of its
  // own. Without it the field would grow only at the next character.
  return (
    <View testID={commonTestIds.UserTextInputWrapper} style={styles.glow}>
      <GradientView
        {...Gradient.blueToLimeGradient}
        testID={commonTestIds.UserTextInputGradient}
        style={styles.border}
      >
        <View style={styles.row}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={() => field.current?.focus()}
            style={styles.field}
          >
            <HiddenFromReplay>
              {/* Gives the field the height of its words, which a browser's field does not take by itself. */}
              <Text
                aria-hidden
                styleName="bodyBaseRegular"
                text={`${value || hint}\u200b`}
                numberOfLines={MAX_LINES}
                customStyle={styles.measure}
              />
              <TextInput
                ref={field}
                testID={commonTestIds.UserTextInput}
                accessibilityLabel={placeholder}
                multiline
                autoFocus={isTyping}
                value={value}
                placeholder={hint}
                placeholderTextColor={colors.uiFormsLabelText}
                editable={!options.isDisabled}
                maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
                returnKeyType="send"
                submitBehavior="submit"
                onChangeText={edit}
                onSubmitEditing={send}
                onKeyPress={isWeb ? sendOnEnter : undefined}
                style={[
                  StyleSheet.absoluteFill,
                  scaleTextStyle(getTextStyle("bodyBaseRegular"), scale),
                  styles.input,
                  options.isDisabled && styles.disabled,
                  NO_RING,
                ]}
              />
            </HiddenFromReplay>
          </Pressable>
          <MicrophoneButton
            isListening={isListening}
            isDisabled={options.isDisabled}
            onPress={toggleDictation}
          />
          <SendButton isShown={value.trim() !== ""} canSend={canSend} onPress={send} />
        </View>
      </GradientView>
    </View>
  );
}

/**
 * The visible border is the gradient showing through the padding around the row. That width is
 * therefore taken off the row's height and radius again. The measuring text is transparent rather
 * than removed, because its layout has to remain.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  glow: {
    borderRadius: BorderRadius._32,
    backgroundColor: colors.uiFormsBackplate,
    ...(Platform.OS === "ios"
      ? BoxShadow.shadowSm
      : { boxShadow: `0 0 12px 0 ${colors.fixedBrandBlue200}${isWeb ? "66" : ""}` }),
  },
  border: { padding: BorderWidth.md, borderRadius: BorderRadius._32 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Space._4Xl - 2 * BorderWidth.md,
    paddingLeft: Space.lg - Space._2Xs,
    paddingRight: Space.xs - Space._3Xs,
    paddingVertical: Space._2Xs,
    borderRadius: BorderRadius._32 - BorderWidth.md,
    backgroundColor: colors.uiFormsBackplate,
  },
  field: { flex: 1, paddingVertical: Space.sm - BorderWidth.md },
  measure: { opacity: 0 },
  input: { padding: 0, paddingTop: 0, textAlignVertical: "top", color: colors.textHeading },
  disabled: { color: colors.surfaceInverseUtilityDisabled },
}));
