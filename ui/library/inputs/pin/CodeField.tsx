import { IS_WEB } from "@quarvel/core/utils/pure";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Durations, Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from "react-native-reanimated";

export type Cell = {
  index: number;
  /** Empty until it is typed. */
  symbol: string;
  /** Whether the next character goes here. */
  isFocused: boolean;
};

type CodeFieldProps = Omit<TextInputProps, "style" | "maxLength"> & {
  cellCount: number;
  renderCell: (cell: Cell) => ReactNode;
  rootStyle?: StyleProp<ViewStyle>;
};

/** A code, one cell for each of its characters, over one input that nobody sees. */
export function CodeField({
  value = "",
  onChangeText,
  cellCount,
  renderCell,
  rootStyle,
  onFocus,
  onBlur,
  ...input
}: CodeFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const element = useRef<TextInput>(null);
  const isFull = value.length >= cellCount;
  useEffect(() => {
    if (isFull) element.current?.blur();
  }, [isFull]);

  const strangers = input.keyboardType === "number-pad" ? /\D/g : /\s/g;
  const next = Math.min(value.length, cellCount - 1);
  return (
    <HiddenFromReplay style={[styles.row, rootStyle]}>
      {Array.from({ length: cellCount }, (_, index) => (
        <View key={index} aria-hidden importantForAccessibility="no-hide-descendants" style={styles.cell}>
          {renderCell({ index, symbol: value[index] ?? "", isFocused: isFocused && index === next })}
        </View>
      ))}
      <TextInput
        {...input}
        ref={element}
        value={value}
        // iOS would enlarge the letters, but not the negative space that keeps them narrow.
        allowFontScaling={false}
        // Copied codes come with blanks, those of digits also with dashes.
        onChangeText={(text) => onChangeText?.(text.replace(strangers, "").slice(0, cellCount))}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={styles.input}
      />
    </HiddenFromReplay>
  );
}

/** Blinks where the next character goes. */
export function Cursor() {
  const { BLUE } = useColors();
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.value = withRepeat(withTiming(0, { duration: Durations.XL }), -1, true);
  }, [opacity]);
  const blink = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View testID="codeFieldCursor" style={[styles.cursor, { backgroundColor: BLUE }, blink]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Spacing.XS },
  cell: { flexShrink: 1 },
  input: {
    ...StyleSheet.absoluteFill,
    // Phones offer nothing to paste in an input that is quite clear, and enlarge a page with small letters in it.
    opacity: IS_WEB ? 0 : 0.015,
    fontSize: 16,
    // Wherever a cell is touched, the caret belongs behind the last character: hardly any touch is before letters so
    // narrow. Browsers also take one above their line for one before them.
    letterSpacing: -8,
    ...(IS_WEB && { lineHeight: 200 }),
  },
  cursor: { width: 2, height: 24 },
});
