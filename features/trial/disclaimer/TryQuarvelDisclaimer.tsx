/*
 * Shows one sentence with two links, put together from four texts, and opens what the links lead
 * to. The license link is left to the caller through onPressEula, and without that prop a press on
 * it does nothing. The privacy link goes to openPrivacyPolicy, which needs nothing from the
 * component and is exported by itself.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { open } from "@quarvel/platform/links";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { StyleProp, TextStyle } from "react-native";
import { text } from "./texts";

interface TryQuarvelDisclaimerProps {
  customTextStyle?: StyleProp<TextStyle>;
  onPressEula?: () => void;
  maxFontSizeMultiplier?: number;
}

/** What a visitor agrees to by going on, with the ways to read it. */
export function TryQuarvelDisclaimer({
  customTextStyle,
  onPressEula,
  maxFontSizeMultiplier,
}: TryQuarvelDisclaimerProps) {
  const color = useColors("textBodySubtle");
  // The double brackets mark the links, and their order matters: onLinkClick tells them apart by
  // index alone, 0 for the license and anything else for the privacy policy. The other texts are
  // trimmed because join puts single spaces between the parts.
  const words = [
    text("eulaDisclaimer.disclaimerText").trim(),
    `[[${text("eulaDisclaimer.eulaLinkText")}]]`,
    text("eulaDisclaimer.textBetweenLinks").trim(),
    `[[${text("eulaDisclaimer.privacyLinkText")}]]`,
  ];
  return (
    <FormattedText
      text={words.join(" ")}
      textStyleKey="legalRegular"
      textCustomStyle={[{ color }, customTextStyle]}
      parsedTextLinkStyleKey="legalRegular"
      parsedTextLinkCustomStyle={[{ color, textDecorationLine: "underline" }, customTextStyle]}
      additionalTextProps={{ maxFontSizeMultiplier }}
      onLinkClick={(_link, index) => (index === 0 ? onPressEula?.() : openPrivacyPolicy())}
    />
  );
}

export function openPrivacyPolicy(): void {
  const address = text("eulaDisclaimer.privacyLinkHref");
  AnalyticsManager.sendRNLinkClick({
    linkDestinationUrl: address,
    linkName: "privacy policy",
    linkPosition: LinkPosition.BODY,
  });
  // A failure to open ends in the log, so callers have nothing to await or catch.
  open(address).catch((error) => logger.error("openPrivacyPolicy failed", getErrorMessage(error)));
}
