/*
 * Shows a picture, a heading and a text in the middle of a step, and on Android has changes to
 * them read out politely. It can fill the height only where the parent lets it grow, as the
 * content of Step does.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** All that a step has to say, in its middle. */
export const Notice = ({ picture, title, text }: { picture: ReactNode; title: string; text: string }) => (
  <View accessibilityLiveRegion="polite" style={styles.notice}>
    {picture}
    <Text accessibilityRole="header" customStyle={styles.centred} styleName="headingLgBold" text={title} />
    <Text customStyle={styles.centred} styleName="bodyBaseRegular" text={text} />
  </View>
);

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.md },
  centred: { textAlign: "center" },
});
