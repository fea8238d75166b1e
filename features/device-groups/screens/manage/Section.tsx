/*
 * Lays out one titled block of a screen: a heading row with a title and a quieter note, then the
 * children. Both texts take their styles from the shared card styles.
 */
import { useCardStyles } from "@quarvel/features/device-groups/cards";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

export function Section({ title, note, children }: { title?: string; note?: string; children: ReactNode }) {
  const shared = useCardStyles();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text
          role="heading"
          aria-level={2}
          styleName="uiHeadingSection"
          text={title}
          customStyle={shared.title}
        />
        <Text styleName="bodySmRegular" text={note} customStyle={shared.subtle} />
      </View>
      {children}
    </View>
  );
}

/**
 * Title and note stand at opposite ends on one baseline; when they don't fit side by side, the
 * note wraps below.
 */
const styles = StyleSheet.create({
  section: { gap: Space.sm },
  heading: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Space.md,
  },
});
