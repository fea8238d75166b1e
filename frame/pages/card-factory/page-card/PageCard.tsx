import { CardContainer } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface PageCardProps {
  children?: ReactNode;
  /** Makes the whole card one button. */
  onPress?: () => void;
  /** For the card's content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card in a page's list, with its distance from the page's edges and from its neighbours. */
export const PageCard = ({ children, style, ...card }: PageCardProps) => (
  <View style={styles.place}>
    <CardContainer {...card}>
      <View style={[styles.content, style]}>{children}</View>
    </CardContainer>
  </View>
);

const styles = StyleSheet.create({
  place: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2 },
  content: { padding: Space.md },
});
