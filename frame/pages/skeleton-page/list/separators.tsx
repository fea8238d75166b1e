import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { View } from "react-native";
import { isSeparator, type ListRow, type ListSection, sectionHasItems } from "./sections";

type DrawnSection = { section: ListSection & { hasDarkBackground?: boolean } };

function SectionHeader({
  title,
  hasItems,
  hasDarkBackground,
}: {
  title: string;
  hasItems: boolean;
  hasDarkBackground?: boolean;
}) {
  const { textHeading, fixedTextInverseHeading } = useColors();
  if (!title || !hasItems) return null;
  return (
    <Text
      styleName="uiHeadingSection"
      text={title}
      accessibilityRole="header"
      customStyle={{
        color: hasDarkBackground ? fixedTextInverseHeading : textHeading,
        marginHorizontal: Space.lg,
        marginTop: Space.md,
        marginBottom: Space._2Xs,
      }}
    />
  );
}

function SectionFooter({ title, hasItems }: { title: string; hasItems: boolean }) {
  return title && hasItems ? <View style={{ height: Space.lg }} /> : null;
}

export const renderSectionHeader = ({ section }: DrawnSection): ReactElement => (
  <SectionHeader
    title={section.title}
    hasItems={sectionHasItems(section)}
    hasDarkBackground={section.hasDarkBackground}
  />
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
  const drawn = { section: { ...row.section, hasDarkBackground } };
  return row.type === "header" ? renderSectionHeader(drawn) : renderSectionFooter(drawn);
}
