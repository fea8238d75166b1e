import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** The scrolling frame of a device's pages. */
export function MyDevicesWrapper({
  children,
  style,
}: {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, useBottomPaddingStyle(), style]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
