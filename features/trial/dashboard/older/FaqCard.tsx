/*
 * Shows a title, a subtitle and an accordion of questions on a full-width band; without questions
 * the whole card is left out.
 */
import type { FaqCardData } from "@quarvel/features/trial/names";
import { Accordion } from "@quarvel/ui/library/accordion";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { faqCardTestIds } from "../testIds";

/** Questions that others have asked. */
export default function FaqCard({ title, subtitle, items = [] }: FaqCardData) {
  // Read before the early return, so that the hook runs on every render.
  const { FULL_WIDTH_CARD: backgroundColor, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  if (items.length === 0) return null;
  // The divider flag comes after the spread and so overrides one that an item brings along.
  return (
    <View testID={faqCardTestIds.container} style={[styles.card, { backgroundColor }]}>
      <TextWithStyle
        styleName="headingMdBold"
        text={title}
        accessibilityRole="header"
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <TextWithStyle styleName="bodyRegular" text={subtitle} customStyle={{ color: MEDIUM_EMPHASIS }} />
      <Accordion items={items.map((item) => ({ ...item, hasBottomDivider: true }))} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { width: "100%", marginTop: Spacing.M, padding: Spacing.L } });
