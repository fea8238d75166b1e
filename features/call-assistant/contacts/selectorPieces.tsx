/*
 * Draws the upper part of the contact selector: a bar with a title between two text buttons, and a
 * search field. The caller owns the search text and decides when the buttons are disabled; each
 * press or keystroke goes back through a callback. The one piece of state kept here is whether the
 * field has the focus, which colours its border.
 */
import { isWeb } from "@quarvel/platform/device";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Opacity, Spacing, textStyles, useColors } from "@quarvel/ui/theme";
import { memo, useState } from "react";
import { Pressable, StyleSheet, TextInput, type TextStyle, View } from "react-native";

/**
 * The two flags are separate because Done can be disabled while Cancel still works, as when
 * nothing is ticked. A flag left out means enabled.
 */
interface TopSectionProps {
  cancel: string;
  title: string;
  done: string;
  onCancelPress: () => void;
  onDonePress: () => void;
  isCancelDisabled?: boolean;
  isDoneDisabled?: boolean;
}

/**
 * memo compares the props one by one, handlers included, so a new function counts as a change and
 * draws the bar again.
 */
export const TopSection = memo(function TopSection(props: TopSectionProps) {
  const { cancel, title, done, onCancelPress, onDonePress, isCancelDisabled, isDoneDisabled } = props;
  const { HIGH_EMPHASIS } = useColors();
  // The title may shrink, which leaves the buttons their room when it is long. Bar texts follow
  // the phone's font size up to a factor of 1.3.
  return (
    <View style={styles.top}>
      <TextButton text={cancel} onPress={onCancelPress} disabled={isCancelDisabled} />
      <TextWithStyle
        text={title}
        styleName="headingSmBold"
        accessibilityRole="header"
        maxFontSizeMultiplier={1.3}
        customStyle={[styles.title, { color: HIGH_EMPHASIS }]}
      />
      <TextButton text={done} onPress={onDonePress} disabled={isDoneDisabled} />
    </View>
  );
});

interface TextButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

/**
 * Disabling both blocks the press and greys the text. The accessibility label repeats the visible
 * text, so a screen reader names the button by the same word.
 */
function TextButton({ text, onPress, disabled = false }: TextButtonProps) {
  const { BLUE, DISABLED } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.textButton, pressed && styles.pressed]}
    >
      <TextWithStyle
        text={text}
        styleName="bodyRegular"
        maxFontSizeMultiplier={1.3}
        customStyle={{ color: disabled ? DISABLED : BLUE }}
      />
    </Pressable>
  );
}

/**
 * Counts every sign typed, blanks included; the field itself takes no more, so longer text never
 * reaches the caller.
 */
const LONGEST_SEARCH = 20;
/** The border of the round field shows the focus. */
const NO_RING = isWeb && ({ outlineStyle: "none" } as unknown as TextStyle);

/**
 * The icon is an address to load the picture from; without it the text field has the whole width.
 */
interface ContactsSearchInputProps {
  icon?: string;
  placeholder: string;
  value: string;
  onChangeValue: (value: string) => void;
}

/**
 * The field shows what the caller passes back as `value`, so a caller that ignores onChangeValue
 * would leave it unchanged.
 */
export function ContactsSearchInput({ icon, placeholder, value, onChangeValue }: ContactsSearchInputProps) {
  const { BLUE, DISABLED, FORM_FIELD_BG, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const [isFocused, setIsFocused] = useState(false);
  // At rest the border has the colour of the background. It is invisible but keeps its width, so
  // gaining the focus doesn't shift the layout.
  const borderColor = isFocused ? BLUE : FORM_FIELD_BG;
  // The placeholder also serves as the accessibility label, since the field has no other caption.
  // Autocorrection is off, as it would change names into common words.
  return (
    <View style={[styles.search, { backgroundColor: FORM_FIELD_BG, borderColor }]}>
      {icon && <SvgUriSupportFallbackMemoized uri={icon} width={24} height={24} fill={MEDIUM_EMPHASIS} />}
      <TextInput
        value={value}
        onChangeText={onChangeValue}
        maxLength={LONGEST_SEARCH}
        placeholder={placeholder}
        placeholderTextColor={DISABLED}
        accessibilityLabel={placeholder}
        autoCorrect={false}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[textStyles.bodyRegular, styles.field, { color: HIGH_EMPHASIS }, NO_RING]}
      />
    </View>
  );
}

/**
 * Text buttons are at least 44 by 44, so even a short word leaves enough area for a finger.
 */
const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Spacing.XS },
  title: { flexShrink: 1, textAlign: "center" },
  textButton: { minHeight: 44, minWidth: 44, justifyContent: "center" },
  pressed: { opacity: Opacity.L },
  search: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.XS,
    minHeight: 48,
    marginVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderRadius: BorderRadius["5XL"],
  },
  field: { flex: 1, paddingVertical: Spacing.S },
});
