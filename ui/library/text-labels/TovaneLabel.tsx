/*
 * Draws labels of one size in two faces, each with its own default colour. The caller's style
 * comes last and can replace the colour, the face or the size.
 */
import { PlainText } from "@quarvel/ui/library/text";
import { TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

/**
 * The accessible switch is left out because only the regular label offers it; the medium one is
 * always accessible.
 */
type TovaneLabelProps = { children?: ReactNode; style?: StyleProp<TextStyle>; testID?: string };

/** A label in the brand typeface's medium face; nothing without content. */
export function TovaneMediumLabel({ children, style, testID }: TovaneLabelProps) {
  // The hook runs before the early return, since its place must not change when content comes or
  // goes.
  const { BLACK } = useDeprecatedColors();
  // An empty string and the number 0 count as no content, too.
  if (!children) return null;
  return (
    <PlainText accessible testID={testID} style={[styles.medium, { color: BLACK }, style]}>
      {children}
    </PlainText>
  );
}

/** A label in the brand typeface's regular face; nothing without content. */
export function TovaneRegularLabel({
  children,
  style,
  testID,
  accessible = true,
}: TovaneLabelProps & { accessible?: boolean }) {
  const { SPECIAL_DARK_GREY } = useDeprecatedColors();
  if (!children) return null;
  return (
    <PlainText
      accessible={accessible}
      testID={testID}
      style={[styles.regular, { color: SPECIAL_DARK_GREY }, style]}
    >
      {children}
    </PlainText>
  );
}

/**
 * Shared by both faces, so that they line up when stacked.
 */
const size = { fontSize: 16, lineHeight: 24 };

const styles = StyleSheet.create({
  medium: { ...size, fontFamily: TovaneFonts.SANS_MEDIUM },
  regular: { ...size, fontFamily: TovaneFonts.SANS_REGULAR },
});
