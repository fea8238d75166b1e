/*
 * Draws the search field: a rounded frame with an icon, the input and a cross to empty it. The
 * text belongs to the parent: it comes in as value and each change goes out through onChangeText.
 * Focus is followed by useInputLogic to colour the frame. SearchWithModal puts this field in its
 * modal and borrows the styles for its button on the page.
 */
import { FieldInput, type FieldInputProps } from "@quarvel/ui/design-system/text-field";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ReactNode, useImperativeHandle, useRef } from "react";
import { Pressable, type StyleProp, type TextInput, View, type ViewStyle } from "react-native";
import { crossIconTestId, SearchSizeEnum } from "./searchBarConstants";
import { translate } from "./texts";
import { useInputLogic } from "./useInputLogic";

type SearchSize = (typeof SearchSizeEnum)[keyof typeof SearchSizeEnum];

/**
 * The input's style is set here and not open to callers; containerStyle reaches the frame instead.
 */
export type SmallSearchBarProps = Omit<FieldInputProps, "style" | "children"> & {
  size?: SearchSize;
  /** Told after the cross has emptied the field. */
  onClear?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands at the end of the field instead of the cross. */
  trailing?: ReactNode;
};

export function SmallSearchBar({
  ref,
  value = "",
  onChangeText,
  onClear,
  placeholder = translate("searchBar.search"),
  size = SearchSizeEnum.BASE,
  onBlur,
  onFocus,
  containerStyle,
  trailing,
  ...input
}: SmallSearchBarProps) {
  const styles = useSearchStyles();
  const field = useRef<TextInput>(null);
  // The cross needs the input even when the caller passes no ref, so the field has its own and
  // shares it with the caller's.
  useImperativeHandle(ref, () => field.current as TextInput);
  const { isFocused, handleFocus, handleBlur } = useInputLogic(onBlur, onFocus);

  // The parent empties the text, then hears of the clearing. Focus comes last, since a press on
  // the cross can take it from the input. Without onChangeText the old value stays.
  const clear = () => {
    onChangeText?.("");
    onClear?.();
    field.current?.focus();
  };

  // What stands before the spread of input is a default that callers may change, such as
  // returnKeyType; what stands after it is fixed. The cross shows for "Dallas" but not for "", and
  // not at all beside a trailing element.
  return (
    <View style={[styles.frame, styles[size], isFocused && styles.focused, containerStyle]}>
      <MyQuarvelIcons.Search size={IconSize._MD} colorKey="iconNeutralSubtle" />
      <FieldInput
        accessibilityLabel={placeholder}
        returnKeyType="search"
        autoCorrect={false}
        {...input}
        ref={field}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        onFocus={handleFocus}
        onBlur={handleBlur}
        style={styles.input}
      />
      {trailing}
      {!trailing && value !== "" && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate("searchBar.clear")}
          hitSlop={10}
          onPress={clear}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <MyQuarvelIcons.Close size={IconSize._MD} colorKey="iconNeutral" testID={crossIconTestId} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The keys sm and base must equal the values of SearchSizeEnum, as they are looked up by size.
 * placeholder and typed have the same padding as input, so the button on the page stands as the
 * field would.
 */
export const useSearchStyles = getStylesWithColorsHook((colors) => ({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingHorizontal: Space.md,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
    backgroundColor: colors.uiFormsBackplate,
  },
  sm: { minHeight: 44 },
  base: { minHeight: 56 },
  focused: { borderColor: colors.uiFormsStrokeActive },
  input: { flex: 1, minWidth: 0, paddingVertical: Space.xs },
  pressed: { opacity: Opacity._80 },
  placeholder: { flex: 1, paddingVertical: Space.xs, color: colors.uiFormsLabelText },
  typed: { flex: 1, paddingVertical: Space.xs, color: colors.textHeading },
}));
