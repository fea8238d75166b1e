/*
 * Draws the centred title and subtitle of an onboarding page with its main button below. The
 * footer reports the click on that button itself, so a caller hands in just the step that follows
 * and must not report the same click again.
 */
import type { ButtonRecord } from "@quarvel/features/call-assistant/common";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

interface OnBoardingFooterProps {
  title: string;
  subtitle: string;
  /**
   * `title` becomes the label and `linkClick` is what gets reported. The optional `testID` comes
   * on top of the record.
   */
  nextButton: ButtonRecord & { testID?: string };
  onPress: () => void;
  isSending?: boolean;
}

/** What a page says, over its way on. */
export function OnBoardingFooter({ title, subtitle, nextButton, onPress, isSending }: OnBoardingFooterProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View style={styles.footer}>
      <TextWithStyle
        text={title}
        styleName="headingLgBold"
        accessibilityRole="header"
        customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
      />
      <TextWithStyle
        text={subtitle}
        styleName="bodyRegular"
        customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
      />
      <View style={styles.button}>
        <Button
          label={nextButton.title}
          testID={nextButton.testID}
          showSpinner={isSending}
          onPress={() => {
            // Reported first, as `onPress` may leave the page or the whole flow.
            reportClick(nextButton.linkClick);
            onPress();
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Spacing.XS, paddingHorizontal: Spacing.L },
  centred: { textAlign: "center" },
  button: { marginTop: Spacing.M },
});
