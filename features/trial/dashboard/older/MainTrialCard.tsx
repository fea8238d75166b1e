/*
 * Draws the trial's state on a blue card: a ring of the time gone, the texts, the number as a
 * share button, and the plans button. The progress hook decides what is shown: the ring and the
 * number go away when the trial is over, while the plans button depends just on its own data and
 * so can appear during the trial too.
 */
import { formatInputPhoneNumber } from "@quarvel/core/utils/pure";
import type { MainTrialCardData } from "@quarvel/features/trial/names";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { openLink } from "../openLink";
import { share } from "../share";
import { useTrialProgress } from "../useTrialProgress";
import { ProgressRing } from "./ProgressRing";

/** How long the trial goes on, its number, and the way to the plans. */
export default function MainTrialCard({ content = {} }: MainTrialCardData) {
  const { shareMyNumberData, trialNumberData, plansCta } = content;
  const { title, subtitle, isOver, daysGone, length, trialNumber } = useTrialProgress(content);
  const { ALWAYS_QUARVEL_BLUE: backgroundColor, ALWAYS_WHITE: color } = useColors();
  // One style for the texts that sit straight on the blue.
  const white = [styles.words, { color }];

  // Shares the ready text from shareMyNumberData, passed on as it is; without that data a press
  // does nothing.
  function onShareMyNumberClick() {
    if (!shareMyNumberData) return;
    const { shareText, shareTitle, shareSubtitle, analyticsLinkClick } = shareMyNumberData;
    share({ text: shareText, title: shareTitle, subtitle: shareSubtitle, analyticsLinkClick });
  }

  // The ring takes a fraction: 6 days gone of 30 gives 0.2. The spoken label joins the formatted
  // number and the share wording with a comma; filtering first drops a missing wording, so no
  // loose comma is left at the end.
  return (
    <View style={[styles.card, { backgroundColor }]}>
      {!isOver && <ProgressRing share={daysGone / length} />}
      <TextWithStyle styleName="headingXlBold" text={title} accessibilityRole="header" customStyle={white} />
      <TextWithStyle styleName="bodyRegular" text={subtitle} customStyle={white} />
      {!isOver && trialNumber && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={[formatInputPhoneNumber(trialNumber), trialNumberData?.shareMyNumber]
            .filter(Boolean)
            .join(", ")}
          onPress={onShareMyNumberClick}
          style={styles.number}
        >
          <TextWithStyle
            styleName="headingLgBold"
            text={formatInputPhoneNumber(trialNumber)}
            customStyle={white}
          />
          <MyQuarvelIcons.Share size={24} color={color} />
        </Touchable>
      )}
      {plansCta && (
        <ButtonWithStyle
          variant="btnDefSecondary"
          text={plansCta.label}
          onPress={() => openLink(plansCta)}
          customStyle={[styles.plans, { backgroundColor, borderColor: color }]}
          customTextStyle={{ color }}
        />
      )}
    </View>
  );
}

/**
 * The number's row is at least 44 high to be easy to press.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: Spacing.S,
    margin: Spacing.L,
    padding: Spacing.L,
    borderRadius: BorderRadius.L,
  },
  words: { textAlign: "center" },
  number: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: Spacing.S },
  plans: { alignSelf: "stretch" },
});
