/*
 * Draws the card that the entry points to the speed test share: titles, the last result or
 * something in its place, and a button. Everything comes in through props, and the press goes back
 * to the caller together with the click data of the button. The card itself reports that it was
 * seen, once for as long as it is mounted.
 */
import { AnalyticsManager, type Impression, type LinkClick, useReportOnFocus } from "@quarvel/core/analytics";
import type { SpeedTestEntryCardData } from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import { Button } from "@quarvel/ui/design-system/button";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { EntryCardContent } from "./EntryCardContent";

export interface SpeedTestEntryCardProps {
  /**
   * Without it the frame and any children are still drawn, but there are no titles and no button.
   */
  data?: SpeedTestEntryCardData;
  isViewable?: boolean;
  /** The gateway restarts, and cannot be tested. */
  isRestarting?: boolean;
  /**
   * Gets the click data that came with the button, or undefined if there was none.
   */
  onButtonPress?: (linkClick?: LinkClick) => void;
  /**
   * Applied after the card's own margins, so a page can override them.
   */
  customStyle?: StyleProp<ViewStyle>;
  /** False where there is certainly no test yet: a card that tells of none may just not know. */
  isTested?: boolean;
  /** Stands in the place of the last test. */
  children?: ReactNode;
}

/** The last test, and a button for the next one. */
export function SpeedTestEntryCard({
  data,
  isViewable = false,
  isRestarting = false,
  isTested,
  onButtonPress,
  customStyle,
  children,
}: SpeedTestEntryCardProps) {
  const styles = useStyles();
  const { heading, description, recentTest, cta } = data ?? {};
  useImpression(data?.analytics?.impressionView, isViewable);

  // A known result wins whatever isTested says. The comparison with false is strict: undefined
  // means not known, and then nothing is shown.
  const lastTest = recentTest ? (
    <EntryCardContent
      downloadValue={recentTest.downloadSpeed}
      uploadValue={recentTest.uploadSpeed}
      dateText={recentTest.date}
    />
  ) : (
    isTested === false && <Text styleName="bodyBaseRegular" text={text("speedTest.card.noTest")} />
  );

  // Empty titles become null because React Native raises an error for a bare string inside a View.
  // Children of false or null give way to the last test. While the gateway restarts, the button
  // stays visible but disabled, with a message above it that gives the reason.
  return (
    <View style={[styles.place, customStyle]}>
      <CardContainer>
        <View style={styles.content}>
          <View style={styles.titles}>
            {heading ? (
              <Text role="heading" styleName="headingSmMedium" text={heading} customStyle={styles.heading} />
            ) : null}
            {description ? (
              <Text styleName="bodySmRegular" text={description} customStyle={styles.description} />
            ) : null}
          </View>
          {children || lastTest}
          {isRestarting && <InlineMessage preset="informative" message={text("speedTest.card.restarting")} />}
          {cta && (
            <Button
              variant="secondary"
              label={cta.label}
              disabled={isRestarting}
              onPress={() => onButtonPress?.(cta.analytics?.linkClick)}
            />
          )}
        </View>
      </CardContainer>
    </View>
  );
}

function useImpression(impression: Impression | undefined, isViewable: boolean) {
  // A ref and not state, as marking the impression as sent needs no new render.
  const isSent = useRef(false);
  // The mark is set only after all the checks, so gaining focus before the card is viewable, or
  // before its data has come, doesn't use up the one report. A different impression that arrives
  // later in the same mount is not sent.
  useReportOnFocus(() => {
    if (!isViewable || !impression || isSent.current) return;
    isSent.current = true;
    AnalyticsManager.sendRNImpression(impression);
  }, [isViewable, impression]);
}

const useStyles = getStylesWithColorsHook((colors) => ({
  place: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2 },
  content: { padding: Space.md, gap: Space.md },
  titles: { gap: Space._3Xs },
  heading: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
}));
