/*
 * Turns a list of features into rows of icon and words, each followed by its legal line. The two
 * arrays are matched by index alone, so they must keep the same order. The feature's text is the
 * React key and must therefore be unique within a list. A list that is undefined yields no rows.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Fragment, type ReactElement } from "react";
import { StyleSheet, View } from "react-native";

/** Each feature behind its icon, and below it what the law wants said of it. */
export const renderFeatureList = (
  features: readonly string[] = [],
  legalTexts: readonly string[] = [],
  icon?: ReactElement,
) =>
  features.map((feature, index) => (
    <Fragment key={feature}>
      <Feature text={feature} icon={icon} />
      <LegalLine text={legalTexts[index]} />
    </Fragment>
  ));

/**
 * The icon's box keeps its width without an icon too, so the words stay in line.
 */
function Feature({ text, icon }: { text: string; icon?: ReactElement }) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <View style={styles.feature}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.words}>
        <TextWithStyle text={text} styleName="bodyRegular" customStyle={{ color: HIGH_EMPHASIS }} />
      </View>
    </View>
  );
}

function LegalLine({ text }: { text?: string }) {
  const { MEDIUM_EMPHASIS } = useColors();
  return (
    <TextWithStyle
      text={text}
      styleName="bodyXsRegular"
      maxFontSizeMultiplier={1.3}
      customStyle={[styles.legal, { color: MEDIUM_EMPHASIS }]}
    />
  );
}

/**
 * The legal line's margin is the icon's width of 16 plus the row's gap, which puts it right under
 * the words. Change the three together.
 */
const styles = StyleSheet.create({
  feature: { flexDirection: "row", gap: Spacing.S, paddingVertical: Spacing["2XS"] },
  icon: { width: 16, height: 24, alignItems: "center", justifyContent: "center" },
  words: { flex: 1 },
  legal: { marginLeft: 16 + Spacing.S, paddingBottom: Spacing["2XS"] },
});
