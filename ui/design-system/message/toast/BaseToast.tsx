/*
 * Draws a toast as an optional icon and one trimmed text inside NoticeFrame. The same trimmed
 * words go to the frame, the visible text and its accessibility label, so the three cannot differ.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { NoticeFrame } from "../NoticeFrame";
import { TOAST_DISPLAY_TIME } from "./useToastSnackbarAnimation";

export type BaseToastProps = {
  icon?: ReactNode;
  borderStyle?: StyleProp<ViewStyle>;
  textMessage?: string;
  displayTimeMs?: number;
  testID?: string;
};

/**
 * The defaults step in only for undefined. A displayTimeMs of Infinity passes through unchanged,
 * which the animation hook treats as no timer.
 */
export function BaseToast({
  icon,
  borderStyle,
  textMessage = "",
  displayTimeMs = TOAST_DISPLAY_TIME,
  testID = "toast-container",
}: BaseToastProps) {
  const color = useColors("textInverseBody");
  // The default "" above keeps `trim` from failing when no message is given.
  const words = textMessage.trim();
  return (
    <NoticeFrame words={words} displayTimeMs={displayTimeMs} borderStyle={borderStyle} testID={testID}>
      {icon && <View style={styles.icon}>{icon}</View>}
      <Text
        text={words}
        accessibilityLabel={words}
        styleName="bodyBaseMedium"
        customStyle={[styles.text, { color }]}
      />
    </NoticeFrame>
  );
}

/**
 * `flex: 1` keeps a long text within the row, next to the icon.
 */
const styles = StyleSheet.create({
  icon: { alignItems: "center", justifyContent: "center", marginRight: Space.sm },
  text: { flex: 1 },
});
