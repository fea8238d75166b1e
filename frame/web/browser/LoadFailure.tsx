/*
 * Covers its parent with the message that a page did not open and a button for another try. It
 * keeps no state: PageView shows it while the page has failed, and passes page.retry and whether a
 * reload is running.
 */
import { translate } from "@quarvel/core/i18n";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import "./texts";

/**
 * Also the height of the box around the picture, so the text stays put when the loading indicator
 * takes its place.
 */
const PICTURE = 96;

interface LoadFailureProps {
  /**
   * The button stays enabled while isTrying is set, so this can be called again during a try.
   */
  onRetry: () => void;
  /** The page is asked for once more. */
  isTrying?: boolean;
}

export function LoadFailure({ onRetry, isTrying = false }: LoadFailureProps) {
  const colors = useColors();
  return (
    <View style={[StyleSheet.absoluteFill, styles.page, { backgroundColor: colors.uiRibbonBackgroundWhite }]}>
      <View style={styles.picture}>
        {isTrying ? <LoadingIndicator /> : <MyQuarvelPictogramByName name="ConnectionLost" size={PICTURE} />}
      </View>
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
  picture: { height: PICTURE, justifyContent: "center" },
  page: { alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.lg },
  text: { textAlign: "center" },
});
