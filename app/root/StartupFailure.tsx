import { translate } from "@quarvel/core/i18n";
import { restartApp } from "@quarvel/platform/restart";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import "./texts";

/** Drawn when the app cannot start: says so and offers another try. */
export function StartupFailure() {
  const colors = useColors();
  return (
    <View style={[styles.page, { backgroundColor: colors.uiRibbonBackgroundWhite }]}>
      <Text styleName="headingLgBold" text={translate("startup.failedTitle")} accessibilityRole="header" />
      <Text styleName="bodyBaseRegular" text={translate("startup.failedText")} customStyle={styles.text} />
      <Button label={translate("startup.tryAgain")} onPress={restartApp} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: Space.lg, gap: Space.xs },
  text: { marginBottom: Space.md },
});
