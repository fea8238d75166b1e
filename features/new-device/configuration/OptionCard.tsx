/*
 * Puts a title over the choice it is given, and exports the styles that the option cards use for
 * their own rows and swatches, so that the gaps stay alike.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface OptionCardProps {
  title?: string;
  testID?: string;
  children: ReactNode;
}

/** A choice of the device's page under its title. */
export const OptionCard = ({ title, testID, children }: OptionCardProps) => (
  <View testID={testID} style={optionStyles.card}>
    <Words isTitle styleName="uiHeadingSection" text={title} />
    {children}
  </View>
);

/**
 * OptionCard itself uses card; the other two are for its children.
 */
export const optionStyles = StyleSheet.create({
  card: { gap: Space.sm, paddingHorizontal: Spacing.M, paddingVertical: Space.md },
  rows: { gap: Space.xs },
  swatches: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
});
