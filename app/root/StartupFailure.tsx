/*
 * Shows a title, an explanation and a button that restarts the app. It takes no props and keeps no
 * state, so the start-up gate and the crash boundary can both put it where their screens would
 * have been.
 */
import { restartApp } from "@quarvel/platform/restart";
import { Button } from "@quarvel/ui/design-system/button";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet } from "react-native";
import { text } from "./texts";

/** Drawn in the place of the whole app when it cannot start or go on: says so and offers another try. */
export function StartupFailure() {
  const colors = useColors();
  // It scrolls so that the button stays within reach when large type makes the texts taller than
  // the screen.
  return (
    <ScrollView
      style={{ backgroundColor: colors.uiRibbonBackgroundWhite }}
      contentContainerStyle={styles.page}
    >
      <Text
        styleName="headingLgBold"
        text={text("startup.failedTitle")}
        {...pageTitle}
        accessibilityRole="header"
        customStyle={[styles.text, { color: colors.textHeading }]}
      />
      <Text
        styleName="bodyBaseRegular"
        text={text("startup.failedText")}
        customStyle={[styles.text, { color: colors.textBody }]}
      />
      <Button label={text("startup.tryAgain")} onPress={restartApp} style={styles.button} />
    </ScrollView>
  );
}

/**
 * With `flexGrow` the page fills the screen, which centres short content, and can still grow past
 * it. The button stretches by itself because the page centres its children.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.xs, padding: Space.xl },
  text: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: Space.md },
});
