/*
 * Draws the small print with a divider above it, from formatted text if given and plain text
 * otherwise.
 */
import { FormattedText, type FormattedTextProps } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { LineDivider } from "./LineDivider";

export type ListItemLegalProps = {
  legalText?: string;
  /** Wins over the plain text. */
  legalFormattedText?: FormattedTextProps;
};

/** The small print of a row, under a line. */
export function ListItemLegal({ legalText, legalFormattedText }: ListItemLegalProps) {
  // Read before the early return, because hooks must run on every render.
  const color = useColors("textBody");
  // An empty plain text counts as none, so no divider is left without words under it.
  if (!legalText && !legalFormattedText) return null;
  return (
    <View>
      <LineDivider />
      <View style={styles.legal}>
        <FormattedText
          textStyleKey="legalRegular"
          textCustomStyle={{ color }}
          {...(legalFormattedText ?? { text: legalText })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  legal: { paddingTop: Space.md, paddingBottom: Space.lg, paddingHorizontal: Space.md },
});
