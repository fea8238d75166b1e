/*
 * Puts the bold face last in the style array, where later entries win, so a caller can change size
 * or colour but not the face. The remaining props go through untouched.
 */
import { PlainText } from "@quarvel/ui/library/text";
import { FontsFamily } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import type { AccessibilityRole, StyleProp, TextStyle } from "react-native";

type BoldTextProps = {
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityRole?: AccessibilityRole;
};

/** A text in the caller's style, always in the bold face. */
export function BoldText({ textStyle, ...rest }: BoldTextProps) {
  return <PlainText {...rest} style={[textStyle, { fontFamily: FontsFamily.SANS_BOLD }]} />;
}
