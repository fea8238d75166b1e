/*
 * Places the icon beside the text, centred or at the top.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** A longer message takes more than one line. */
const SINGLE_LINE_TEXT_CHAR_COUNT = 40;

type SnackbarIconProps = { icon?: ReactNode; charCount: number; title?: string };

export function SnackbarIcon({ icon, charCount, title }: SnackbarIconProps) {
  if (!icon) return null;
  // "AutoPay is on." has 14 characters, so its icon is centred; 41 characters, or a title of
  // whatever length, move it to the top.
  const isMultiLine = charCount > SINGLE_LINE_TEXT_CHAR_COUNT || !!title;
  return <View style={[styles.icon, { alignSelf: isMultiLine ? "flex-start" : "center" }]}>{icon}</View>;
}

const styles = StyleSheet.create({ icon: { marginRight: Space.sm } });
