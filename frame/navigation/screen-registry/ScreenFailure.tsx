/*
 * Draws the page that takes the place of a screen that failed, with advice that fits the reason, a
 * button to try again and, where possible, one to go back. It keeps no state: the owner does the
 * retrying and has to put the real screen back.
 */
import { FontFamily, FontSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { text } from "./texts";

interface ScreenFailureProps {
  /** Its code did not come, or something in it cannot be drawn. */
  reason: "notLoaded" | "notDrawn";
  onRetry: () => void;
}

// Plain texts on purpose: this has to be there when nothing else can be loaded.
export function ScreenFailure({ reason, onRetry }: ScreenFailureProps) {
  const { textHeading, textBody } = useColors();
  // Outside a navigator this context is undefined, and the back button is then left out, as it is
  // on a first screen with nothing beneath.
  const navigation = use(NavigationContext);
  // The reason is part of the text's key: "notLoaded" reads "screenLoad.advice.notLoaded". A new
  // reason therefore needs a text of its own.
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={[styles.title, { color: textHeading }]}>
        {text("screenLoad.title")}
      </Text>
      <Text style={[styles.text, { color: textBody }]}>{text(`screenLoad.advice.${reason}`)}</Text>
      <Action label={text("screenLoad.retry")} onPress={onRetry} />
      {/* The page's own header may have gone with it. */}
      {navigation?.canGoBack() && <Action label={text("screenLoad.back")} onPress={navigation.goBack} />}
    </View>
  );
}

function Action({ label, onPress }: { label: string; onPress: () => void }) {
  const { textLink } = useColors();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.action}>
      <Text style={[styles.label, { color: textLink }]}>{label}</Text>
    </Pressable>
  );
}

/**
 * The minimum height of an action keeps it easy to tap, however small its label is.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.xs, padding: Space.lg },
  title: { fontFamily: FontFamily.sansBold, fontSize: FontSize._2Xl, textAlign: "center" },
  text: { fontFamily: FontFamily.sansRegular, fontSize: FontSize.base, textAlign: "center" },
  label: { fontFamily: FontFamily.sansMedium, fontSize: FontSize.base },
  action: { minHeight: 44, justifyContent: "center", paddingHorizontal: Space.md },
});
