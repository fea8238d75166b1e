/*
 * Shows a link that opens the trial's terms in a modal. This card owns the visible state: the link
 * sets it, and the modal asks for it to be cleared through closeModal. Opening and closing are
 * each reported as well, and the modal receives its own reports from the card's data.
 */
import { AnalyticsMORVASK } from "@quarvel/core/analytics";
import type { LicenseAgreementCardData } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { TryQuarvelConfirmLongLegalModal } from "../legal/longLegalModals";

/** The way to the trial's terms. */
export default function TryQuarvelLicenseAgreementCard(card: LicenseAgreementCardData) {
  const [isVisible, setIsVisible] = useState(false);
  const { MEDIUM_EMPHASIS: color } = useColors();

  // The press is reported here, because the link itself knows nothing of analytics.
  function open() {
    reportClick(card.longLegalLinkClick);
    setIsVisible(true);
  }
  // Passed to the modal as closeModal. Without the change of state the modal would stay visible,
  // as isVisible comes from here alone.
  function close() {
    AnalyticsMORVASK.modalClosed();
    setIsVisible(false);
  }

  return (
    <>
      <Touchable accessibilityRole="link" onPress={open} style={styles.link}>
        <TextWithStyle
          styleName="legalRegular"
          text={card.linkTitle}
          customStyle={[styles.words, { color }]}
        />
      </Touchable>
      <TryQuarvelConfirmLongLegalModal
        url={card.termLink}
        isVisible={isVisible}
        closeModal={close}
        analyticsPageLoad={card.longLegalModalPageLoad}
        closeXAnalyticsLinkClick={card.longLegalModalCloseXLinkClick}
        closeDrawerAnalyticsLinkClick={card.longLegalModalCloseDrawerLinkClick}
      />
    </>
  );
}

/**
 * The least height keeps the small legal print easy to press.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: "center", marginHorizontal: Spacing.L },
  words: { textAlign: "center", textDecorationLine: "underline" },
});
