/*
 * Draws a centred notice with a single button that calls onRetry. It holds no state, so whoever
 * shows it must start the loading again and take the notice away. Unlike ScreenFailure, it gives
 * one advice whatever went wrong and offers no way back.
 */
import { FontFamily, FontSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { text } from "./texts";

// Plain texts on purpose: this has to be there when nothing else can be loaded.
export function ScreenLoadError({ onRetry }: { onRetry: () => void }) {
  // Hooks run only during render, so the colours are merged there over styles that are built once
  // at load.
  const { textHeading, textBody, textLink } = useColors();
  return (
    <View style={styles.page}>
      <Text style={[styles.title, { color: textHeading }]}>{text("screenLoad.title")}</Text>
      <Text style={[styles.text, { color: textBody }]}>{text("screenLoad.advice")}</Text>
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.retry}>
        <Text style={[styles.action, { color: textLink }]}>{text("screenLoad.retry")}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.xs, padding: Space.lg },
  title: { fontFamily: FontFamily.sansBold, fontSize: FontSize._2Xl, textAlign: "center" },
  text: { fontFamily: FontFamily.sansRegular, fontSize: FontSize.base, textAlign: "center" },
  action: { fontFamily: FontFamily.sansMedium, fontSize: FontSize.base },
  retry: { minHeight: 44, justifyContent: "center", paddingHorizontal: Space.md },
});
