/*
 * Draws the one action that fits the given type: a button to learn more, a button that opens the
 * link, or a warning card for a phone whose protection is inactive. The type is decided by the
 * caller, and so are the handlers, except for sharing a message, which is done here. Labels come
 * from the store, and the buttons and links fall back to the dashboard's own texts.
 */
import { logger } from "@quarvel/core/logger";
import { useAppSelector } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { msdbTestIds } from "@quarvel/features/security/pieces";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { share } from "@quarvel/platform/share";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Button, ButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { BorderRadius, ButtonType, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { openIcon } from "../feature-lists/icons";
import { text } from "../texts";
import { RedesignedCtaType } from "./ctaRules";

interface RedesignedCtaProps {
  type: RedesignedCtaType;
  /**
   * Used only in the message about another user's phone. Without it the name's place in that text
   * is left blank.
   */
  nickName?: string;
  onLearnMore: () => void;
  /** Missing where the phone has no page to open. */
  onOpenLink?: () => void;
}

/** What can be done about a phone's protection. Whoever presses is reported by the card. */
export function RedesignedCta({ type, nickName = "", onLearnMore, onOpenLink }: RedesignedCtaProps) {
  const labels = useAppSelector(selectMsdbLabels);
  const { BLUE } = useColors();
  // Shared by both buttons. Their own analytics are off because the card reports the press, which
  // would otherwise be counted twice.
  const framed = { buttonType: ButtonType.BLUE_FRAME, isAnalyticEnabled: false };
  // Shared by both warning cards, which differ only in description, link text and what a press
  // does.
  const inactive = {
    testID: msdbTestIds.mobileSecurityCardRedesign,
    title: labels.advancedInactiveCTATitle,
    icon: <MyQuarvelIcons.ExclamationTriangleFilled colorKey="iconWarning" size={20} />,
  };

  switch (type) {
    case RedesignedCtaType.BUTTON:
      return (
        <Button
          {...framed}
          buttonId="activeNotAdvanced"
          text={labels.learnMoreCTALabel || text("msdbModal.learnMore")}
          onPress={onLearnMore}
          customStyle={styles.button}
        />
      );
    // This button has no use without a link, so nothing is drawn when onOpenLink is missing.
    case RedesignedCtaType.BUTTON_WITH_ICON:
      return (
        onOpenLink && (
          <ButtonWithIcon
            {...framed}
            buttonId="activeFirstAdvancedMonthly"
            text={labels.buttonWithIconText || text("msdbModal.openApp")}
            icon={openIcon(BLUE)}
            onPress={onOpenLink}
            customStyle={[styles.button, styles.withIcon]}
          />
        )
      );
    // Unlike the button above, the card stays without a link, since its warning still holds; only
    // the link text is dropped.
    case RedesignedCtaType.INACTIVE_PRIMARY:
      return (
        <ServiceStatusCard
          {...inactive}
          description={labels.advancedUnlInactiveFirstUserCTASubtitle}
          ctaText={onOpenLink && (labels.activateCTALabel || text("msdbModal.activate"))}
          onPress={onOpenLink}
        />
      );
    // This user cannot activate the other person's phone here, so the press opens the share dialog
    // with a prepared message. The name is given to replace by a function, because in a plain
    // string $ has a special meaning: a nickname "A$$" would come out as "A$". Only the first
    // [[NICKNAME]] is replaced. A rejected share is logged as a warning and changes nothing on the
    // screen.
    case RedesignedCtaType.INACTIVE_OTHER:
      return (
        <ServiceStatusCard
          {...inactive}
          description={labels.advancedUnlInactiveOtherUserCTASubtitle?.replace(
            "[[NICKNAME]]",
            () => nickName,
          )}
          ctaText={labels.sendMessageCTALabel || text("msdbModal.sendMessage")}
          onPress={() =>
            share({ title: labels.shareSubject, message: labels.shareMessage }).catch((error) =>
              logger.warn("Sharing failed", getErrorMessage(error)),
            )
          }
        />
      );
    // A type without a case above draws nothing, so a new one stays invisible until it gets its
    // own case.
    default:
      return null;
  }
}

/**
 * The button with an icon takes both styles, the first for the rounded frame and the second to
 * centre its content.
 */
const styles = StyleSheet.create({
  button: { borderRadius: BorderRadius["5XL"] },
  withIcon: { justifyContent: "center", padding: Spacing.S },
});
