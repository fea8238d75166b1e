/*
 * Draws the head of the trial page from the card's content and the progress that the hook works
 * out of it. While the trial runs, a progress bar and the number row are shown; once it is over,
 * both give way to a button to the plans, if the content has one. Sharing and navigation go
 * through helpers that also report the click.
 */
import { formatInputPhoneNumber } from "@quarvel/core/utils/pure";
import type { MainTrialCardData, TrialNumberData } from "@quarvel/features/trial/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { ProgressStepper } from "@quarvel/ui/design-system/stepper";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { Pressable, StyleSheet, View } from "react-native";
import { openLink } from "../openLink";
import { shareTrialNumber } from "../share";
import { text } from "../texts";
import { useTrialProgress } from "../useTrialProgress";

/** How long the trial goes on, and its number. Once it is over, the way to the plans. */
export default function MainTrialCardV2({ content = {} }: MainTrialCardData) {
  // The default covers a card without content; the parts read from it may still be undefined and
  // are checked where they are used.
  const { trialNumberData, plansCta } = content;
  const { title, subtitle, isOver, daysGone, length, trialNumber } = useTrialProgress(content);
  // With 10 days gone of 30 the stepper gets progress 10 and total 30, the plain counts and not a
  // fraction.
  return (
    <View>
      <View style={styles.hero}>
        <Words isTitle styleName="heading3XlBold" text={title} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={subtitle} />
        {isOver ? (
          plansCta && (
            <Button
              variant="secondary"
              label={plansCta.label}
              onPress={() => openLink(plansCta)}
              style={styles.plans}
            />
          )
        ) : (
          <View style={styles.progress}>
            <ProgressStepper variation="continuous" progress={daysGone} total={length} />
          </View>
        )}
      </View>
      {!isOver && trialNumber && (
        <NumberRow number={formatInputPhoneNumber(trialNumber)} data={trialNumberData} />
      )}
    </View>
  );
}

interface NumberRowProps {
  /**
   * Already formatted, and it goes into the shared text in this same form.
   */
  number: string;
  /** Without a text to share the number only shows. */
  data?: TrialNumberData;
}

/**
 * An empty title falls back to the built-in text as well, because of the || operator. The share
 * button depends on shareMyNumberText, in which shareTrialNumber puts the number in place of its
 * [[trialNumber]] mark.
 */
const NumberRow = ({ number, data }: NumberRowProps) => (
  <PageCard style={styles.row}>
    <MyQuarvelIcons.Smartphone size={IconSize._MD} colorKey="iconNeutral" />
    <View style={styles.words}>
      <Words
        styleName="bodySmRegular"
        color="textBodySubtle"
        text={data?.title || text("trialCards.number")}
      />
      <Words styleName="headingMdMedium" text={number} />
    </View>
    {!!data?.shareMyNumberText && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={data.shareMyNumber}
        onPress={() => shareTrialNumber(data, number)}
        style={styles.share}
      >
        <MyQuarvelIcons.Share size={IconSize._MD} colorKey="iconLink" />
      </Pressable>
    )}
  </PageCard>
);

/**
 * The words take up the free width, which pushes the share button to the far edge. Its 44 by 44
 * box gives the small icon a larger area to press.
 */
const styles = StyleSheet.create({
  hero: { gap: Space._2Xs, padding: Space.lg },
  progress: { marginTop: Space.sm },
  plans: { width: 300, maxWidth: "100%", marginTop: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space.md },
  words: { flex: 1 },
  share: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
