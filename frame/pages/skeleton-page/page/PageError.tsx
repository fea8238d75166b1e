import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { createContext, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";

/** Fetches the page again; given to whatever stands in place of one that failed. */
export const RetryContext = createContext<(() => void) | undefined>(undefined);

interface PageErrorProps {
  title?: string;
  onRetry?: () => void;
  testID?: string;
  buttonTestID?: string;
}

/** A whole page that could not be loaded. */
export function PageError({ title, testID, buttonTestID, ...props }: PageErrorProps) {
  const { textHeading } = useColors();
  const isTextLarge = useIsTextLarge();
  const retryPage = useContext(RetryContext);
  const { onRetry = retryPage } = props;
  return (
    <View testID={testID} style={styles.page}>
      <MyQuarvelPictograms.ConnectionLost size={96} />
      <Text
        styleName="headingLgBold"
        text={title || translate("skeletonPage.notLoaded")}
        accessibilityRole="header"
        customStyle={[styles.title, !isTextLarge && styles.narrow, { color: textHeading }]}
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
  // Two even lines, instead of a full one and a last word.
  narrow: { maxWidth: 280 },
});
