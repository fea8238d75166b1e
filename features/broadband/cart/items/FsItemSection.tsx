/*
 * Lays out a section of the newer cart cards: a header, then the caller's content, then the legal
 * text if there is any.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { View } from "react-native";

interface FsItemSectionProps {
  title?: string;
  subtitle?: ReactNode;
  legal?: string;
  children: ReactNode;
}

/** A part of the cart: its title, its items and their small print. */
export function FsItemSection({ title, subtitle, legal, children }: FsItemSectionProps) {
  const styles = useStyles();
  // The legal text is turned into a boolean because an empty string left in the View would be a
  // bare string outside a Text, which React Native rejects.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Words isTitle styleName="uiHeadingSection" text={title} />
        {subtitle}
      </View>
      {children}
      {!!legal && <Text styleName="legalRegular" text={legal} customStyle={styles.legal} />}
    </View>
  );
}

/**
 * Only the header and the legal text have side padding, so a full-width list between them can
 * reach the edges.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  section: { gap: Space.xs, paddingVertical: Space.md },
  header: { gap: Space._3Xs, paddingHorizontal: Space.md },
  legal: { paddingHorizontal: Space.md, color: colors.textLegal },
}));
