import type { WbbAgreement, WbbLegals, WebLinkAndText } from "@quarvel/features/wbb/feed";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { TermsAndConditionsCards, type TermsAndConditionsCardsProps } from "./TermsAndConditionsCards";

interface LegalsFooterProps extends Omit<TermsAndConditionsCardsProps, "agreements"> {
  legals: WbbLegals;
  /** Those that hold for this order. */
  agreements: WbbAgreement[] | undefined;
}

/** All that has to be accepted, and where to read more. */
export function LegalsFooter({ legals, agreements, ...acceptance }: LegalsFooterProps) {
  const { followingTermsHeader, detailsWebLink, electronicConsent, agreeToAllTermsCheckboxText } = legals;
  return (
    <View testID="legalsFooterHeaderNewTestId" style={styles.footer}>
      <Words isTitle styleName="headingSmBold" text={text("wbbCheckout.terms")} />
      <Words styleName="bodyBaseRegular" color="textBody" text={followingTermsHeader} />
      {detailsWebLink && <TextWrapWebLink {...detailsWebLink} />}
      <TermsAndConditionsCards agreements={agreements} {...acceptance} />
      <NoticeText title={electronicConsent} text={agreeToAllTermsCheckboxText} />
    </View>
  );
}

/** One sentence, whose link opens on the site. */
function TextWrapWebLink({ prefix = "", link, suffix = "" }: WebLinkAndText) {
  const color = useColors("textLegal");
  if (!link) return null;
  return (
    <FormattedText
      textStyleKey="legalRegular"
      textCustomStyle={{ color }}
      parsedTextLinkCustomStyle={styles.link}
      additionalTextProps={{ testID: "textWrapWebLinkPrefix" }}
      text={`${prefix} [[${link}]]${suffix}`.trim()}
      onLinkClick={() => nativeFlowNavigationHandler.navigate({ url: link, requiresAuth: false })}
    />
  );
}

function NoticeText({ title = "", text = "" }: { title?: string; text?: string }) {
  const color = useColors("textLegal");
  return (
    <FormattedText
      textStyleKey="legalRegular"
      textCustomStyle={{ color }}
      text={title ? `**${title}** ${text}` : text}
    />
  );
}

const styles = StyleSheet.create({
  footer: { gap: Space.sm },
  link: { textDecorationLine: "underline" },
});
