/*
 * Draws a panel with a caption, the formatted number and a share button. It keeps no state: number
 * and texts come in as props, and a press hands both to the shared helper, which opens the share
 * sheet and reports the click.
 */
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, MAX_FONT_SIZE_MULTIPLIER, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { shareTrialNumber } from "../share";
import type { TrialNumberProps } from "../TrialNumber";

/** The trial's own phone number, with a button to share it. */
export function TrialNumber({ trialNumber, trialNumberData }: TrialNumberProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, GRAY_200 } = useColors();
  // Spread into all three texts so that large system fonts stop growing them at the same point.
  const scale = { maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER };
  // Formatting is for show; the helper gets the number as it came in.
  return (
    <View style={[styles.panel, { backgroundColor: GRAY_200 }]}>
      <TextWithStyle
        {...scale}
        styleName="bodySmRegular"
        text={trialNumberData.title}
        customStyle={[styles.words, { color: MEDIUM_EMPHASIS }]}
      />
      <TextWithStyle
        {...scale}
        styleName="headingLgBold"
        text={getFormattedUSSubscriberPhoneNumber(trialNumber)}
        customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
      />
      <ButtonWithStyle
        {...scale}
        variant="btnDefSecondary"
        text={trialNumberData.shareMyNumber}
        onPress={() => shareTrialNumber(trialNumberData, trialNumber)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: "100%", gap: Spacing.S, padding: Spacing.L, borderRadius: BorderRadius.L },
  words: { textAlign: "center" },
});
