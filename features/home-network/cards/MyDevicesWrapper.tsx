/*
 * Scrolls a page's children, with the style from useBottomPaddingStyle laid over the content.
 */
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

/** The scrolling frame of a device's pages. */
export function MyDevicesWrapper({ children }: { children?: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, useBottomPaddingStyle()]}>
      {children}
    </ScrollView>
  );
}

/**
 * Growing content lets a short page fill the height.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
