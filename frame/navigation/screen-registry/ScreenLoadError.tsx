import { translate } from "@quarvel/core/i18n";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import "./texts";

export function ScreenLoadError({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <Text styleName="headingLgBold" text={translate("screenLoad.title")} />
      <Text styleName="bodyBaseRegular" text={translate("screenLoad.advice")} />
      <Button label={translate("screenLoad.retry")} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.lg },
});
