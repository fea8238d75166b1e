/*
 * Renders the terms as a heading followed by HTML paragraphs, and reports the page load that comes
 * with them. It serves both as the last section of BenefitsModal and as the whole content of
 * TermsScreen.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { TermsAndConditions } from "../hubData";
import { hubTestIds } from "../testIds";
import { replaceHtmlSupTag } from "../wording";

/**
 * The empty default lets a hub without terms through: the heading then has no text and no
 * paragraphs follow.
 */
export function BenefitsModalTermsAndConditions({
  termsAndConditions = {},
}: {
  termsAndConditions?: TermsAndConditions;
}) {
  const { modalTitle, termsText = [], adb_reporting } = termsAndConditions;
  const { HIGH_EMPHASIS: color } = useColors();

  useReportedWindow(adb_reporting?.pageLoad);

  // Each paragraph is its own key, so two equal ones would clash. Its first raised mark becomes
  // plain text: "<sup>1</sup>Terms" is rendered from "<span>1) </span>Terms".
  return (
    <View style={styles.terms}>
      <TextWithStyle
        testID={hubTestIds.bHButtonTermsTitleTestId}
        accessibilityRole="header"
        styleName="headingLgBold"
        text={modalTitle}
      />
      {termsText.map((html) => (
        <View key={html} accessible={IS_ANDROID}>
          <HtmlRenderContent htmlText={replaceHtmlSupTag(html)} customStyle={{ color }} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ terms: { gap: Spacing.M } });
