import { translate } from "@quarvel/core/i18n";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import "./texts";

export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const colors = useColors();
  return (
    <View style={[StyleSheet.absoluteFill, styles.page, { backgroundColor: colors.uiRibbonBackgroundWhite }]}>
      <MyQuarvelPictogramByName name="ConnectionLost" size={96} />
      <Text
        styleName="headingLgBold"
        text={translate("inAppBrowser.failedTitle")}
        customStyle={styles.text}
      />
      <Text text={translate("inAppBrowser.failedText")} customStyle={styles.text} />
      <Button variant="frameless" label={translate("inAppBrowser.retry")} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.lg },
  text: { textAlign: "center" },
});
