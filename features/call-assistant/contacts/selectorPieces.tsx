import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Opacity, Spacing, textStyles, useColors } from "@quarvel/ui/theme";
import { memo } from "react";
import { Pressable, StyleSheet, TextInput, View } from "react-native";

interface TopSectionProps {
  cancel: string;
  title: string;
  done: string;
  onCancelPress: () => void;
  onDonePress: () => void;
  isDoneDisabled?: boolean;
}

export const TopSection = memo(function TopSection(props: TopSectionProps) {
  const { cancel, title, done, onCancelPress, onDonePress, isDoneDisabled } = props;
  const { HIGH_EMPHASIS } = useColors();
  return (
    <View style={styles.top}>
      <TextButton text={cancel} onPress={onCancelPress} />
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

const LONGEST_SEARCH = 20;

interface ContactsSearchInputProps {
  icon: string;
  placeholder: string;
  value: string;
  onChangeValue: (value: string) => void;
}

export function ContactsSearchInput({ icon, placeholder, value, onChangeValue }: ContactsSearchInputProps) {
  const { DISABLED, FORM_FIELD_BG, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View style={[styles.search, { backgroundColor: FORM_FIELD_BG }]}>
      <SvgUriSupportFallbackMemoized uri={icon} width={24} height={24} fill={MEDIUM_EMPHASIS} />
      <TextInput
        value={value}
        onChangeText={onChangeValue}
        maxLength={LONGEST_SEARCH}
        placeholder={placeholder}
        placeholderTextColor={DISABLED}
        accessibilityLabel={placeholder}
        autoCorrect={false}
        style={[textStyles.bodyRegular, styles.field, { color: HIGH_EMPHASIS }]}
      />
    </View>
  );
}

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
    borderRadius: BorderRadius["5XL"],
  },
  field: { flex: 1, paddingVertical: Spacing.S },
});
