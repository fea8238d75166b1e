/*
 * Draws the title and subtitle of a row in one of two type systems. Both variants take the same
 * record and fill the width left between the row's sides. `DefaultItemTemplate` picks the second
 * as soon as the record names a text style.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { ItemBodyRecord } from "./itemRecord";

type ItemBodyProps = { content?: ItemBodyRecord };

export function ItemBody({ content }: ItemBodyProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // Comes after the hook, because hooks must run in the same order on each render, with or without
  // content.
  if (!content) return null;
  return (
    <View style={[styles.column, content.customStyle]}>
      <TextWithStyle text={content.title} styleName="bodyMedium" customStyle={{ color: HIGH_EMPHASIS }} />
      <TextWithStyle
        text={content.subtitle}
        styleName="bodySmRegular"
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
    </View>
  );
}

/** The same in the text styles of the design system. */
export function ItemBodyFS({ content }: ItemBodyProps) {
  const color = useDesignColors("textHeading");
  if (!content) return null;
  // A record with just `titleStyleName` gets "bodyBaseRegular" for its subtitle.
  const { titleStyleName = "headingSmMedium", subtitleStyleName = "bodyBaseRegular" } = content;
  return (
    <View style={[styles.column, content.customStyle]}>
      <Text text={content.title} styleName={titleStyleName} customStyle={{ color }} />
      <Text text={content.subtitle} styleName={subtitleStyleName} customStyle={{ color }} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
