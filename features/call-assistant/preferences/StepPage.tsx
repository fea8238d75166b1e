/*
 * Lays out one step of the wizard: an optional figure, the centred title and description, then the
 * step's own controls, with the footer handed to the page. It also reports the step's page load,
 * so a step built on it needn't do so itself.
 */
import type { PageLoad } from "@quarvel/core/analytics";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface StepPageProps {
  /**
   * Asks only for the fields it reads, so step records of different kinds fit as they are.
   */
  step: { title: string; description: string; analytics?: { pageLoad?: PageLoad } };
  /** Stands above the words. */
  figure?: ReactNode;
  /**
   * Required, unlike the figure and the children: a step has to say what stands at its foot.
   */
  footer: ReactNode;
  children?: ReactNode;
}

/** What the steps of the wizard have in common. */
export function StepPage({ step, figure, footer, children }: StepPageProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  usePageLoad(step.analytics?.pageLoad);
  return (
    <Page footer={footer}>
      {figure && <View style={styles.figure}>{figure}</View>}
      <View style={styles.words}>
        <TextWithStyle
          text={step.title}
          styleName="headingXlBold"
          accessibilityRole="header"
          customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
        />
        <TextWithStyle
          text={step.description}
          styleName="bodyRegular"
          customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
        />
      </View>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  figure: { alignItems: "center" },
  words: { gap: Spacing.XS },
  centred: { textAlign: "center" },
});
