import { Text } from "@quarvel/ui/design-system/text";
import {
  FieldInput,
  FloatingLabel,
  useFieldMotion,
  useSpokenError,
} from "@quarvel/ui/design-system/text-field";
import {
  BorderRadius,
  BorderWidth,
  FontSize,
  getStylesWithColorsHook,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type Ref, useEffect } from "react";
import { type TextInput, type TextInputProps, View } from "react-native";
import { TextAreaState, useTextAreaLogic } from "./useTextAreaLogic";

export type TextAreaProps = Omit<TextInputProps, "style" | "multiline" | "editable" | "readOnly"> & {
  label?: string;
  /** What is wrong with the text. */
  error?: string;
  disabled?: boolean;
  /** Can be read, not changed. On Android it can't be copied either. */
  readonly?: boolean;
  ref?: Ref<TextInput>;
};

const MIN_HEIGHT = 113;
/** The box with the line under it. */
const CONTAINER_HEIGHT = 152;

/** A box to write more than a line in. */
export function TextArea(props: TextAreaProps) {
  const { disabled = false, readonly = false, error, label = "", defaultValue = "", ...input } = props;
  const styles = useStyles();
  const area = useTextAreaLogic(props);
  const { textAreaState, setTextAreaState, charCount, setCharCount, value: held, update } = area;
  const text = input.value ?? held.value ?? defaultValue;
  const restingState = error ? TextAreaState.ERROR : TextAreaState.DEFAULT;
  const name = label || input.placeholder;
  useSpokenError(name, error);

  useEffect(() => {
    setTextAreaState((before) => {
      if (disabled) return TextAreaState.DISABLED;
      return before === TextAreaState.ACTIVE ? before : restingState;
    });
  }, [disabled, restingState, setTextAreaState]);

  // An owner may bring back a draft, or empty the field after its text was sent.
  useEffect(() => setCharCount(text.length), [text, setCharCount]);

  const motion = useFieldMotion({
    isFocused: textAreaState === TextAreaState.ACTIVE,
    isError: textAreaState === TextAreaState.ERROR,
    text: text || (input.placeholder ?? ""),
  });

  return (
    <View style={styles.container}>
      <View style={styles.wrapper}>
        <FieldInput
          accessibilityLabel={name}
          accessibilityHint={error}
          {...input}
          {...{ "aria-invalid": !!error }}
          multiline
          editable={!disabled && !readonly}
          value={text}
          onChangeText={(next) => {
            update({ value: next });
            input.onChangeText?.(next);
          }}
          onFocus={(event) => {
            setTextAreaState(TextAreaState.ACTIVE);
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setTextAreaState(restingState);
            input.onBlur?.(event);
          }}
          style={[styles.input, area.stateStyles]}
        />
        <FloatingLabel {...motion.label} text={label} disabled={disabled} />
      </View>
      <View style={styles.supplementary}>
        <View accessibilityLiveRegion="polite" style={styles.supplementaryLeft}>
          <Text text={error} styleName="bodyXsRegular" customStyle={styles.error} />
        </View>
        <View style={styles.counter}>
          <Text
            text={input.maxLength && `${charCount}/${input.maxLength}`}
            styleName="bodyXsRegular"
            customStyle={styles.counterText}
          />
        </View>
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors, fontScale) => ({
  // Room for the upper half of the raised label.
  container: { minHeight: CONTAINER_HEIGHT, paddingTop: 10 * Math.min(fontScale, 2) },
  wrapper: { position: "relative" },
  input: {
    minHeight: MIN_HEIGHT * Math.min(Math.max(fontScale, 1), 2),
    padding: Space.md,
    paddingTop: Space.md,
    borderRadius: BorderRadius._8,
    borderWidth: BorderWidth.md,
    backgroundColor: colors.uiFormsBackplate,
    fontSize: FontSize.lg,
    textAlignVertical: "top",
  },
  supplementary: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: Space.xs,
    paddingHorizontal: Space._2Xs,
  },
  supplementaryLeft: { flex: 1 },
  counter: { flexShrink: 0, alignItems: "flex-end", marginEnd: Space._2Xs },
  counterText: { color: colors.textBodySubtle },
  error: { color: colors.textUrgent },
}));
