/*
 * Draws the wizard's last page: a title and a description in the middle, and below them the button
 * that ends the wizard. The words come with the preferences data, and the page load is reported
 * from the same record. Pressing the button passes its link click to skipFlow, so that leaving and
 * its report go together.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { outroTestID } from "@quarvel/features/call-assistant/names";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { usePageColor, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { ScrollView, StyleSheet, View } from "react-native";
import type { OutroStep } from "./records";

interface PreferencesOutroScreenProps {
  data: OutroStep;
  /** Ends the wizard. */
  skipFlow: (linkClick?: LinkClick) => void;
}

export function PreferencesOutroScreen({ data, skipFlow }: PreferencesOutroScreenProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const bottom = useBottomPaddingStyle();
  const { title, description, button, analytics } = data;
  // The analytics may be missing; the hook is called all the same, since a hook can't stand behind
  // a condition.
  usePageLoad(analytics?.pageLoad);
  usePageColor("uiRibbonBackgroundWhite");
  return (
    <View style={[styles.page, bottom]}>
      <ScrollView contentContainerStyle={styles.words}>
        <TextWithStyle
          text={title}
          styleName="headingXlBold"
          accessibilityRole="header"
          customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
        />
        <TextWithStyle
          text={description}
          styleName="bodyRegular"
          customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
        />
      </ScrollView>
      <ButtonWithStyle
        variant="btnDefSecondary"
        text={button.title}
        testID={outroTestID.buttonDone}
        customStyle={styles.button}
        onPress={() => skipFlow(button.linkClick)}
      />
    </View>
  );
}

/**
 * The words grow to fill the scroll area, which centres a short text and lets a long one scroll.
 * The button lies outside that area and so stays in view.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacing.L },
  words: { flexGrow: 1, justifyContent: "center", gap: Spacing.XS },
  centred: { textAlign: "center" },
  button: { alignSelf: "stretch", marginBottom: Spacing.M },
});
