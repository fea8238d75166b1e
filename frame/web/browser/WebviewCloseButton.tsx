/*
 * Renders the browser's close button as one line of text and leaves the closing itself to the
 * callback it is given. The flag that sets the text colour is the same one that the navigation bar
 * and the header options read, so a change of flag here has to fit those too.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, TouchableOpacity } from "react-native";
import "./texts";

export function WebviewCloseButton({ onClickCloseButton }: { onClickCloseButton: () => void }) {
  const isOnRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  const color = useColors(isOnRibbon ? "ALWAYS_HIGH_EMPHASIS_REV" : "BLUE");

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onClickCloseButton}
      style={styles.button}
    >
      <Text
        allowFontScaling={false}
        customStyle={{ color }}
        numberOfLines={1}
        styleName="bodySmMedium"
        text={translate("inAppBrowser.closeButtonText")}
      />
    </TouchableOpacity>
  );
}

/**
 * The text alone would be a small target, so the touch area is held to at least 44 by 44.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, minWidth: 44, justifyContent: "center", paddingHorizontal: Space.md },
});
