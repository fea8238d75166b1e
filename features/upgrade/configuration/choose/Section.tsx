/*
 * Frames one question of the page: a title and a description above its options, which come in as
 * children. Where the content is a choice of one, the options' container is announced as a radio
 * group under the title; otherwise it gets neither role nor label.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface SectionProps {
  title?: string;
  description?: string;
  /** Its content is a choice of one. */
  isChoice?: boolean;
  testID?: string;
  children: ReactNode;
}

/** One of the page's questions. */
export const Section = ({ title, description, isChoice, testID, children }: SectionProps) => (
  <View testID={testID} style={styles.section}>
    <View>
      <Words isTitle styleName="uiHeadingSection" text={title} />
      <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
    </View>
    <View
      accessibilityRole={isChoice ? "radiogroup" : undefined}
      aria-label={isChoice ? title : undefined}
      style={styles.options}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Space.sm, paddingHorizontal: Space.lg },
  options: { gap: Space.xs },
});
