/*
 * Shows that a line is suspended and offers the way back that fits the case. A customer who may
 * reactivate gets a full button, and anyone else gets an inset card with a message, a link or
 * both. Either button follows its link for the line that the page is about, which comes from the
 * page's context and not from props.
 */
import { FloatingCard, followLink, type HubLink, HubText } from "@quarvel/features/wireless/hub-parts";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { useFontScale } from "@quarvel/platform/appearance";
import { infoIconRound } from "@quarvel/ui/icons/info";
import { ButtonSize, ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export interface SuspendedData {
  title?: string;
  description?: string;
  /** The customer suspended the line, and may end that. */
  isEligibleToReactivate?: boolean;
  /**
   * Not shown when the customer may reactivate, even if it is filled in.
   */
  involuntaryMessage?: string;
  /**
   * Used in both cases: as the main button when reactivation is allowed, else as a text link under
   * the message.
   */
  button?: HubLink;
}

export default function SuspendedCard({
  title,
  description,
  isEligibleToReactivate,
  involuntaryMessage,
  button,
}: SuspendedData) {
  const backgroundColor = useColors("BACKGROUND");
  // A missing `isEligibleToReactivate` counts as false and leads to the involuntary case. An
  // eligible customer without a button sees the title and description alone.
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <HubText text={title} styleName="headingMdBold" accessibilityRole="header" customStyle={styles.title} />
      <HubText text={description} styleName="bodySmRegular" colorKey="MEDIUM_EMPHASIS" />
      {isEligibleToReactivate ? (
        button && <VoluntarySuspended button={button} />
      ) : (
        <InvoluntarySuspended message={involuntaryMessage} button={button} />
      )}
    </View>
  );
}

function VoluntarySuspended({ button }: { button: HubLink }) {
  const line = usePageSubject();
  return (
    <View style={styles.wayBack}>
      <ButtonWithStyle
        variant="btnDefPrimaryFW"
        size={ButtonSize.L}
        text={button.title}
        onPress={() => followLink(button, line)}
      />
    </View>
  );
}

function InvoluntarySuspended({ message, button }: { message?: string; button?: HubLink }) {
  const line = usePageSubject();
  // Any scale above 1 makes the first line of text taller, so the icon is moved down a little to
  // stay beside it.
  const isTextLarge = useFontScale() > 1;
  // Avoids an empty card with a lone icon. It has to come after the hooks above, which must run in
  // the same order on each render.
  if (!message && !button) return null;
  return (
    <FloatingCard style={[styles.message, styles.wayBack]}>
      <View style={isTextLarge && styles.lowered}>{infoIconRound()}</View>
      <View style={styles.words}>
        <HubText text={message} />
        {button && (
          <ButtonWithStyle
            variant="btnDefLink"
            text={button.title}
            onPress={() => followLink(button, line)}
            customStyle={styles.link}
          />
        )}
      </View>
    </FloatingCard>
  );
}

/**
 * `message` sets the inset card's side and bottom margins to zero, so the outer card's padding
 * alone spaces it there.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.M, paddingVertical: Spacing.XL },
  title: { marginBottom: Spacing.XS },
  wayBack: { marginTop: Spacing.XL },
  message: { flexDirection: "row", gap: Spacing.S, marginHorizontal: 0, marginBottom: 0 },
  lowered: { marginTop: Spacing.XS },
  words: { flex: 1 },
  link: { alignSelf: "flex-start", marginTop: Spacing.XS, paddingHorizontal: 0 },
});
