/*
 * Draws the rows that stand between cards, a header or a footer for a titled section. Both tell
 * the kit whether the section still has a card with content, so a heading can go before its last
 * cards are taken out.
 */
import { SectionFooter, SectionHeader } from "@quarvel/ui/library/text-labels";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { isSeparator, type ListRow, type ListSection, sectionHasItems } from "./sections";

type DrawnSection = { section: ListSection & { hasDarkBackground?: boolean } };

export const renderSectionHeader = ({ section }: DrawnSection): ReactElement => (
  <View style={styles.header}>
    <SectionHeader
      title={section.title}
      hasItems={sectionHasItems(section)}
      hasDarkBackground={section.hasDarkBackground}
    />
  </View>
);

export const renderSectionFooter = ({ section }: DrawnSection): ReactElement => (
  <SectionFooter title={section.title} hasItems={sectionHasItems(section)} />
);

/** Draws a row that stands between cards; nothing for a card. */
export function renderSectionSeparatorIfNeeded(
  row: ListRow,
  hasDarkBackground?: boolean,
): ReactElement | undefined {
  if (!isSeparator(row)) return undefined;
  // The background goes onto a copy, because the header and footer rows share one section object.
  // The copy keeps the same data array, so sectionHasItems gives the same answer.
  const drawn = { section: { ...row.section, hasDarkBackground } };
  return row.type === "header" ? renderSectionHeader(drawn) : renderSectionFooter(drawn);
}

// The kit's header has a smaller inset than the cards below it.
const styles = StyleSheet.create({ header: { marginHorizontal: Spacing.XS } });
