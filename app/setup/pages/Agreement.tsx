/*
 * Shows the licence in a web view between a title and a single button. The template supplies the
 * document, the title and a default label for the button, all built from the current colours. What
 * the button does is left to the caller, which gets the label back on a press.
 */
import { WebView } from "@quarvel/platform/web-view";
import { Button } from "@quarvel/ui/design-system/button";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { getUserAgreementTemplate } from "./userAgreement";

interface AgreementProps {
  /** The words of the agreement's own button unless others are given. */
  buttonLabel?: string;
  /**
   * Receives the words that were on the button, whether they came from the caller or the template,
   * so they can be reported as the customer saw them.
   */
  onPress: (buttonLabel: string) => void;
  testID?: string;
}

/** The licence to read, with one button under it. */
export function Agreement({ buttonLabel, onPress, testID }: AgreementProps) {
  // The app's styles do not reach into a web page, so the colours go into the template itself.
  const [ground, text, link] = useColors("uiRibbonBackgroundWhite", "textBody", "textLink");
  // Rendering again, as when the insets change, keeps the same source for the web view; only a new
  // colour builds another.
  const { source, headerText, acceptButton } = useMemo(
    () => getUserAgreementTemplate(ground, text, link),
    [ground, text, link],
  );
  const label = buttonLabel ?? acceptButton;
  const { top, bottom } = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Text
        styleName="headingLgBold"
        {...pageTitle}
        accessibilityRole="header"
        text={headerText}
        customStyle={styles.title}
      />
      <WebView source={source} style={styles.agreement} />
      <View style={styles.foot}>
        <Button label={label} testID={testID} onPress={() => onPress(label)} />
      </View>
    </View>
  );
}

/**
 * The agreement takes the height that title and foot leave over, so the button stays in view
 * however long the text is.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  title: { paddingHorizontal: Space.lg, paddingVertical: Space.md, color: colors.textHeading },
  agreement: { flex: 1 },
  foot: { padding: Space.lg, borderTopWidth: 1, borderColor: colors.uiGenericStrokeOpaque },
}));
