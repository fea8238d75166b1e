import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";

export interface PageErrorProps {
  title?: string;
  onRetry?: () => void;
  testID?: string;
  buttonTestID?: string;
}

/** A whole page that could not be loaded. */
export function PageError({
  title = translate("skeletonPage.notLoaded"),
  onRetry,
  testID,
  buttonTestID,
}: PageErrorProps) {
  const { textHeading } = useColors();
  return (
    <View testID={testID} style={styles.page}>
      <MyQuarvelPictograms.ConnectionLost size={96} />
      <Text
        styleName="headingLgBold"
        text={title}
        accessibilityRole="header"
        customStyle={[styles.title, { color: textHeading }]}
      />
      {onRetry && (
        <Button
          variant="frameless"
          testID={buttonTestID}
          label={translate("skeletonPage.retry")}
          onPress={onRetry}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.xl },
  title: { textAlign: "center" },
});
